using Microsoft.Data.Sqlite;

namespace Tovik.Server;

/// <summary>The last good states of the database, and the damaged ones: numbered files beside it.</summary>
internal sealed class Copies(string file, Action<bool, string> log)
{
    private const int Kept = 3;
    private const string Copy = "copy";
    private const string Damaged = "damaged";

    public bool AreThere => Numbers(Copy).Count > 0;

    /// <summary>Copies the database. When there is no room for that, the game starts all the same.</summary>
    public void Add()
    {
        var draft = file + ".new";
        try
        {
            File.Delete(draft);
            using (var database = Database.Connect(file))
            using (var command = new SqliteCommand("VACUUM INTO $draft", database))
            {
                command.Parameters.AddWithValue("$draft", draft);
                command.ExecuteNonQuery();
            }
            File.Move(draft, Next(Copy));
            foreach (var old in Numbers(Copy).Skip(Kept))
                File.Delete(PathOf(Copy, old));
        }
        catch (Exception error) when (error is IOException or SqliteException)
        {
            log(true, $"The accounts could not be copied: {error.Message}");
            File.Delete(draft);
        }
    }

    /// <summary>Sets the database aside and puts the newest sound copy in its place, if there is one.</summary>
    public void Restore(Func<string, bool> isSound)
    {
        var copy = Numbers(Copy).Select(number => PathOf(Copy, number)).FirstOrDefault(isSound);
        // First what can fail for lack of room: without a database the next start would begin anew.
        if (copy is not null)
            File.Copy(copy, file + ".new", overwrite: true);
        var (aside, wasThere) = (Next(Damaged), File.Exists(file));
        foreach (var part in (string[])["-wal", "-shm", ""])
            if (File.Exists(file + part))
                File.Move(file + part, aside + part, overwrite: true);
        if (copy is not null)
            File.Move(file + ".new", file);
        var outcome = copy is null ? "There is no good copy, so the accounts begin anew" : $"{Path.GetFileName(copy)} takes its place";
        log(true, $"The database was {(wasThere ? $"damaged and is kept as {aside}" : "missing")}. {outcome}.");
    }

    private string PathOf(string kind, object number) => Path.ChangeExtension(file, $"{kind}-{number}.db");

    private string Next(string kind) => PathOf(kind, Numbers(kind).FirstOrDefault() + 1);

    /// <summary>The newest first. They are counted, not dated: clocks get set back.</summary>
    private List<int> Numbers(string kind) =>
    [
        .. Directory.GetFiles(Path.GetDirectoryName(file)!, Path.GetFileName(PathOf(kind, "*")))
            .Select(path => int.TryParse(Path.GetFileNameWithoutExtension(path).Split('-')[^1], out var number) ? number : 0)
            .Where(number => number > 0)
            .OrderDescending(),
    ];
}
