namespace Tovik.Game;

/// <summary>Which video is asked for.</summary>
public class BaseAdParams
{
    public string? adAlias;
}
