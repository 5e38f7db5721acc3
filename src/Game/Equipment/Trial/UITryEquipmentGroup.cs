/*
 * Builds a looping row of cards from the trial table and lends the weapon in the middle after a
 * video. OnWake copies the template card and hands the nodes to the LoopScrollView; paging moves
 * the scroll and then renews curSelectId, by which the try button and the cards' own buy check go.
 * While enabled it listens to the profile's refresh event, so a loan or a purchase redraws cards
 * and button.
 */
namespace Tovik.Game;

/// <summary>The ring of strong weapons: the one in the middle can be tried in a run for a video, or bought.</summary>
public sealed class UITryEquipmentGroup : Component
{
    public Button tryBtnGo = null!;
    public Node groupTrans = null!;
    public Node itemGo = null!;

    private LoopScrollView loopScroll = null!;

    public List<UITryEquipmentItem> itemList { get; } = [];

    /// <summary>The row of the card in the middle.</summary>
    public int curSelectId { get; private set; } = 1;

    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;

    private static TryEpqtConfig Config => ConfigAssetsMgr.Instance._TryEpqtConfig;

    /// <summary>
    /// An empty record also has the state Held, so the id must be 0 too: one loan, used or not,
    /// rules out another.
    /// </summary>
    private bool CanTry => Profile.tryRecord is { equipmentId: 0, state: TryEquipmentRecord.Held } record && !record.buyList.Contains(Config[curSelectId].equipId);

    public void OnRefresh()
    {
        foreach (var item in itemList)
            item.InitData();
        RefreshButton();
    }

    public void Btn_OnChangePageClick(int addPage)
    {
        if (addPage < 0)
            loopScroll.Btn_OnLeftClick();
        else
            loopScroll.Btn_OnRightClick();
        // The button is judged by curSelectId, so that is renewed first.
        RefreshSelectId();
        RefreshButton();
    }

    public void Btn_OnFreeTryClick()
    {
        if (!CanTry)
            return;
        // Read before the video, so that a later change of the selection doesn't change what is
        // lent.
        var equipId = Config[curSelectId].equipId;
        WindowNodeControl.Instance!.AskAfterVideo(AdLocation.TryEquipment, () => Take(equipId), () => Profile.tryRecord.equipmentId);
    }

    protected override void OnWake()
    {
        itemGo.On = false;
        // Twice over, so that the card that jumps from one end to the other does it out of sight.
        for (var i = 0; i < 2 * Config.GetMaxLevel(); i++)
        {
            var card = itemGo.Copy(groupTrans);
            card.On = true;
            itemList.Add(card.Get<UITryEquipmentItem>()!);
            // With 5 rows, copies 0 to 9 show rows 1 to 5 and then 1 to 5 again.
            itemList[i].InitInfo(i % Config.GetMaxLevel() + 1, this);
        }
        loopScroll = Node.Add<LoopScrollView>();
        loopScroll.InitList(itemList.ConvertAll(item => item.Node), itemGo.Area!.Size.X);
        RefreshSelectId();
    }

    protected override void OnEnable()
    {
        TAStatisticsControl.Instance.DoStatistics_ADShow(AdLocation.TryEquipment);
        Profile.OnTryEquipmentRefreshAction += OnRefresh;
        OnRefresh();
    }

    protected override void OnDisable() => Profile.OnTryEquipmentRefreshAction -= OnRefresh;

    /// <summary>
    /// Undoes the doubling: with 5 rows, index 7 gives 7 % 5 + 1, row 3.
    /// </summary>
    private void RefreshSelectId() => curSelectId = loopScroll.GetCurIndex() % Config.GetMaxLevel() + 1;

    private void RefreshButton() => tryBtnGo.Get<Image>()!.grey = !CanTry;

    private Request Take(int equipId) => ServerSystem.TryEquipment(equipId)
        .Ask(reply =>
        {
            Profile.VideoTryEquipment(reply.eqtId);
            TAStatisticsControl.Instance.DoStatistics_GoldEquipmentTry($"{reply.eqtId}");
        })
        .Locking(tryBtnGo)
        .Then(this, () => UIMgr.Instance.ShowTip(UITipId.TryEquipment, Profile.tryRecord.equipmentId));
}
