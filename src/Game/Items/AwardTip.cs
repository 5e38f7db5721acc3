namespace Tovik.Game;

/// <summary>
/// Celebrates what was won: first each new hero and relic on a stage of its own, then everything in a grid. When it
/// closes, the rewards fly to their counters.
/// </summary>
public sealed class AwardTip : UIScreen<List<PropItem>>
{
    /// <summary>A tap that was meant for the screen before must not close the grid unseen.</summary>
    private const float Locked = 0.3f;

    private const float Width = 750;

    public Node groupTrans = null!;
    public Template itemGo = null!;
    public ScrollView m_Scroll = null!;
    public Node normalPanelGo = null!;
    public AwardHeroShowPanel heroPanel = null!;
    public AwardRelicsShowPanel relicsPanel = null!;

    private List<PropItem> list = [];
    private List<NewHeroShowRecord> heroShowList = [];
    private readonly TapLock tapLock = new(Locked);
    private List<AltarDataMgr.NewPropShowRecord> propShowList = [];
    private CellRow cells = null!;

    protected override void OnWake() => cells = new(this, groupTrans);

    protected override void OnEnable()
    {
        tapLock.End();
        list = [];
        (heroShowList, propShowList) = ([], []);
        normalPanelGo.On = heroPanel.Node.On = relicsPanel.Node.On = false;
    }

    /// <summary>What is won while it is open comes to the rest.</summary>
    protected override void SetParams(List<PropItem> won)
    {
        list = Merge([.. list, .. won], ItemKind.Drawing);
        var (heroes, relics) = (PlayerDataMgr.Instance.GetHeroShowList(), AltarDataMgr.Instance.GetPropShowList());
        heroShowList.AddRange(heroes);
        propShowList.AddRange(relics);
        foreach (var id in heroes.Where(hero => hero.isExchange).Select(hero => hero.heroId)
            .Concat(relics.Where(relic => relic.isExchange).Select(relic => relic.propId)).Concat(PlayerDataMgr.Instance.GetExchangedSkins()))
            Exchange(id);
        // A newcomer stays on his stage until he is tapped.
        if (!heroPanel.Node.On && !relicsPanel.Node.On)
            NextStep();
    }

    /// <summary>Presents the next new hero or relic, or else the grid.</summary>
    public void NextStep()
    {
        normalPanelGo.On = heroPanel.Node.On = relicsPanel.Node.On = false;
        if (heroShowList is [var hero, ..])
        {
            heroShowList.RemoveAt(0);
            heroPanel.Node.On = true;
            heroPanel.ShowData(hero.heroId, hero.isExchange);
            return;
        }
        if (propShowList is [var relic, ..])
        {
            propShowList.RemoveAt(0);
            relicsPanel.Node.On = true;
            relicsPanel.ShowData(relic.propId, relic.isExchange);
            return;
        }
        StopRoutines();
        tapLock.End();
        list.RemoveAll(item => item.number < 1);
        if (list.Count == 0)
        {
            Btn_OnCloseClick();
            return;
        }
        normalPanelGo.On = true;
        tapLock.Begin();
        CreateItem(list);
    }

    public void CreateItem(List<PropItem> list)
    {
        cells.Clear();
        foreach (var item in list)
            cells.Add(itemGo).Get<UIAwardItem>()!.InitData(item);
        m_Scroll.Node.Area!.Size = new(Width, 180);
        cells.Show(shown =>
        {
            if (shown is 5 or 10)
                m_Scroll.Motion().Real().SizeTo(new(Width, shown == 5 ? 280 : 400), 0.1f);
        });
    }

    public void Btn_OnCloseClick()
    {
        if (tapLock.Holds)
            return;
        Node.On = false;
        foreach (var id in list.Select(item => item.itemId).Distinct())
            UIDynamicEffectMgr.Instance.CreateCurrencyEffect(id, groupTrans);
        var guide = NoviceGuideDataMgr.Instance;
        if (guide.OnGuideWaitTempAction is { } next)
        {
            guide.OnGuideWaitTempAction = null;
            UIDynamicEffectMgr.Instance.WhenLanded(next);
        }
        else
            WindowNodeControl.Instance?.CheckLevelUpClick();
    }

    public void Btn_OnShowContinueClick() => NextStep();

    /// <summary>Copies the list, with equal things of one kind in one entry.</summary>
    public static List<PropItem> Merge(List<PropItem> won, ItemKind kind)
    {
        var merged = new List<PropItem>();
        foreach (var item in won)
            if (Items.KindOf(item.itemId) == kind && merged.Find(m => m.itemId == item.itemId) is { } same)
                same.number += item.number;
            else
                merged.Add(new() { itemId = item.itemId, weight = item.weight, number = item.number });
        return merged;
    }

    /// <summary>What was owned already turns up in the grid as what it has become.</summary>
    private void Exchange(int id)
    {
        if (SecondCopy.Of(ConfigAssetsMgr.Instance, id) is not { } worth || list.Find(item => item.itemId == id && item.number > 0) is not { } entry)
            return;
        entry.number--;
        list.Insert(list.IndexOf(entry), worth.ConversionPropItem());
    }
}
