namespace Tovik.Game;

/// <summary>The store has let go of purchases.</summary>
public sealed class ConsumeResponse : SdkResponse
{
    public int code;
    public string? token;
}
