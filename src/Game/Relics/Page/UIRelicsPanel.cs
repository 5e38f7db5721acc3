/*
 * Builds the relic page: altar values, worn slots and a cell for each relic of the config.
 * OnEnable subscribes and then runs OnEnterPanel, which creates and sorts the cells, refreshes
 * everything and picks the scroll position. Later changes of altar, relics or slots go through
 * Change, which also animates slots; a Markers update only refreshes.
 */
namespace Tovik.Game;

/// <summary>The relic page: the altar between its slots, and below it every relic of the game.</summary>
public sealed class UIRelicsPanel : Component
{
    public Text altarLvText = null!;
    public UICountingText powerText = null!;
    public UICountingText hpText = null!;
    public List<Text> passiveShowList = [];
    public Node noPassiveGo = null!;
    public Node altarRedPointGo = null!;
    public List<UIRelicsWearItem> slotList = [];
    public Template itemGo = null!;
    public ScrollView scrollView = null!;
    public Node groupTrans_Active = null!;
    public Node groupTrans_Passive = null!;

    private readonly List<UIRelicsItem> relicsItemList = [];

    private static AltarDataMgr Altar => AltarDataMgr.Instance;

    private static RelicsConfig Config => ConfigAssetsMgr.Instance._RelicsConfig;

    public void OnEnterPanel()
    {
        // The order matters: Refresh draws the cells made here, and ShowWork reads the red points
        // that Refresh has set.
        CreateRelics();
        Refresh();
        ShowWork();
    }

    public void AltarDataInit()
    {
        altarLvText.text = "Lv." + Altar.altarLv;
        powerText.Show(Altar.GetAltarPowerNumber());
        hpText.Show(Altar.GetAltarHpNumber());
        var passive = Altar.GetWearUpRelicsListByType(Enums.RelicsType.Passive);
        noPassiveGo.On = passive.Count == 0;
        // The number of labels is fixed: spare ones are hidden, and passive relics beyond it are
        // not listed.
        for (var i = 0; i < passiveShowList.Count; i++)
            if (passiveShowList[i].Node.On = i < passive.Count)
                passiveShowList[i].text = RelicFace.SkillOf(Altar.RowOf(passive[i]));
    }

    public void CreateRelics()
    {
        // The cells are made once and kept; later entries only sort them again.
        if (relicsItemList.Count == 0)
            foreach (var id in Config.GetAllIndexList())
            {
                relicsItemList.Add(itemGo.Make(Altar.RowOf(id).type == Enums.RelicsType.Active ? groupTrans_Active : groupTrans_Passive).Get<UIRelicsItem>()!);
                relicsItemList[^1].InitData(id);
            }
        SortRelics();
    }

    /// <summary>In each list the unlocked ones come first, and the better before the plainer.</summary>
    public void SortRelics()
    {
        // Each cell is put in front of those before it, hence the Reverse: for a wanted order A,
        // B, C the moves are C, B, A. One pass serves both groups, as the index counts within a
        // cell's own parent.
        foreach (var item in relicsItemList.OrderByDescending(item => (Altar.GetRelicsRecord(item.RelicsId).isUnlocked, Altar.RowOf(item.RelicsId).quality)).Reverse())
            item.Node.Index = 0;
    }

    public void OnRefreshLevelUpRedPoint() => altarRedPointGo.On = Altar.CheckAltarLevelUpRedPoint();

    public void Btn_OnAltarLevelUpClick() => UIMgr.Instance.ShowDlg(UIDlgId.Altar);

    protected override void OnEnable()
    {
        Altar.Changed += Change;
        Markers.Instance.Refreshed += Refresh;
        OnEnterPanel();
    }

    protected override void OnDisable()
    {
        Altar.Changed -= Change;
        Markers.Instance.Refreshed -= Refresh;
    }

    /// <summary>The passive relics lie below the edge: when only they have a red point, the list opens there.</summary>
    private void ShowWork()
    {
        // The layouts are arranged right away, so that the scroll value below is set on a list
        // whose cells are in place.
        foreach (var layout in scrollView.Node.FindAll<Layout>().AsEnumerable().Reverse())
            layout.Arrange();
        var due = relicsItemList.FindAll(item => item.redPointGo.On);
        // TrueForAll is true for an empty list, so the count is tested too; with no red point the
        // list opens at 0.
        scrollView.Value = due.Count > 0 && due.TrueForAll(item => item.passiveGo.On) ? 1 : 0;
    }

    private void Change()
    {
        // Compared before Refresh, while the slots still hold the relics drawn last; afterwards
        // the difference would be gone.
        var changed = slotList.FindAll(slot => slot.RelicsId != Altar.GetOnWearUpRelicsId(slot.slotId));
        Refresh();
        // By now the slot has its new relic, which flies in from its cell. A slot whose id matches
        // no cell, as after taking a relic off, gets no flight.
        foreach (var slot in changed)
            if (relicsItemList.Find(item => item.RelicsId == slot.RelicsId) is { } cell)
                slot.FlyIn(cell.Node);
    }

    /// <summary>
    /// Redraws without sorting, so cells keep their places while the page is open, even when a
    /// relic is unlocked.
    /// </summary>
    private void Refresh()
    {
        AltarDataInit();
        OnRefreshLevelUpRedPoint();
        foreach (var slot in slotList)
            slot.InitData();
        foreach (var item in relicsItemList)
            item.Refresh();
    }
}
