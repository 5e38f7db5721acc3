using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Tovik.Bake;

/// <summary>The folders a bake reads and writes, and the memory of what was made from what.</summary>
public sealed class Workshop : IDisposable
{
    private const string IndexFile = "baked.tsv";

    private readonly ConcurrentDictionary<string, Entry> index = new();
    private readonly Progress progress;
    private readonly FileStream turn;

    /// <param name="root">The project's folder.</param>
    /// <param name="report">Where the progress line goes; null for silence.</param>
    public Workshop(string root, TextWriter? report = null)
    {
        Root = Path.GetFullPath(root);
        progress = new Progress(report);
        Directory.CreateDirectory(Output);
        turn = Acquire(Path.Combine(Output, ".lock"));
        LoadIndex();
    }

    public string Root { get; }

    /// <summary>What designers edit.</summary>
    public string Content => Path.Combine(Root, "content");

    /// <summary>What the game loads.</summary>
    public string Output => Path.Combine(Root, "artifacts", "content");

    /// <summary>The packages that drawings and letters come from.</summary>
    public string Modules => Path.Combine(Root, "node_modules");

    /// <summary>How many files this bake has made.</summary>
    public int Made { get; private set; }

    /// <summary>
    /// Makes the files of one room of the baker, in parallel, leaving out those that are up to date, and
    /// removes the files the room once made but no longer names.
    /// </summary>
    /// <param name="room">The folder of the baker's code that makes them: new code makes its files anew.</param>
    public void Make(string room, IReadOnlyCollection<Job> jobs)
    {
        var code = CodeOf(room);
        var due = new List<(Job Job, string Print)>();
        foreach (var job in jobs)
        {
            var print = Fingerprint(code, job.Recipe);
            if (!index.TryGetValue(job.File, out var entry) || entry.Print != print || !File.Exists(PathOf(job.File)))
                due.Add((job, print));
        }

        RemoveOthers(room, jobs);
        if (due.Count == 0)
            return;

        // If this is broken off, nobody may take a new file for that of an old recipe.
        foreach (var (job, _) in due)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(PathOf(job.File))!);
            index[job.File] = new Entry(room, "");
        }
        SaveIndex();
        var errors = new ConcurrentQueue<Exception>();
        progress.Begin(room, due.Count);
        Parallel.ForEach(Partitioner.Create(due, EnumerablePartitionerOptions.NoBuffering), item =>
        {
            try
            {
                MakeOne(item.Job);
                index[item.Job.File] = new Entry(room, item.Print);
            }
            catch (Exception error)
            {
                errors.Enqueue(error);
            }
            progress.Step();
        });
        progress.End();
        Made += due.Count - errors.Count;
        SaveIndex();
        if (!errors.IsEmpty)
            throw new AggregateException(errors).Flatten();
    }

    /// <summary>A short text that differs whenever one of the parts does.</summary>
    public static string Fingerprint(params ReadOnlySpan<string> parts)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var part in parts)
        {
            hash.AppendData(Encoding.UTF8.GetBytes(part));
            hash.AppendData([0]);
        }
        return Convert.ToHexStringLower(hash.GetHashAndReset().AsSpan(0, 12));
    }

    public void Dispose() => turn.Dispose();

    private string PathOf(string file) => Path.Combine(Output, file);

    /// <summary>A file appears whole or not at all, also when the bake is broken off.</summary>
    private void MakeOne(Job job)
    {
        var path = PathOf(job.File);
        var draft = path + ".new";
        try
        {
            job.Make(draft);
            File.Move(draft, path, overwrite: true);
        }
        finally
        {
            File.Delete(draft);
        }
    }

    private void RemoveOthers(string room, IReadOnlyCollection<Job> jobs)
    {
        var named = jobs.Select(job => job.File).ToHashSet();
        var others = index.Where(entry => entry.Value.Room == room && !named.Contains(entry.Key)).ToList();
        foreach (var (file, _) in others)
        {
            File.Delete(PathOf(file));
            index.TryRemove(file, out _);
        }
        if (others.Count > 0)
            SaveIndex();
    }

    private string CodeOf(string room)
    {
        var folder = Path.Combine(Root, "tools", "Bake", room);
        if (!Directory.Exists(folder))
            return "";
        var files = Directory.GetFiles(folder, "*.cs", SearchOption.AllDirectories).Order(StringComparer.Ordinal);
        return Fingerprint([.. files.Select(File.ReadAllText)]);
    }

    private void LoadIndex()
    {
        if (!File.Exists(PathOf(IndexFile)))
            return;
        foreach (var line in File.ReadLines(PathOf(IndexFile)))
            if (line.Split('\t') is [var file, var room, var print])
                index[file] = new Entry(room, print);
    }

    private void SaveIndex() => File.WriteAllLines(PathOf(IndexFile),
        index.OrderBy(entry => entry.Key, StringComparer.Ordinal)
            .Select(entry => $"{entry.Key}\t{entry.Value.Room}\t{entry.Value.Print}"));

    /// <summary>Two builds at once take turns; the second then finds everything done.</summary>
    private static FileStream Acquire(string path)
    {
        for (var waited = 0; ; waited++)
        {
            try
            {
                return new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException) when (waited < 3000)
            {
                Thread.Sleep(100);
            }
        }
    }

    private readonly record struct Entry(string Room, string Print);
}
