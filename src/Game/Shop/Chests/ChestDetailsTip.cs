namespace Tovik.Game;

/// <summary>The odds of a chest: each quality with its chance and all that it can hold.</summary>
public sealed class ChestDetailsTip : UIScreen<int>
{
    /// <summary>The chance of a super piece comes fifth. Gear of a chest is never orange.</summary>
    private const int SuperPlace = 4;

    public Template itemGo = null!;
    public Node groupTrans = null!;
    public ScrollView scroll = null!;

    public void Btn_OnCloseClick() => Hide();

    protected override void SetParams(int boxId)
    {
        var (tables, box) = (ConfigAssetsMgr.Instance, ConfigAssetsMgr.Instance._boxConfig[boxId]);
        foreach (var row in groupTrans.Children.ToArray())
            row.Destroy();
        var pool = tables._probabilityConfig[box.probabilityId].content.itemList;
        for (var place = box.showProbabilyList.Count - 1; place >= 0; place--)
        {
            if (box.showProbabilyList[place] == "0")
                continue;
            var isSuper = boxId != BoxInfo.Egg && place == SuperPlace;
            var quality = boxId == BoxInfo.Egg ? place + 1 : Math.Min(place + 1, SuperPlace);
            var items = boxId == BoxInfo.Egg
                ? tables._petConfig.GetInfoListByQualityIndex(quality)
                : pool.Select(item => item.itemId).Where(id => tables._equipmentConfig.GetInfo(id) is { } gear && (int)gear.quality == quality && gear.isSuperEquipment == isSuper);
            itemGo.Make(groupTrans).Get<UIProbalityShowItem>()!.InitData(isSuper ? Reveal.Super : quality, isSuper, box.showProbabilyList[place], items.Distinct().Select(id => new PropItem { itemId = id }));
        }
        scroll.Value = 0;
    }
}
