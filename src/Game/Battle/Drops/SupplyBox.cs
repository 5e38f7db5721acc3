namespace Tovik.Game.Battle;

/// <summary>A crate that any weapon breaks.</summary>
public sealed class SupplyBox : Component
{
    private SupplyBoxSpawner.GridPoint m_GridPoint;

    public bool IsHide { get; set; }

    public void InitData(SupplyBoxSpawner.GridPoint point, int id) => m_GridPoint = point;

    public SupplyBoxSpawner.GridPoint GetPoint() => m_GridPoint;

    public void Drop() => SupplyBoxSpawner.Instance.RemoveBox(Node);
}
