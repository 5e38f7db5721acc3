/*
 * Holds a PassRecord for each pass and works out from them which pass to show, whether something
 * can be claimed and whether a golden track is owned. Begin asks the server about a run, and
 * LoadingData builds its record from the reply. Points, claims, bought levels and purchases then
 * change the record on the spot. Each of these steps ends in Tell, which the pass window, its menu
 * button and the red points follow.
 */
namespace Tovik.Game;

/// <summary>The passes that run, and how far the player is in them.</summary>
public sealed class PassDataMgr : IActivity, IBuyer
{
    public const int FreeTrack = 1;
    public const int GoldTrack = 2;

    /// <summary>In the order of the calendar.</summary>
    private readonly OrderedDictionary<int, PassRecord> passDic = [];

    public event Action? OnPassRefreshAction;

    public static PassDataMgr Instance => Mirror.Of<PassDataMgr>();

    /// <summary>The last level with gifts.</summary>
    public int freeMaxLevel { get; } = Tables._PassConfig.GetMaxLevel(PassInfo.Level);

    public ActivityKind Kind => ActivityKind.Pass;

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    /// <summary>On its last midnight it may end before the request arrives.</summary>
    public void Begin(ActivityEntry run) => ServerSystem.GetPassData(run.index).Quietly().Load(reply => LoadingData(reply, run.activeId, run.index));

    public void LoadingData(PassReply reply, int activityId, int index)
    {
        var state = reply.userInfo;
        // Loading a pass again puts a new record in place of the old one, so keep the activity id
        // and look the record up, as LoopPassDlg does.
        passDic[activityId] = new()
        {
            index = index,
            activityId = activityId,
            closeTime = GeneralActivityControl.Instance.GetActivityEndTime(activityId),
            lv = state.userLevel,
            curExp = state.userExp,
            isGoldPass = state.buyGold,
            freeRewardIndex = state.freeLevel,
            goldRewardIndex = state.goldLevel,
            boxRewardIndex = state.boxLevel,
        };
        TellCurrent(state.buyGold);
        Tell();
    }

    /// <summary>
    /// An unknown id gets a stored record whose default closeTime keeps it from being open, so the
    /// window can read it even when no pass runs. Since this may add to passDic, it must not be
    /// called while looping over it with foreach.
    /// </summary>
    public PassRecord GetPassRecord(int activityId) => passDic.TryGetValue(activityId, out var pass) ? pass
        : passDic[activityId] = new() { activityId = activityId, boxRewardIndex = freeMaxLevel };

    /// <summary>The points of a daily task count for each pass.</summary>
    public void AddExp(int number)
    {
        // Level and points go by reference, so AddPoints can write straight into the record.
        foreach (var pass in passDic.Values)
            PassInfo.AddPoints(ref pass.lv, ref pass.curExp, number, Tables.GetCommonParam().PassLvExp);
        Tell();
    }

    /// <summary>A track was claimed up to that level.</summary>
    public void GetRewardByType(int type, int activityId, int level)
    {
        var pass = GetPassRecord(activityId);
        // The larger level wins, so a late or repeated claim can't move the mark back: after 8, a
        // call with 5 leaves 8.
        if (type == GoldTrack)
            pass.goldRewardIndex = Math.Max(pass.goldRewardIndex, level);
        else
            pass.freeRewardIndex = Math.Max(pass.freeRewardIndex, level);
        Tell();
    }

    public void GetBoxReward(int activityId, int level)
    {
        var pass = GetPassRecord(activityId);
        pass.boxRewardIndex = Math.Max(pass.boxRewardIndex, level);
        Tell();
    }

    public void BuyGoldPass(int payDan, int activityId)
    {
        var pass = GetPassRecord(activityId);
        // The extra levels come only with the first purchase; a repeated report of it just tells
        // the listeners again.
        if (!pass.isGoldPass)
        {
            pass.isGoldPass = true;
            pass.lv += payDan == PassPayInfo.Plain ? 0 : Tables.GetCommonParam().SuperPassLvUp;
            TellCurrent(true);
        }
        Tell();
    }

    public void LevelUpDiamond(int activityId)
    {
        // Points gathered towards the next level are dropped; LoopPassDlg works out the price from
        // them beforehand.
        var pass = GetPassRecord(activityId);
        (pass.lv, pass.curExp) = (pass.lv + 1, 0);
        Tell();
    }

    public bool CheckPassRedPointByActivityId(int activityId) => passDic.TryGetValue(activityId, out var pass) && Waits(pass);

    public bool CheckPassRedPoint()
    {
        for (var i = 0; i < passDic.Count; i++)
            if (Waits(passDic.GetAt(i).Value))
                return true;
        return false;
    }

    /// <summary>A pass runs, so its button and its tasks are there.</summary>
    public bool CheckButtonShow() => GetOneActivityPass() > 0;

    /// <summary>The player has bought the golden track of one of them.</summary>
    public bool CheckEveryOneGoldPass()
    {
        for (var i = 0; i < passDic.Count; i++)
            if (passDic.GetAt(i).Value is { isGoldPass: true, IsOpen: true })
                return true;
        return false;
    }

    /// <summary>The first that runs, or 0.</summary>
    public int GetOneActivityPass()
    {
        for (var i = 0; i < passDic.Count; i++)
            if (passDic.GetAt(i).Value.IsOpen)
                return passDic.GetAt(i).Key;
        return 0;
    }

    void IBuyer.Bought(PayInfo product, OrderPush order)
    {
        // The search goes on after a match, so a product listed for several activities opens the
        // golden track in each.
        foreach (var offer in Tables._PassPayConfig.lists)
            if (offer.payId == product.id)
                BuyGoldPass(offer.payDan, offer.activityId);
    }

    private static void TellCurrent(bool isGold) => TAStatisticsControl.Instance.UserSet(TAStatisticsControl.UserSetType.UserSet, "current_pass", isGold ? 1 : 0);

    /// <summary>
    /// Gifts end at freeMaxLevel and boxes begin beyond it. With 30 as the last level and the
    /// player at 32, both tracks are done at 30, while a box mark of 30 leaves two boxes waiting.
    /// This relies on boxRewardIndex starting at freeMaxLevel and not at 0.
    /// </summary>
    private bool Waits(PassRecord pass) => pass.IsOpen && (pass.freeRewardIndex < Math.Min(pass.lv, freeMaxLevel)
        || pass.isGoldPass && pass.goldRewardIndex < Math.Min(pass.lv, freeMaxLevel) || pass.boxRewardIndex < pass.lv);

    private void Tell()
    {
        OnPassRefreshAction.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
