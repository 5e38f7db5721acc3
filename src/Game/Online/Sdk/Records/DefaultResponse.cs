namespace Tovik.Game;

/// <summary>An answer with one text.</summary>
public sealed class DefaultResponse : SdkResponse
{
    public string? data;
}
