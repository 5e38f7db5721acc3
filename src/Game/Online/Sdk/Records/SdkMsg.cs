namespace Tovik.Game;

/// <summary>The envelope of an answer: its key, and its record as JSON text.</summary>
public sealed class SdkMsg
{
    public string? msg;
    public string? data;
    public string? error;
}
