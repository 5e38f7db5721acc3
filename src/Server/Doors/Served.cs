using System.Net;

namespace Tovik.Server;

/// <summary>What the desk hands back.</summary>
public sealed record Served(HttpStatusCode Status, byte[] Body, string? ContentType)
{
    public Served(HttpStatusCode status) : this(status, [], null)
    {
    }
}
