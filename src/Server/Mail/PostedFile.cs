using System.Text.Json;

namespace Tovik.Server;

/// <summary>
/// A list by name in the content's "server" folder. One that is published in the player's folder goes before it. A changed file
/// counts at once; one that can't be read is named in the log, and the last good one stays.
/// </summary>
internal sealed class PostedFile<T>(string name, ServerOptions options) where T : IPosting
{
    private readonly Lock turn = new();
    private (string Path, DateTime Written, long Length) seen;
    private Dictionary<string, T>? good;

    private string Shipped => Path.Combine(options.Content, "server", $"{name}.json");

    public IReadOnlyDictionary<string, T> Read()
    {
        lock (turn)
        {
            var published = options.Home is { } home ? Path.Combine(ServerFolder.PublishedIn(home), $"{name}.json") : Shipped;
            var file = new FileInfo(File.Exists(published) ? published : Shipped);
            var stamp = (file.FullName, file.LastWriteTimeUtc, file.Exists ? file.Length : 0);
            if (stamp != seen && !Take(file.FullName) && good is null && file.FullName != Shipped)
                Take(Shipped);
            seen = stamp;
            return good ??= [];
        }
    }

    private bool Take(string path)
    {
        try
        {
            var read = Wire.Read<Dictionary<string, T>>(File.ReadAllText(path));
            var faults = read.SelectMany(entry => entry.Value.Faults(entry.Key, id => options.Tables._itemConfig.GetInfo(id) is not null), (entry, fault) => $"{entry.Key}: {fault}").ToList();
            if (faults.Count == 0)
                good = read;
            else
                Complain(string.Join("; ", faults));
            return faults.Count == 0;
        }
        catch (FormatException error)
        {
            Complain($"line {(error.InnerException as JsonException)?.LineNumber + 1 ?? 1}: {error.Message}");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Complain(error.Message);
        }
        return false;

        void Complain(string what) => options.Log(true, $"{path} is not in force: {what}");
    }
}
