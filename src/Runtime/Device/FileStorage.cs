using System.Collections.Concurrent;

namespace Tovik.Runtime.Device;

/// <summary>
/// One file for each key in the player's folder. Files are written in the background and in order, beside the old one,
/// which then becomes the earlier copy: at no moment is there only half a file.
/// </summary>
public sealed class FileStorage : Storage, IDisposable
{
    private readonly string folder;
    private readonly BlockingCollection<Action> work = [];
    private readonly Thread writer;

    public FileStorage(string folder)
    {
        this.folder = folder;
        Directory.CreateDirectory(folder);
        foreach (var file in Directory.EnumerateFiles(folder, "*.txt"))
            base.Set(Uri.UnescapeDataString(Path.GetFileNameWithoutExtension(file)), File.ReadAllText(file));
        writer = new Thread(Write) { IsBackground = true, Name = "Storage" };
        writer.Start();
    }

    public event Action<Exception>? Failed;

    public override string? Folder => folder;

    public override void Set(string key, string value)
    {
        if (Text(key) == value)
            return;
        base.Set(key, value);
        var file = FileOf(key);
        work.Add(() => Replace(file, value));
    }

    public override void Remove(string key)
    {
        base.Remove(key);
        var file = FileOf(key);
        work.Add(() =>
        {
            File.Delete(file);
            File.Delete(file + ".old");
        });
    }

    public override void Clear()
    {
        base.Clear();
        work.Add(() =>
        {
            foreach (var file in Directory.EnumerateFiles(folder, "*.txt*"))
                File.Delete(file);
        });
    }

    public override string? Earlier(string key)
    {
        var file = FileOf(key) + ".old";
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

    public override void Flush()
    {
        using var done = new ManualResetEventSlim();
        work.Add(done.Set);
        done.Wait();
    }

    public void Dispose()
    {
        work.CompleteAdding();
        writer.Join();
        work.Dispose();
    }

    private static void Replace(string file, string text)
    {
        var fresh = file + ".new";
        using (var stream = new FileStream(fresh, FileMode.Create))
        using (var letters = new StreamWriter(stream))
        {
            letters.Write(text);
            letters.Flush();
            stream.Flush(flushToDisk: true);
        }
        if (File.Exists(file))
            File.Replace(fresh, file, file + ".old");
        else
            File.Move(fresh, file);
    }

    private string FileOf(string key) => Path.Combine(folder, Uri.EscapeDataString(key) + ".txt");

    private string SecretOf(string key) => Path.ChangeExtension(FileOf(key), "secret");

    private void Write()
    {
        foreach (var job in work.GetConsumingEnumerable())
        {
            try
            {
                job();
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                Failed?.Invoke(error);
            }
        }
    }
}
