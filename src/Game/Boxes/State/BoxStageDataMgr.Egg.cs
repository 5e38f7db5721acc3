namespace Tovik.Game;

// The golden egg, which every box fills, and the privilege.
public sealed partial class BoxStageDataMgr
{
    private static readonly int[] ToldScores = [50, 100, 150, 200, 250];

    public GoldEggRecord geRecord = new();
    public PrivilegeRecord priRecord = new();

    public event Action? OnBuyPrivilegeAction;

    public void LoadingPrivilegeData(BoxPrivilegeReply reply)
    {
        var paid = DateTimeOffset.FromUnixTimeMilliseconds(reply.paidDate).UtcDateTime;
        SetPrivilege(reply.activated ? new() { isOpen = true, paid = paid, rewardState = reply.dailyPicked ? 0 : PrivilegeRecord.Waiting } : new());
    }

    /// <summary>The egg is full and was not opened this week.</summary>
    public bool IsEggReady() => geRecord.openNum == 0 && geRecord.IsFull;

    /// <summary>He has the privilege, and today's box is not claimed.</summary>
    public bool IsPrivilegeBoxWaiting() => priRecord is { isOpen: true, rewardState: PrivilegeRecord.Waiting };

    public void AddEggScore(int boxId)
    {
        var (old, add) = (geRecord.curGoldEggScore, Tables._petBoxConfig[boxId].addSocre);
        geRecord.curGoldEggScore += add;
        if (Array.Find(ToldScores, score => old < score && score < old + add) is > 0 and var passed)
            Analytics.DoStatistics_EggEnergy($"{passed}");
    }

    /// <summary>This pet has come out of it. If the egg was last week's, the list brings this week's.</summary>
    public void OpenGoldEgg(int petId)
    {
        geRecord.openNum++;
        Analytics.DoStatistics_EggOpen($"{petId}");
        Changed();
        Loads.Instance.FetchAgain(Op.GetStageBoxData);
    }

    void IBuyer.Bought(PayInfo product, OrderPush order)
    {
        if (product.id == BoxRules.Privilege && order.isReturned != true)
            BuyPrivilege();
    }

    public void BuyPrivilege() => SetPrivilege(new() { isOpen = true, paid = GeneralActivityControl.Instance.ServerNow, rewardState = PrivilegeRecord.Waiting });

    /// <summary>Today's box was claimed.</summary>
    public void GetPrivilegeAward()
    {
        priRecord.rewardState = 0;
        AddEggScore(BoxRules.DailyBox);
        Changed();
    }

    private void SetPrivilege(PrivilegeRecord record)
    {
        priRecord = record;
        Analytics.UserSet(TAStatisticsControl.UserSetType.UserSet, "current_pethunter", record.isOpen ? "1" : "0");
        OnBuyPrivilegeAction.Raise();
        OnMopUpRefreshAction.Raise();
        Changed();
    }

    public sealed class GoldEggRecord
    {
        /// <summary>It may be more than fits in.</summary>
        public int curGoldEggScore;

        /// <summary>Those of this week.</summary>
        public int openNum;

        /// <summary>Monday, when it begins anew.</summary>
        public DateTime endsAt;

        public bool IsFull => curGoldEggScore >= Tables.GetCommonParam().PetEggMax;
    }

    public sealed class PrivilegeRecord
    {
        public const int Waiting = 1;

        public bool isOpen;

        /// <summary>1 while today's box waits.</summary>
        public int rewardState;

        /// <summary>When it was bought, by the server's clock.</summary>
        public DateTime paid;

        /// <summary>The days that are left, today among them.</summary>
        public int dayNum => BoxPrivilegeReply.Days - GeneralActivityControl.Instance.DaysSince(paid);
    }
}
