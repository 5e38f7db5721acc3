/*
 * Presents one relic and offers the actions that its RelicView permits. SetParams stores the relic
 * and the view, then InitRelicsData sets the wear buttons and LevelUpRefresh the price, level and
 * perks. Each button sends a request through AltarRequests; the redraw comes from
 * AltarDataMgr.Changed, while the follow-up of the request only hides the tip or plays effects.
 * OnWake has to record the tip's place before SetParams moves it.
 */
namespace Tovik.Game;

/// <summary>One relic with its skill and its perks. Here it is unlocked, raised, put on and taken off.</summary>
public sealed class RelicsShowTip : UIScreen<string>
{
    public RelicFace face = null!;
    public Text skillNameText = null!;
    public Node activeGo = null!;
    public Node passiveGo = null!;
    public Node wearUpBtnGo = null!;
    public Node wearDownBtnGo = null!;
    public Node levelUpBtnGo = null!;
    public Node unlockedBtnGo = null!;
    public UICurrencyPayShow payShow = null!;
    public Node fullGo = null!;
    public Flourish levelUpEffect = null!;
    public Clip levelUpClip = null!;
    public Template itemGo = null!;
    public Node groupTrans = null!;

    private int m_RelicsId;
    private RelicView operateId;
    private int ownPlace;

    private static AltarDataMgr Altar => AltarDataMgr.Instance;

    /// <summary>
    /// Searched anew at each read, as slots fill and open while the tip is shown; 0 means that no
    /// slot of this type is free.
    /// </summary>
    private int FreeSlot => Altar.GetNoneWearSlotId(Altar.RowOf(m_RelicsId).type);

    public static void Open(int relicsId, RelicView view) => UIMgr.Instance.ShowTip(UITipId.RelicsShow, $"{relicsId}/{(int)view}");

    public void InitRelicsData()
    {
        var (record, row) = (Altar.GetRelicsRecord(m_RelicsId), Altar.RowOf(m_RelicsId));
        skillNameText.Show(row.skillNameId);
        activeGo.On = row.type == Enums.RelicsType.Active;
        passiveGo.On = !activeGo.On;
        // Putting on and taking off is offered in the List view alone. In the Swap view the dialog
        // below does the wearing.
        var wears = operateId == RelicView.List && record.isUnlocked;
        wearUpBtnGo.On = wears && record.slotId == 0 && FreeSlot > 0;
        wearDownBtnGo.On = wears && record.slotId > 0;
        LevelUpRefresh();
    }

    public void LevelUpRefresh()
    {
        // The price is for unlocking while the relic is locked and for the next level after that;
        // null means the last level. The Reward view shows no actions and no price.
        var (record, price, acts) = (Altar.GetRelicsRecord(m_RelicsId), Altar.PriceOf(m_RelicsId), operateId != RelicView.Reward);
        face.ShowRelic(m_RelicsId);
        unlockedBtnGo.On = acts && !record.isUnlocked;
        levelUpBtnGo.On = acts && record.isUnlocked && price != null;
        fullGo.On = acts && price == null;
        if (payShow.Node.On = acts && price != null)
            payShow.Show(price!.itemId, price.number);
        // A locked record has level 1, so perks that wake at level 1 are drawn as active even
        // before the unlock.
        UIEntryShowItem.Fill(groupTrans, itemGo, ConfigAssetsMgr.Instance._RelicsConfig.Perks(m_RelicsId), record.lv);
    }

    public void Btn_OnWearUpClick()
    {
        if (FreeSlot > 0)
            AltarRequests.Wear(m_RelicsId, FreeSlot).Then(this, IfSame(Hide));
        else
            Debugger.Log("没有空位.....");
    }

    public void Btn_OnWearDownClick() => AltarRequests.TakeOff(m_RelicsId).Then(this, IfSame(Hide));

    public void Btn_OnLevelUpClick()
    {
        if (payShow.Allows())
            AltarRequests.Raise(m_RelicsId).Then(this, IfSame(Celebrate));
    }

    public void Btn_OnUnlockedClick()
    {
        // The same price display serves unlocking and raising, since LevelUpRefresh fills it with
        // whichever price applies.
        if (payShow.Allows())
            AltarRequests.Unlock(m_RelicsId).Then(this, IfSame(levelUpEffect.Play));
    }

    public void Btn_OnCloseClick() => Hide();

    /// <param name="argument">The relic and a <see cref="RelicView"/>, as in "81101/1".</param>
    protected override void SetParams(string argument)
    {
        var parts = Common.ParseCommaStringToInt(argument, '/');
        (m_RelicsId, operateId) = (parts[0], (RelicView)parts[1]);

        // Opened from a reward it lies above the reward tip; else below, since that presents what is unlocked here.
        Node.Index = ownPlace;
        // The smaller index wins: from place 5 with the reward tip at 3 it moves to 3, from place
        // 2 it stays. The reward tip has to be present in uiTips.
        if (operateId != RelicView.Reward)
            Node.Index = Math.Min(ownPlace, Array.Find(UIMgr.Instance.uiTips, tip => tip.tip == UITipId.Award)!.Node.Index);
        InitRelicsData();
    }

    /// <summary>
    /// Taken once, before any move, so that a lowered index is not mistaken for the tip's own place
    /// at the next opening.
    /// </summary>
    protected override void OnWake() => ownPlace = Node.Index;

    protected override void OnEnable() => Altar.Changed += InitRelicsData;

    protected override void OnDisable() => Altar.Changed -= InitRelicsData;

    private void Celebrate()
    {
        levelUpEffect.Play();
        SoundSys.Instance?.PlayerSoundEffect(levelUpClip);
    }
}
