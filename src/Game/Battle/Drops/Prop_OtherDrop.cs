namespace Tovik.Game;

/// <summary>Loot for the result. It counts from the moment it appears; the flight to the hero is only shown.</summary>
public sealed class Prop_OtherDrop : Drop
{
    private int propItemId = 1;

    public void InitData(int itemId)
    {
        propItemId = itemId;
        Hop();
        foreach (var item in ProbabilityDropMgr.Instance.GetPropItemByProbabilityId(propItemId))
            GameInsideData.Instance.AddPropItem(item);
    }

    public void Collect() => isTrigger = true;

    protected override void Land()
    {
        base.Land();
        Collect();
    }

    protected override void OnFrame()
    {
        if (GameManager.Instance.IsPlaying && isDown && isTrigger && Fly())
            EnemyDropSpawner.Instance.RemoveDrop(Node);
    }
}
