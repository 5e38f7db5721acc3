# For ./play and ./bench: what they have built looks for .NET only where the system keeps it, not where PATH finds it.
export DOTNET_ROOT=${DOTNET_ROOT:-$(dotnet --list-runtimes 2>/dev/null | sed -n 's|^Microsoft\.NETCore\.App .*\[\(.*\)/shared/.*|\1|p' | tail -1)}
# Pictures take much memory at a time. In large pieces the system gives it three times as fast, and what the last picture had the next one takes at once.
export GLIBC_TUNABLES=${GLIBC_TUNABLES:-glibc.malloc.hugetlb=1:glibc.malloc.mmap_threshold=33554432:glibc.malloc.trim_threshold=33554432}
