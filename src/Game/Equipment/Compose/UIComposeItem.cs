namespace Tovik.Game;

/// <summary>A place on the bench of a merge dialog.</summary>
public sealed class UIComposeItem : Component
{
    /// <summary>0 the result, 1 the master, then the materials.</summary>
    public int composeId;
    public Node cellGo = null!;

    /// <summary>Shades what is only wanted here.</summary>
    public Node maskGo = null!;
    public Node onWearGo = null!;

    public void Btn_OnCancelClick() => Node.Up<ComposeBench>()!.OnCanelClick(composeId);
}
