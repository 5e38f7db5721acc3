/*
 * Takes the gifts that are not for money, then the free track and the boxes of each running pass.
 * A single request names the highest level reached, and is sent only if that is above the level
 * already taken.
 */
namespace Tovik.Samples;

// Gifts: he takes those that cost nothing or a video, and what lies on the free side of the pass.
public sealed partial class Spender
{
    private const int FreeTrack = 0;
    private const int PassBoxes = 2;

    private void TakeGifts()
    {
        if (HasPassed(GameParam.UnLockChapter_NormalGift))
            foreach (var gift in tables._giftConfig.Rows.Where(gift => gift.payType != GiftInfo.ForMoney))
                Do(Op.BuyNormalGiftByVedioOrFree, new { fIndex = gift.id });
        var top = tables._PassConfig.GetMaxLevel(PassInfo.Level);
        foreach (var run in me.Ask<ActivitiesReply>(Op.GeneralRaffleActivityData).activeList.Where(run => tables._PassPayConfig.GetInfoList(run.activeId).Count > 0))
        {
            var pass = me.Ask<PassReply>(Op.GetPassData, new { stage = run.index }).userInfo;
            // The track ends at the top level, the boxes below do not: at level 35 with a top of
            // 30, the track is claimed up to 30 and the boxes up to 35.
            if (pass.freeLevel < Math.Min(pass.userLevel, top))
                Do(Op.GetPassReward, new { level = Math.Min(pass.userLevel, top), type = FreeTrack, stage = run.index });
            if (pass.boxLevel < pass.userLevel)
                Do(Op.GetPassReward, new { level = pass.userLevel, type = PassBoxes, stage = run.index });
        }
    }
}
