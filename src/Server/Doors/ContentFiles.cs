using System.IO.Compression;
using System.Text;

namespace Tovik.Server;

/// <summary>The files below /Tovik/. Only known addresses are served, so none can lead anywhere else on the disk.</summary>
internal sealed class ContentFiles
{
    private readonly ServerOptions options;
    private readonly string? published;

    // Held from the start, so that what games download is what the server goes by.
    private readonly Dictionary<string, byte[]> bundles = [];
    private readonly int version = Release.TablesVersion;

    public ContentFiles(ServerOptions options, string? published)
    {
        (this.options, this.published, Tables) = (options, published, options.Tables);
        foreach (var name in Release.Bundles)
            if (Published(name) is { } bytes)
                version = Math.Max(version, Take(name, bytes));
    }

    /// <summary>The built-in tables, or those of a newer bundle.</summary>
    public ConfigTables Tables { get; private set; }

    public byte[]? Read(string path) => path switch
    {
        Addresses.Bulletin or Addresses.PopupConfig => Published(Path.GetFileName(path)) ?? Bytes(Path.Combine(options.Content, "server", Path.GetFileName(path) + ".json")),
        Addresses.AssetVersion => Published(Path.GetFileName(path)) ?? Encoding.UTF8.GetBytes(Wire.Write(Versions())),
        _ => bundles.FirstOrDefault(bundle => path == $"{Addresses.Bundles}/{bundle.Key}").Value,
    };

    private static byte[]? Bytes(string file) => File.Exists(file) ? File.ReadAllBytes(file) : null;

    private byte[]? Published(string name) => published is null ? null : Bytes(Path.Combine(published, name)) ?? Bytes(Path.Combine(published, name + ".json"));

    private VersionFile Versions() =>
        new(Enum.GetNames<Enums.ChannelType>().ToDictionary(channel => channel, _ => new ChannelVersion([], "0", $"{version}", [.. bundles.Keys], Release.AppVersion)));

    /// <summary>Publishes a bundle if it opens and is newer than the built-in content, and tells its version.</summary>
    private int Take(string name, byte[] bytes)
    {
        try
        {
            using var zip = new ZipArchive(new MemoryStream(bytes));
            var its = Bundle.VersionOf(zip);
            if (its <= Release.TablesVersion)
                throw new InvalidDataException($"its version {its} is not above the built-in {Release.TablesVersion}");
            if (name == Release.TablesBundle)
            {
                var tables = new ConfigTables();
                tables.Take(options.Tables);
                tables.TakeBundle(zip);
                Tables = tables;
            }
            bundles[name] = bytes;
            return its;
        }
        catch (Exception error) when (error is InvalidDataException or SheetException)
        {
            options.Log(true, $"The bundle \"{name}\" is not published: {error.Message}");
            return 0;
        }
    }
}
