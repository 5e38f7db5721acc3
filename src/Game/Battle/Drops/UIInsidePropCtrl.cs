namespace Tovik.Game;

/// <summary>The bar with three pickups that can be had once in a run, each for a video.</summary>
public sealed class UIInsidePropCtrl : Component
{
    private const int Slots = 3;
    private const int FromChapter = 2;
    private const float VideoOpens = 2;

    public List<InsidePropItem> propList = [];

    private double waitUntil;

    protected override void OnEnable() => InitData();

    public void InitData()
    {
        if (propList.Count < Slots)
        {
            Debugger.LogError($"道具数量 ：{propList.Count}");
            return;
        }
        for (var i = 0; i < Slots && PlayerDataMgr.Instance.curChapterId >= FromChapter; i++)
            TAStatisticsControl.Instance.DoStatistics_ADShow(AdLocation.InsideProp_1 + i);
        var used = GameInsideData.Instance.GetInsidePropList;
        for (var i = 0; i < propList.Count; i++)
        {
            var isFree = PlayerDataMgr.Instance.curChapterId >= FromChapter && i < used.Count && !used[i];
            propList[i].btn_go?.On = isFree;
            propList[i].iconImge?.picture = IconOf(propList[i].type);
        }
    }

    public void Btn_OnItemClick(int id)
    {
        if (IsUsed(id) || RealTime.Now < waitUntil)
            return;
        waitUntil = RealTime.Now + VideoOpens;
        WindowNodeControl.Instance?.ShowAd(AdLocation.InsideProp_1 + id, () => Take(id));
    }

    private void Take(int id)
    {
        if (IsUsed(id))
            return;
        var type = propList[id].type;
        PickupEffect.Do(type, type == Enums.PropType.Chicken ? 30 : 10);
        GameInsideData.Instance.UseInsidePropBuyId(id);
        propList[id].btn_go?.On = false;
    }

    private static bool IsUsed(int id) => GameInsideData.Instance.GetInsidePropList[id];

    private static Picture? IconOf(Enums.PropType type)
    {
        var item = type switch
        {
            Enums.PropType.Bomb => 204,
            Enums.PropType.Chicken => 212,
            Enums.PropType.Gold => 207,
            Enums.PropType.Sprint => 213,
            Enums.PropType.IceBlock => 214,
            Enums.PropType.Flames => 215,
            Enums.PropType.Meteorite => 216,
            _ => 206,
        };
        var tables = ConfigAssetsMgr.Instance;
        return tables.itemSpriteConfig.GetSprite(tables._itemConfig[item].iconName);
    }
}
