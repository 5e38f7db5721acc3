namespace Tovik.Server;

/// <summary>An account as it was at one moment. It never changes, so any number of servers may copy from it at once.</summary>
public sealed class Snapshot
{
    internal Snapshot(Document document) => Document = document;

    internal Document Document { get; }
}
