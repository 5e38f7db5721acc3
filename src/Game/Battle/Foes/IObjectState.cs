namespace Tovik.Game.Battle;

/// <summary>Something that shots can follow, until it hides from them.</summary>
public interface IObjectState
{
    bool IsHide { get; set; }
}
