namespace Tovik.Game;

/// <summary>The account's side of the number board: energy, the day's scores and claims, and the tools.</summary>
public sealed partial class MiniGames2048DataMgr : IBuyer
{
    private const string Tag = "2048";

    public readonly List<PropItem> miniGameSkillItemList = [];

    private readonly ReportQueue reports = new();

    /// <summary>Moves of which the server has not told yet.</summary>
    private int underWay;

    /// <summary>Points of a board that is gone belong to nobody.</summary>
    private int board;

    public static MiniGames2048DataMgr Instance => Mirror.Of<MiniGames2048DataMgr>();

    /// <summary>After every change.</summary>
    public event Action? OnGetRewardRefreshAction;

    /// <summary>Null until the server has told.</summary>
    public BoardReply? miniGames2048Data { get; private set; }

    public BoardEnergy Energy { get; } = BoardEnergy.Of(ConfigAssetsMgr.Instance.GetCommonParam());

    /// <summary>What the moves under way will cost is spent.</summary>
    public int Strength => Math.Max(0, (miniGames2048Data?.strength ?? 0) - underWay);

    /// <summary>When the next portion of energy comes, in universal time.</summary>
    public DateTime NextEnergy { get; private set; }

    /// <summary>Without a word from the server he plays on, for nothing.</summary>
    public bool CanMove => miniGames2048Data == null || Strength > 0;

    public void Get2048DataBack(BoardReply state)
    {
        miniGames2048Data = state;
        NextEnergy = World.Current.Clock.Utc().AddSeconds(Energy.Seconds).AddMilliseconds(state.strengthTime - state.nowTime);
        AppData.Instance.maxLv2048 = state.maxLevel;
        OnGetRewardRefreshAction.Raise();
    }

    /// <summary>Adds to the tools that are held.</summary>
    public void LoadingSkillItemData(IEnumerable<Item> items)
    {
        foreach (var item in items)
        {
            if (miniGameSkillItemList.Find(skill => skill.itemId == item.id) is { } held)
                held.number += item.num;
            else
                miniGameSkillItemList.Add(new() { itemId = item.id, number = item.num });
        }
        OnGetRewardRefreshAction.Raise();
    }

    public int GetSkillNum(int itemId)
    {
        foreach (var skill in miniGameSkillItemList)
            if (skill.itemId == itemId)
                return skill.number;
        return 0;
    }

    /// <summary>The present board is given up.</summary>
    public void BeginBoard()
    {
        board++;
        AppData.Instance.onTheSpotScore_2048 = 0;
    }

    /// <summary>Reports a move that is already on the board.</summary>
    /// <param name="won">Gets what each merge has brought.</param>
    public void Report(Synthesis2048Data move, Action<List<Item>> won)
    {
        var own = board;
        underWay++;
        reports.Add(() =>
        {
            move.score = AppData.Instance.onTheSpotScore_2048;
            return ServerSystem.Synthesis2048(move).Tagged(Tag).Tell(reply =>
            {
                if (own == board)
                    AppData.Instance.onTheSpotScore_2048 += move.nowScore;
                TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.PowerCut2048, 1);
                if (move.nowScore > 0)
                    TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.ScoreAdd2048, move.nowScore);
                Get2048DataBack(reply.state);
                won(reply.items);
            }).Else(_ => Loads.Instance.FetchAgain(Op.Get2048Data)).Finally(() =>
            {
                underWay--;
                OnGetRewardRefreshAction.Raise();
            });
        });
    }

    public void Bought(PayInfo product, OrderPush order)
    {
        if (miniGames2048Data == null || ConfigAssetsMgr.Instance._MergeShopConfig.Of(product) is not { } goods)
            return;
        miniGames2048Data.buyTimes[goods.f_goods_id] = Bought(goods) + 1;
        OnGetRewardRefreshAction.Raise();
    }
}
