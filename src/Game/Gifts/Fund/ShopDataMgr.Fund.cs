/*
 * Holds the player's fund state by round and answers what is bought, claimed or waiting. A round
 * enters the dictionary when its reply is loaded; purchases, claims and level gains then change it
 * in place. Loads and purchases raise OnFoundationChange and the red point event, while a claim
 * raises just the latter. A round that hasn't been loaded counts as having its free track open,
 * nothing claimed and no red point.
 */
namespace Tovik.Game;

// The growth fund: rewards for role levels, in rounds of three tracks.
public sealed partial class ShopDataMgr
{
    private readonly Dictionary<int, FoundationRoundData> foundationDic = [];

    /// <summary>A round has come, or one of its tracks was bought.</summary>
    public event Action? OnFoundationChange;

    private static int RoleLevel => PlayerDataMgr.Instance.curRoleLevel;

    public void LoadingFoundationData(FundReply reply, int roundId)
    {
        // A reply replaces the round as a whole, local changes included. This must come before the
        // statistics, because GetFoundationState reads the dictionary.
        foundationDic[roundId] = new()
        {
            isBuySilver = reply.buySilver == 1,
            isBuyGold = reply.buyGold == 1,
            userLevel = reply.userLevel,
            freeList = reply.pickedFree,
            silverList = reply.pickedSilver,
            goldList = reply.pickedGold,
        };
        TAStatisticsControl.Instance.SetSuperProperties();
        TAStatisticsControl.Instance.UserSet(TAStatisticsControl.UserSetType.UserSet, "current_foundation", GetFoundationState());
        TellFund();
    }

    /// <summary>Whether a track is open to him.</summary>
    public bool GetFoundationBuyType(int foundationId, int roundId) =>
        foundationId == FoundationInfo.Free || foundationDic.TryGetValue(roundId, out var round) && round.IsOpen(foundationId);

    /// <summary>Whether the reward of that role level was claimed.</summary>
    public bool CheckFoundationRewardState(int roundId, int type, int level) =>
        foundationDic.TryGetValue(roundId, out var round) && round.ClaimedOf(type) is { } claimed && claimed.Contains(level);

    public void GetFoundationAward(int level, int typeId, int roundId)
    {
        // An unknown round or track is ignored, and a level that is already listed isn't added
        // twice.
        if (foundationDic.GetValueOrDefault(roundId)?.ClaimedOf(typeId) is { } claimed && !claimed.Contains(level))
            claimed.Add(level);
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }

    public bool CheckFoundationRedPoint()
    {
        foreach (var roundId in foundationDic.Keys)
            if (CheckFoundationRedPoint(roundId))
                return true;
        return false;
    }

    public bool CheckFoundationRedPoint(int roundId)
    {
        // The last round gives no red point until the chapter for UnLockChapter_Pet is passed,
        // even if its rewards could be claimed.
        if (!foundationDic.TryGetValue(roundId, out var round) || roundId == FoundationConfig.Rounds && !Unlocking.Passed(GameParam.UnLockChapter_Pet))
            return false;
        // userLevel is an exclusive bound: with 11, the row of level 10 counts and that of level
        // 11 doesn't. A row waits if at least one open track is unclaimed there.
        foreach (var row in Tables._foundationConfig.lists)
            if (row.roundId == roundId && row.roleLv < round.userLevel && round.CanClaim(row.roleLv))
                return true;
        return false;
    }

    public bool CheckFoundationRoundActive(int roundId) => Tables._foundationConfig.IsOpen(roundId, RoleLevel, Unlocking.Reached);

    /// <summary>
    /// Compares with the role's current level and includes it, while the red point goes by the
    /// round's userLevel.
    /// </summary>
    public bool CheckFoundationItemActive(int index) => RoleLevel >= Tables._foundationConfig[index].roleLv;

    /// <summary>A 1, and then two digits for each round: whether its silver and its gold track are bought.</summary>
    public string GetFoundationState() =>
        "1" + string.Concat(Enumerable.Range(1, FoundationConfig.Rounds).SelectMany(round => FoundationInfo.Sold, (round, track) => GetFoundationBuyType(track, round) ? "1" : "0"));

    /// <summary>The role has a new level.</summary>
    internal void RaiseFoundation()
    {
        // One is added because the bound is exclusive: reaching level 10 stores 11. Max keeps a
        // higher value that the server has sent.
        foreach (var round in foundationDic.Values)
            round.userLevel = Math.Max(round.userLevel, RoleLevel + 1);
    }

    private void BuyFoundation(int roundId, int type)
    {
        if (!foundationDic.TryGetValue(roundId, out var round))
            return;
        // With |= a purchase can only open a track, and any other type leaves both flags as they
        // are.
        round.isBuySilver |= type == FoundationInfo.Silver;
        round.isBuyGold |= type == FoundationInfo.Gold;
        TAStatisticsControl.Instance.DoStatistics_FoundationActive($"{type}");
        TellFund();
    }

    private void TellFund()
    {
        OnFoundationChange.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
