namespace Tovik.Game;

/// <summary>Something that shots can follow, until it hides from them.</summary>
public interface IObjectState
{
    bool IsHide { get; set; }
}
