namespace Tovik.Samples;

// The call boxes and the surprise boxes: he uses his keys as they come, and takes what a video brings.
public sealed partial class Spender
{
    private void Call()
    {
        foreach (var box in tables._CallBoxConfig.Rows.Where(box => HasPassed(box.OpensAfter)))
        {
            foreach (var gift in tables._CallShopConfig.GetInfoList(box.callBoxId).Where(good => good.typeId == CallShopInfo.ForVideo))
                Do(Op.BuyCallShopGift, new { callId = box.callBoxId, gift.goodsId });
            Repeat(() => me.Held(box.keyId) > 0 && Do(Op.OpenCallBox, new { callId = box.callBoxId, times = 1 }));
        }
        if (!Do(Op.GetEveryDayBoxData, new { pickupType = 0, f_value = 0 }))
            return;
        foreach (var reward in tables._openRewardConfig.Rows)
            Do(Op.GetEveryDayBoxData, new { pickupType = 1, f_value = (int)reward.f_value });
    }
}
