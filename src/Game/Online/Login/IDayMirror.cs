namespace Tovik.Game;

/// <summary>A manager with something that only the login tells of a day. An open game begins it anew by itself.</summary>
public interface IDayMirror
{
    void NewDay();
}
