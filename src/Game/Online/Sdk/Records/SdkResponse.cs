namespace Tovik.Game;

/// <summary>An answer. Without an error it is a success.</summary>
public class SdkResponse
{
    public string? err;
}
