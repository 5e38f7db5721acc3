/*
 * Sells the gold packs of the player's highest stage. ToEntry decides from today's count whether a
 * pack is free, costs a video or costs diamonds, and Buy acts on that same state.
 */
namespace Tovik.Server;

/// <summary>Gold for diamonds. The smallest pack of a day is free once, and then a few times for a video.</summary>
public sealed class GoldPacks : IDaily
{
    private const int FreePlace = 1;

    /// <summary>Of the smallest pack, today.</summary>
    public int taken;
    public Pause pause = new();

    /// <summary>
    /// Dropping the pause too lets the first video of the day come without a wait.
    /// </summary>
    public void NewDay(Turn turn, Day last) => (taken, pause) = (0, new());

    [Operation(Op.GoldDataList)]
    public GoldPacksReply List(Turn turn) => new([.. Packs(turn).Select(pack => ToEntry(turn, pack))]);

    [Operation(Op.BuyGoldGoods)]
    public ItemsReply Buy(Turn turn, int index)
    {
        var pack = Packs(turn).FirstOrDefault(pack => pack.index == index) ?? throw new Refusal(Code.UnknownId);
        // The state must be read before taken goes up, because it depends on that count.
        var (state, paid) = (ToEntry(turn, pack).state, new List<Item>());
        if (state == GoldPackState.Diamonds)
            paid.Add(turn.Ledger.Pay(Ledger.Diamond, pack.price));
        else
            taken++;
        if (state == GoldPackState.Video)
        {
            turn.Need(pause.Left(turn, turn.Constants.adGoldCd) == 0, Code.ConditionNotMet);
            pause.Begin(turn, turn.Constants.adGoldCd);
            turn.Count(Enums.TaskOverAllType.Video);
        }
        return new([turn.Ledger.Grant(Ledger.Gold, pack.goldNum)], paid);
    }

    private static IEnumerable<GoldBuyInfo> Packs(Turn turn) => turn.Tables._goldBuyConfig.Rows.Where(pack => pack.stageId == turn.Of<Stages>().highest);

    private GoldPackEntry ToEntry(Turn turn, GoldBuyInfo pack)
    {
        // The 1 added is the free pack. With adGoldNum at 3, taken 0 is free, 1 to 3 need a video
        // with 3, 2 and 1 left, and from 4 on it costs diamonds.
        var videosLeft = turn.Constants.adGoldNum + 1 - taken;
        return pack.positionId != FreePlace || videosLeft <= 0 ? new(pack.index, GoldPackEntry.Unlimited, 0, GoldPackState.Diamonds)
            : taken == 0 ? new(pack.index, 1, 0, GoldPackState.Free)
            : new(pack.index, videosLeft, pause.Left(turn, turn.Constants.adGoldCd), GoldPackState.Video);
    }
}
