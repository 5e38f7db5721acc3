namespace Tovik.Server;

/// <summary>The server's own folder within the player's. One server at a time holds it, and only its owner can look inside.</summary>
public sealed class ServerFolder : IDisposable
{
    private const UnixFileMode OwnerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    /// <summary>Fewer free bytes don't let a database open.</summary>
    private const int Room = 1 << 20;

    private readonly string home;
    private readonly FileStream claim;

    internal ServerFolder(string home)
    {
        this.home = home;
        var path = Directory.CreateDirectory(In(home, "")).FullName;
        if (!OperatingSystem.IsWindows())
            File.SetUnixFileMode(path, OwnerOnly | UnixFileMode.UserExecute);
        var mark = In(home, ".lock");
        try
        {
            claim = new FileStream(mark, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException error) when (File.Exists(mark))
        {
            throw new ServerException($"Another server already runs in {path}.", error, Obstacle.InUse);
        }
    }

    internal string Database => DatabaseIn(home);
    internal string Published => PublishedIn(home);

    public static string SettingsIn(string home) => In(home, "server.json");

    public static string DatabaseIn(string home) => In(home, "accounts.db");

    /// <summary>Bundles, and files that go before those of the content folder.</summary>
    public static string PublishedIn(string home) => In(home, "published");

    /// <summary>SQLite and the system name a full disk in many ways.</summary>
    internal static bool IsFull(string home) => Path.GetFullPath(home) is var path && !path.StartsWith(@"\\") && Directory.Exists(path) && new DriveInfo(path).AvailableFreeSpace < Room;

    public void Dispose() => claim.Dispose();

    /// <summary>Null at the first start. No account depends on the secrets, so a file that cannot be read is simply made anew.</summary>
    internal ServerSettings? ReadSettings(Action<bool, string> log)
    {
        try
        {
            return File.Exists(SettingsIn(home)) ? ServerSettings.Load(SettingsIn(home)) : null;
        }
        catch (FormatException)
        {
            log(true, $"{SettingsIn(home)} cannot be read; the server has new secrets and ports.");
            return null;
        }
    }

    internal void WriteSettings(ServerSettings settings)
    {
        var (file, text) = (SettingsIn(home), Wire.Write(settings));
        // A full disk must not keep a server from starting as it did before.
        if (File.Exists(file) && File.ReadAllText(file) == text)
            return;
        var how = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            how.UnixCreateMode = OwnerOnly;
        using (var draft = new StreamWriter(file + ".new", how))
            draft.Write(text);
        File.Move(file + ".new", file, overwrite: true);
    }

    private static string In(string home, string name) => Path.Combine(home, "server", name);
}
