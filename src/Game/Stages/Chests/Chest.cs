namespace Tovik.Game;

/// <summary>The chest of a stage, a challenge or the day: closed, glowing or open.</summary>
public sealed class Chest : Component
{
    public Node boxGo_close = null!;
    public Node boxEffect_finish = null!;
    public Node boxGo_open = null!;

    /// <summary>An <see cref="AwardStatue"/>.</summary>
    public int Statue { get; private set; } = AwardStatue.NotReached;

    public void Show(int statue)
    {
        Statue = statue;
        boxGo_close.On = statue == AwardStatue.NotReached;
        boxEffect_finish.On = statue == AwardStatue.Claimable;
        boxGo_open.On = statue == AwardStatue.Claimed;
    }

    /// <summary>Shows what is in it.</summary>
    public void Preview(int titleId, List<AwardClassInfo> awards) => UIMgr.Instance.ShowTip(UITipId.ShowAward, new ScoreAwardClass
    {
        titleId = titleId,
        boxTrans = Node,
        itemList = awards.ConvertAll(award => new PropItem { itemId = award.itemId, number = award.number }),
    });
}
