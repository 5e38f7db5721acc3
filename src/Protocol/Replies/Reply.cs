namespace Tovik.Protocol;

/// <summary>The body of a success. Members are named like their keys; the server returns one, the game reads it with <see cref="Wire"/>.</summary>
public record Reply
{
    /// <summary>The body {}.</summary>
    public static Reply Done { get; } = new();

    /// <summary>A success without a body: no body callback runs in the game.</summary>
    public static Reply None { get; } = new NoBody();

    private sealed record NoBody : Reply;
}
