namespace Tovik.Game;

/// <summary>An option that the hero owns or is offered: a weapon, an attribute or the heal.</summary>
public sealed record TovikOptionStr
{
    public int type;

    /// <summary>For an offer the level that it leads to.</summary>
    public int level;

    public string name = "";
    public string des = "";

    /// <summary>The attribute that a weapon needs for its last form, or 0.</summary>
    public int redMust;

    /// <summary>1: only this hero gets it.</summary>
    public int exclusiveId;
}
