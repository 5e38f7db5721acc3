namespace Tovik.Game;

/// <summary>The bar with three pickups that can be had once in a run, each for a video.</summary>
public sealed class UIInsidePropCtrl : Component
{
    private const int Slots = 3;
    private const int FromChapter = 2;

    public List<InsidePropItem> propList = [];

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
        if (GameInsideData.Instance.GetInsidePropList[id] || !PlayWindow.IsFieldMoving)
            return;
        if (IsOfUse(propList[id].type))
            WindowNodeControl.Instance?.ShowAd(AdLocation.InsideProp_1 + id, () => Run(Take(id)));
        else
            propList[id].btn_go?.Shake();
    }

    private static bool IsOfUse(Enums.PropType type) => type switch
    {
        Enums.PropType.Chicken => !Player.Instance.IsWhole || Player.Instance.perks.Find<HolyShield>() is { OpensByMeat: true, IsOpen: false },
        Enums.PropType.IceBlock => EnemySpawnerMgr.Instance.HasAnybodyToFreeze,
        // The arena stands empty until its bosses come, and at times the field just before.
        Enums.PropType.Bomb => EnemySpawnerMgr.Instance.m_enemyList.Exists(static node => node.Get<Enemy>()!.m_State != Enemy.EnemyState.Die),
        _ => true,
    };

    /// <summary>Who has fallen by the video's end, or has looked elsewhere and finds the run paused, has his item once it goes on: nobody can be hit before.</summary>
    private IEnumerator<Wait> Take(int id)
    {
        while (!PlayWindow.IsFieldMoving)
            yield return Wait.Frame;
        var type = propList[id].type;
        PickupEffect.Do(type, type == Enums.PropType.Chicken ? 30 : 10);
        GameInsideData.Instance.UseInsidePropBuyId(id);
        propList[id].btn_go?.On = false;
    }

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
