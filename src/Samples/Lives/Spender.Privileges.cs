using Tovik.Server;

namespace Tovik.Samples;

// What cards' page, growth fund, VIP and bank give to who pays nothing.
public sealed partial class Spender
{
    private void TakePrivileges()
    {
        if (HasPassed(GameParam.UnLockChapter_MonthCard))
            Do(Op.GetModuleVedioReward, new { moduleId = (int)Enums.GameModuleType.MonthCard });
        if (HasPassed(GameParam.UnLockChapter_Foundation))
            foreach (var row in tables._foundationConfig.Rows.Where(row => row.roleLv <= me.Of<Role>().level && !me.Of<GrowthFund>().rounds[row.roundId].claimed[FoundationInfo.Free].Contains(row.roleLv)).ToList())
                Do(Op.GetFoundationReward_New, new { page = row.roundId, type = 0, level = row.roleLv });
        if (HasPassed(GameParam.UnLockChapter_NormalGift))
        {
            // One at a visit: the next video waits for a while.
            Do(Op.GetVipAdData);
            foreach (var record in me.Ask<VipReply>(Op.GetVipData).pickedRecords.Where(record => record.expPickupStatus == VipGiftState.Open))
                Do(Op.BuyVipData, new { record.level, pickupType = 0 });
        }
        if (HasPassed(GameParam.UnLockChapter_InverstBank))
            SaveUp();
    }

    /// <summary>The bank returns half as much again, so he puts in what he can.</summary>
    private void SaveUp()
    {
        Do(Op.GetModuleVedioReward, new { moduleId = (int)Enums.GameModuleType.IncvestBank });
        for (var plan = InvestInfo.Blocks; plan >= 1; plan--)
            Do(Op.BuyInvestBank_Diamond, new { type = 1, investId = plan });
        var page = me.Of<Bank>().pages[1];
        var days = Math.Min(page.days, tables._InvestConfig.GetMaxDay(1));
        foreach (var (plan, claimed) in page.plans)
            if (claimed < days)
                Do(Op.GetInvestBankReward, new { days, type = 1, investId = plan });
    }
}
