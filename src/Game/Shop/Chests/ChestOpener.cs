/*
 * Takes a press on a chest button through to the shown result. Press turns it down while a request
 * is running or pet cells are short, then hands Open to the button as what the payment asks for.
 * The reply is handled in two stages: the first builds the result, counts it and drops the
 * outdated price, the second shows it.
 */
namespace Tovik.Game;

/// <summary>Opens the chests of the shop, one request after the other: a second result would cover the first.</summary>
public sealed class ChestOpener
{
    /// <summary>The chests to which the guide leads.</summary>
    private static readonly Dictionary<int, Enums.GuideStepEnum> Taught = new()
    {
        [BoxInfo.Silver] = Enums.GuideStepEnum.Shop_OpenSilverBox,
        [BoxInfo.Egg] = Enums.GuideStepEnum.OpenPetBox_Button,
    };

    /// <summary>
    /// It stays here after it has ended; only a request with Ended still false blocks a press.
    /// </summary>
    private Request? opening;

    public static ChestOpener Instance => Global.Of<ChestOpener>();

    private static AppData Save => AppData.Instance;

    /// <summary>Opens it in the way that the button offers, or says why not.</summary>
    public void Press(UIPriceButton button, ChestWay way)
    {
        if (opening is { Ended: false })
            return;
        // Each egg needs a cell of its own: with 9 cells left, one egg can be opened, but ten stop
        // at the tip before anything is paid.
        if (way.Box.boxId == BoxInfo.Egg && PetDataMgr.Instance.ResidueCellNum() < way.Count)
        {
            UIMgr.Instance.ShowTip(UITipId.PetCellResidue);
            return;
        }
        button.Pay(() => opening = Open(way));
    }

    private static Request Open(ChestWay way)
    {
        // Set in the reply's callback and read in Then, so the order of the two stages matters.
        OpenChestInfo opened = null!;
        return ServerSystem.OpenChest(way.Box.boxId, way.Opening, way.UsesKey).Tagged("ShopChestGet").Ask(reply =>
        {
            opened = new(way.Box.boxId, way.Count, Claims.Listed(reply.items));
            Count(way, opened);
            // What it costs next only the new list tells.
            ShopDataMgr.Instance.dailyChestDic.Remove(way.Box.boxId);
            // Until the entry is back, UIShopChestItem fetches the list instead of opening, and
            // ChestDlg hides its offer.
            Loads.Instance.FetchAgain(Op.ChestList);
        }).Then(WindowNodeControl.Instance!, () =>
        {
            if (!WindowNodeControl.IsAtHome)
            {
                Claims.Celebrate(opened.propList);
                return;
            }
            if (Taught.TryGetValue(way.Box.boxId, out var step))
                NoviceGuideDataMgr.Instance.ChangeGuide(step, _ => UIMgr.Instance.HideTip(UITipId.ForceGuide));
            UIMgr.Instance.ShowDlg(UIDlgId.Chest, opened);
        });
    }

    /// <summary>Tells the tasks and the analytics.</summary>
    private static void Count(ChestWay way, OpenChestInfo opened)
    {
        var (id, num) = (way.Box.boxId, opened.num);
        if (id == BoxInfo.Gold)
            Save.totalGoldBoxOpenTimes += num;
        else if (id == BoxInfo.S || way.Box.IsFair)
            Save.totalsBoxOpenTimes += num;
        // Each arm adds num and yields the new total, so times includes this opening: 20 gold
        // chests before and 10 now give 30. Chests without an arm share s_BoxOpenTimes.
        var times = id switch
        {
            BoxInfo.Silver => Save.silverBoxOpenTimes += num,
            BoxInfo.Gold => Save.goldBoxOpenTimes += num,
            BoxInfo.Egg => Save.petBoxOpenTimes += num,
            _ => Save.s_BoxOpenTimes += num,
        };
        AppData.SaveData();
        TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.OpenBox, num);
        if (way.Box.IsHigh)
            TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.OpenBox_High, num);
        // The key is tested first, since a way with a key also has an Opening. Free and Video both
        // count as "Free", the rest as "Diamond".
        var how = way.UsesKey ? "Key" : way.Opening is ChestOpening.Free or ChestOpening.Video ? "Free" : "Diamond";
        TAStatisticsControl.Instance.DoStatistics_BoxBuy($"{num}", $"{id}", times, how,
            opened.propList.ConvertAll(item => new ObjectArray.Prop<string, string>($"{ConfigAssetsMgr.Instance._itemConfig[item.itemId].quality}", $"{item.itemId}")));
    }
}
