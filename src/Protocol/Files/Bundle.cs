using System.IO.Compression;

namespace Tovik.Protocol;

/// <summary>Content that replaces the built-in one: a plain zip file laid out like the content folder, with its version as its comment.</summary>
public static class Bundle
{
    /// <summary>The file appears whole or not at all.</summary>
    /// <param name="entries">The bytes of each file, by its path within the content folder.</param>
    public static void Pack(string file, int version, IEnumerable<(string Path, byte[] Bytes)> entries)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using (var zip = new ZipArchive(File.Create(file + ".new"), ZipArchiveMode.Create) { Comment = $"{version}" })
            foreach (var (path, bytes) in entries)
                using (var entry = zip.CreateEntry(path).Open())
                    entry.Write(bytes);
        File.Move(file + ".new", file, overwrite: true);
    }

    /// <summary>0 for a zip that doesn't say.</summary>
    public static int VersionOf(ZipArchive zip) => int.TryParse(zip.Comment, out var version) ? version : 0;
}
