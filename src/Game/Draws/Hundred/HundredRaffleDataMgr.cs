namespace Tovik.Game;

/// <summary>The hundred draw: its calendar and its machine.</summary>
public sealed class HundredRaffleDataMgr
{
    public const int Coin = 45;

    /// <summary>Whoever has made as many, claimed all and spent his coins is through with it.</summary>
    private const int AllDraws = 888;

    public HundredRaffleRecord m_Record = new();

    public static HundredRaffleDataMgr Instance => Mirror.Of<HundredRaffleDataMgr>();

    private static HundredRewardConfig Rewards => ConfigAssetsMgr.Instance._HundredRewardConfig;

    private static bool HasCoin => CurrencyMgr.Instance.GetTokensById(Coin) > 0;

    public void LoadingData(HundredDrawReply reply)
    {
        m_Record = new() { signInDay = reply.pickedList.DefaultIfEmpty().Max(), isGetSignIn = reply.picked, curRaffleNum = reply.times, pickList = [.. reply.timesPicked], taken = reply.taken };
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }

    /// <summary>What the next draw can bring, and how likely it is. That changes with the draws, as groups open and prizes run out.</summary>
    public ProbalityShowMes Odds()
    {
        var tables = ConfigAssetsMgr.Instance;
        var prizes = tables._HundredRaffleConfig.Next(m_Record.curRaffleNum, m_Record.taken);
        var (all, weights) = (prizes.Sum(prize => prize.rWeight), prizes.ToLookup(prize => tables._itemConfig[prize.award.itemId].quality, prize => prize.rWeight));
        return new(prizes.ConvertAll(prize => new PropItem { itemId = prize.award.itemId, number = prize.award.number }),
            [.. Enum.GetValues<Enums.PropQuality>().Select(quality => $"{100f * weights[quality].Sum() / all:0.##}")], []);
    }

    public void Raffle(int num)
    {
        m_Record.curRaffleNum += num;
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }

    public void GetSignInReward(int day)
    {
        if (!CanSignIn(day))
            return;
        (m_Record.signInDay, m_Record.isGetSignIn) = (day, true);
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }

    public void GetRaffleTaskReward(int value)
    {
        if (m_Record.pickList.Contains(value))
            return;
        m_Record.pickList.Add(value);
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }

    /// <summary>It is the day that can be claimed now.</summary>
    public bool CanSignIn(int day) => !m_Record.isGetSignIn && day == m_Record.signInDay + 1;

    public bool IsShowEntranceActive() => !CommonParam.isOpenPlatformMode && (m_Record.curRaffleNum < AllDraws || IsAnyBoxLeft(int.MaxValue) || HasCoin);

    public bool RedPoint_EntranceBtn() => !CommonParam.isOpenPlatformMode && (!m_Record.isGetSignIn || RedPoint_RafflePage());

    public bool RedPoint_RafflePage() => HasCoin || IsAnyBoxLeft(m_Record.curRaffleNum);

    /// <summary>A milestone up to that number of draws is not claimed.</summary>
    private bool IsAnyBoxLeft(int draws)
    {
        foreach (var row in Rewards.lists)
            if (row.awardType == HundredRewardInfo.Milestone && row.value <= draws && !m_Record.pickList.Contains(row.value))
                return true;
        return false;
    }
}
