namespace Tovik.Runtime.Device;

/// <summary>
/// One file for each key in the player's folder. Files are written in the background and in order, beside the old one,
/// which then becomes the earlier copy: at no moment is there only half a file. A new one counts before the disk has it, so
/// that whoever ends the program loses nothing; if the power fails then, the earlier copy is safe on the disk.
/// </summary>
public sealed class FileStorage : Storage, IDisposable
{
    private readonly string folder;

    /// <summary>None before the folder was read, or what lies there would be lost.</summary>
    private Writer? writer;

    /// <summary>Whoever opens the storage holds the folder, but not one that comes later.</summary>
    private FolderLock? held;

    public FileStorage(string folder)
    {
        this.folder = folder;
        if (IsThere)
            Read();
    }

    public event Action<Exception>? Failed;

    public override string? Folder => folder;

    public override bool Failing => writer is not { Failing: false };

    /// <summary>Whoever may write into a folder has left his lock there. An empty one waits for its drive.</summary>
    private bool IsThere => Directory.Exists(folder) && Directory.EnumerateFileSystemEntries(folder).Any();

    public override bool Reopen()
    {
        if (writer != null || (held = FolderLock.Take(folder)) == null || !IsThere)
            return false;
        base.Clear();
        Read();
        return true;
    }

    public override void Set(string key, string value)
    {
        if (Text(key) == value)
            return;
        base.Set(key, value);
        var file = FileOf(key);
        writer?.Change(file, () => Replace(file, value));
    }

    public override void Remove(string key)
    {
        base.Remove(key);
        var file = FileOf(key);
        writer?.Change(file, () =>
        {
            File.Delete(file);
            File.Delete(file + ".old");
        });
    }

    public override void Clear()
    {
        base.Clear();
        writer?.ChangeAll(() =>
        {
            foreach (var file in Directory.EnumerateFiles(folder, "*.txt*"))
                File.Delete(file);
        });
    }

    public override string? Earlier(string key)
    {
        var file = FileOf(key) + ".old";
        if (!File.Exists(file))
            return null;
        // It may be just about to be removed.
        writer?.Flush();
        return File.Exists(file) ? File.ReadAllText(file) : null;
    }

    public override string? Secret(string key) => File.Exists(SecretOf(key)) ? File.ReadAllText(SecretOf(key)).Trim() : null;

    public override void SetSecret(string key, string value)
    {
        var fresh = SecretOf(key) + ".new";
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using (var stream = new FileStream(fresh, options))
        {
            stream.Write(System.Text.Encoding.UTF8.GetBytes(value));
            stream.Flush(flushToDisk: true);
        }
        File.Move(fresh, SecretOf(key), overwrite: true);
    }

    public override void Flush() => writer?.Flush();

    public void Dispose()
    {
        writer?.Dispose();
        held?.Dispose();
    }

    private void Read()
    {
        foreach (var file in Directory.EnumerateFiles(folder, "*.txt"))
            base.Set(Uri.UnescapeDataString(Path.GetFileNameWithoutExtension(file)), File.ReadAllText(file));
        writer = new();
        writer.Failed += error => Failed?.Invoke(error);
    }

    private static void Replace(string file, string text)
    {
        var fresh = file + ".new";
        File.WriteAllText(fresh, text);
        if (File.Exists(file))
            File.Replace(fresh, file, file + ".old");
        else
            File.Move(fresh, file);
        using var stream = new FileStream(file, FileMode.Open, FileAccess.Write);
        stream.Flush(flushToDisk: true);
    }

    private string FileOf(string key) => Path.Combine(folder, Uri.EscapeDataString(key) + ".txt");

    private string SecretOf(string key) => Path.ChangeExtension(FileOf(key), "secret");
}
