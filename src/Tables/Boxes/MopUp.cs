namespace Tovik.Tables;

/// <summary>The ways to win the boxes of a cleared box stage without a fight.</summary>
public enum MopUp
{
    Free,
    Video,
    Diamond,
}
