/*
 * Holds one crate of the grid from InitData, which readies a pooled crate for use, until Drop
 * breaks it, lays what it held and has SupplyBoxSpawner take it back.
 */
namespace Tovik.Game;

/// <summary>A crate that any weapon breaks.</summary>
public sealed class SupplyBox : Component, IObjectState
{
    private const int ChestDrop = 405;
    private const int MagicWater = 220;

    public Template? effect;

    private SupplyBoxSpawner.GridPoint m_GridPoint;
    private int m_ProbabilityId = 408;
    private bool isTrigger;

    public bool IsHide { get; set; }

    public void InitData(SupplyBoxSpawner.GridPoint point, int id)
    {
        (m_GridPoint, m_ProbabilityId) = (point, id);
        isTrigger = IsHide = false;
    }

    public SupplyBoxSpawner.GridPoint GetPoint() => m_GridPoint;

    /// <summary>Breaks it, once.</summary>
    public void Drop()
    {
        if (isTrigger)
            return;
        // Set before anything else, so that further hits do nothing; flames may touch the crate at
        // step after step.
        isTrigger = IsHide = true;
        var place = Node.Position;
        if (effect != null)
            PoolManager.Instance.GetObject(effect).Position = place;
        // The first that applies wins: a chest roll, then magic water, then the crate's own
        // chances. So a crate asks for one drop at most.
        if (Player.Instance.IsDropHoerseLampBox())
            EnemyDropSpawner.Instance.SpawnerDrop(ChestDrop, place);
        else if (RelicsSkillSys.Instance.AltarEntry_DropMagicProp())
            EnemyDropSpawner.Instance.SpawnerDrop_Item(MagicWater, place);
        else
            EnemyDropSpawner.Instance.SpawnerDrop(m_ProbabilityId, place);
        SupplyBoxSpawner.Instance.RemoveBox(Node);
    }
}
