# For ./play and ./bench: what they have built looks for .NET only where the system keeps it, not where PATH finds it.
export DOTNET_ROOT=${DOTNET_ROOT:-$(dotnet --list-runtimes 2>/dev/null | sed -n 's|^Microsoft\.NETCore\.App .*\[\(.*\)/shared/.*|\1|p' | tail -1)}
