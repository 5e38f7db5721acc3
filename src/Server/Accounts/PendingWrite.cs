using System.Buffers;

namespace Tovik.Server;

/// <summary>What an operation has changed, on its way to the disk.</summary>
internal sealed class PendingWrite
{
    private readonly TaskCompletionSource done = new(TaskCreationOptions.RunContinuationsAsynchronously);

    public PendingWrite(AccountRow row, AccountRow before, IReadOnlyList<BoardScore> scores)
    {
        Scores = scores;
        var text = new ArrayBufferWriter<byte>();
        row.Document.WriteTo(text);
        var document = text.WrittenSpan.ToArray();
        // Setting an indexed column writes the pages of its index too, even when the value is the same.
        if (row.Session == before.Session && row.NickName == before.NickName)
        {
            Sql = "UPDATE accounts SET document = CAST($1 AS TEXT) WHERE id = $0";
            Values = [row.Id, document];
        }
        else
        {
            Sql = "UPDATE accounts SET document = CAST($1 AS TEXT), session = $2, nickname = $3 WHERE id = $0";
            Values = [row.Id, document, row.Session, row.NickName];
        }
    }

    public string Sql { get; }

    public object?[] Values { get; }

    public IReadOnlyList<BoardScore> Scores { get; }

    /// <summary>Ends when the disk has it, or with the error for which it was refused.</summary>
    public Task Done => done.Task;

    public Exception? Error { get; set; }

    public void Tell()
    {
        if (Error is null)
            done.SetResult();
        else
            done.SetException(Error);
    }
}
