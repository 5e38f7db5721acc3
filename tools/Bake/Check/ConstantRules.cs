/*
 * Checks the common constants one by one. Look fetches them once, and its local function Need ties
 * each condition to the constant's place in _commonConfig, with a text that says what has to hold.
 */
namespace Tovik.Bake.Check;

/// <summary>The constants that the code relies on.</summary>
internal static class ConstantRules
{
    public static void Look(Inspection c)
    {
        var common = c.Tables.GetCommonParam();
        Need("tovikWeaponParamList", common.tovikWeaponParamList.Count == 3, "has 3 numbers");
        Need("playerBaseData", common.playerBaseData.Count == 3, "has 3 numbers, the last one the speed");
        Need("AtkUp", common.AtkUp.Count == 3, "has 3 numbers: first, step, most");
        Need("waterTime", common.waterTime.Count == 3, "has 3 numbers");
        Need("InvestTime", common.InvestTime.Count > 0, "has a number at least");
        Need("strengthRecoverTime", common.strengthRecoverTime > 0, "is above 0");
        Need("playGamePowPay", common.playGamePowPay > 0, "is above 0");
        Need("dailyFireTimes", common.dailyFireTimes > 0, "is above 0");
        Need("accelerateTimes", common.accelerateTimes > 0, "is above 0");
        Need("ExtraSkillCost", common.ExtraSkillCost > 0, "is above 0");
        Need("HeroTransform", common.HeroTransform > 0, "is above 0");
        Need("RelicsTransform", common.RelicsTransform > 0, "is above 0");
        // This rule and the next fix exact numbers, so a changed offer in the tables needs a
        // change here too.
        Need("strengthAdBuyValue", common is { strengthAdBuyValue: 5, strengthAdBuyNum: 5 }, "a video gives 5 stamina, 5 times a day");
        Need("strengthBuyValue", common is { strengthBuyValue: 15, strengthBuyNum: 5, strengthBuyPay: 100 }, "100 diamonds give 15 stamina, 5 times a day");
        // True only if both times can be parsed, the start comes before the end, and the end
        // before a fixed day. The clock isn't asked, so the same tables give the same result at
        // any time.
        var isClosed = Common.TryParseTime(common.RaffleStartTime, out var start) && Common.TryParseTime(common.RaffleEndTime, out var end) && start < end && end < new DateTime(2026, 1, 1);
        Need("RaffleEndTime", isClosed, "lies in the past: only the server opens the daily raffle");

        // The text reads on from the name, as in "waterTime has 3 numbers".
        void Need(string name, bool right, string otherwise) => c.At(c.Tables._commonConfig, name).Need(right, otherwise);
    }
}
