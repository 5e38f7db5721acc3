/*
 * Shows one reward, that of a row on one track, and builds the claim for it. Its state isn't
 * stored here but asked of ShopDataMgr each time, so Refresh is enough after a change. A press on
 * a waiting reward goes to the panel, which collects ToClaim from the waiting cells; a press on an
 * unbought track just shakes the lock.
 */
namespace Tovik.Game;

/// <summary>A reward of the fund: a bud until its level is reached, then a blossom.</summary>
public sealed class UIFoundationAwardItem : Component
{
    private const float Bloom = 1.35f;

    public Image iconImage = null!;
    public Text numberText = null!;
    public Node budGo = null!;
    public Node flowerGo = null!;
    public Node awardGo = null!;

    /// <summary>Claimed, not bought, and waiting to be claimed.</summary>
    public Node overGo = null!;
    public Node lockedGo = null!;
    public Node finishGo = null!;

    private UIFoundationPanel panel = null!;
    private FoundationInfo f_Info = null!;
    private int foundationId = FoundationInfo.Free;

    /// <summary>
    /// The panel also uses this to choose what to claim, which round to scroll to and where.
    /// </summary>
    public bool IsWaiting => IsFinish && IsBuy && !IsGetReward;

    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    private bool IsBuy => Shop.GetFoundationBuyType(foundationId, f_Info.roundId);

    private bool IsGetReward => Shop.CheckFoundationRewardState(f_Info.roundId, foundationId, f_Info.roleLv);

    private bool IsFinish => Shop.CheckFoundationItemActive(f_Info.index);

    public void InitData(UIFoundationPanel panel, FoundationInfo row, int track)
    {
        (this.panel, f_Info, foundationId) = (panel, row, track);
        var award = row.AwardOf(track);
        iconImage.picture = ItemFace.IconOf(award.itemId);
        numberText.text = $"x{award.number}";
        Refresh();
    }

    public void Refresh()
    {
        (flowerGo.On, budGo.On) = (IsFinish, !IsFinish);
        // awardGo is the opposite of this, so a reward that is locked or not yet reached stays
        // visible.
        overGo.On = IsBuy && IsGetReward;
        awardGo.On = !overGo.On;
        lockedGo.On = !IsBuy;
        finishGo.On = IsWaiting;
    }

    public void Btn_OnGetAwardClick()
    {
        if (IsWaiting)
            panel.TakeAll();
        else if (!IsBuy)
            lockedGo.Shake();
    }

    /// <summary>What a press asks for. The cell may show another round by the time that the answer comes.</summary>
    public Claim ToClaim()
    {
        var (row, track) = (f_Info, foundationId);
        // Tracks count from 1 here, but the server is sent them from 0: the first track goes out
        // as 0.
        return new(ServerSystem.GetFoundationReward_New(row.roundId, track - 1, row.roleLv), () =>
        {
            // The claim is recorded before the cell is checked, so it counts even if the cell now
            // shows another row.
            Shop.GetFoundationAward(row.roleLv, track, row.roundId);
            if (!Running || f_Info != row)
                return;
            Refresh();
            flowerGo.Stop();
            flowerGo.Motion().Real().ScaleTo(Bloom, 0.08f).ScaleTo(1, 0.25f).Ease(Ease.OutBack);
        });
    }
}
