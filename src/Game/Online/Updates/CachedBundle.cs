using System.IO.Compression;

namespace Tovik.Game;

/// <summary>A bundle in the player's folder. It has a version only once it has opened.</summary>
internal sealed class CachedBundle(string name, List<string> cacheList)
{
    public string Name => name;

    /// <summary>Of two entries in the save the later counts.</summary>
    public int Version { get; private set; } = cacheList.Select(entry => entry.Split('/', StringSplitOptions.RemoveEmptyEntries))
        .Where(parts => parts.Length >= 2 && parts[0] == name).Select(parts => VersionOf(parts[1])).LastOrDefault();

    public string Entry => $"{name}/{Version}";

    private string? FileName => World.Current.Storage.Folder is { } folder ? Path.Combine(folder, name) : null;

    public static int VersionOf(string text) => int.TryParse(text, out var version) ? version : 0;

    public void OpenKept()
    {
        if (File.Exists(FileName) && Try("does not open", () => Open(File.ReadAllBytes(FileName))))
            return;
        Version = 0;
        if (FileName is { } file)
            Try("can't be deleted", () => File.Delete(file));
    }

    /// <summary>One that can't be kept counts all the same: the next start misses its file and fetches it again.</summary>
    public void Take(byte[] download, int version)
    {
        if (!Try("does not open", () => Open(download)))
            return;
        Version = version;
        if (FileName is not { } file)
            return;
        Try("can't be kept", () =>
        {
            File.Delete(file);
            File.WriteAllBytes(file + ".new", download);
            File.Move(file + ".new", file);
        });
    }

    private void Open(byte[] bytes)
    {
        using var zip = new ZipArchive(new MemoryStream(bytes));
        if (name == Release.TablesBundle)
            ConfigAssetsMgr.Instance.LocalLoadAsset(zip);
        else
            ConfigAssetsMgr.Instance.LocalLoadAsset_Template(zip);
    }

    /// <summary>A bundle comes from elsewhere: whatever is wrong with it, the start goes on.</summary>
    private bool Try(string failure, Action step)
    {
        try
        {
            step();
            return true;
        }
        catch (Exception error)
        {
            Debugger.LogError($"The bundle {name} {failure}: {error.Message}");
            return false;
        }
    }
}
