namespace Tovik.Game;

/// <summary>The VIP levels. The server counts the points; the game shows them, claims, and celebrates each new level.</summary>
public sealed class VipDataMgr : IBuyer
{
    private const int TipShown = 2;

    public VipData vipData = new();
    public VipAdData vipAdData = new();

    private int maxVipNum;

    public static VipDataMgr Instance => Mirror.Of<VipDataMgr>();

    /// <summary>The list has come, or something was claimed.</summary>
    public event Action? OnRefreshMaxVipNumAction;

    /// <summary>A level was reached that the player has not been told of. Before there is a VIP button, he is not.</summary>
    public bool IsTipDue => Unlocking.Passed(GameParam.UnLockChapter_NormalGift) && vipData.pickedRecordsData.Exists(record => record.vipUpLvTip == 1);

    private static VIPLevelConfig Levels => ConfigAssetsMgr.Instance.vipLevelConfig;

    public void GetVipDataBack(VipReply reply)
    {
        vipData = new() { activated = reply.activated, currentExp = reply.currentExp, currentLevel = reply.currentLevel, pickedRecordsData = reply.pickedRecords };
        vipAdData = new() { dailyAdWatchTimes = reply.dailyAdWatchTimes, prevAdWatchTime = reply.prevAdWatchTime };
        Tell();
    }

    /// <summary>A claim was accepted. Which tips are due only the next list says: this one is on its way to the player.</summary>
    public void BuyVipDataBack(VipClaimReply reply)
    {
        vipData.pickedRecordsData = reply.pickedRecords.ConvertAll(record => record with { vipUpLvTip = 0 });
        Tell();
    }

    public void GetVipAdDataBack(VipVideoReply reply)
    {
        vipAdData = new() { dailyAdWatchTimes = reply.dailyAdWatchTimes, prevAdWatchTime = reply.prevAdWatchTime };
        vipData.currentExp = reply.currentExp;
    }

    /// <summary>The value of a privilege; 0 without it.</summary>
    public int GetVIPAddValue(int addId) => Levels.Privilege(vipData.currentLevel, addId);

    /// <summary>A level's reward waits.</summary>
    public bool IsCheckRedPoint()
    {
        foreach (var record in vipData.pickedRecordsData)
            if (record.expPickupStatus == VipGiftState.Open)
                return true;
        return false;
    }

    /// <summary>The VIP number that the player has reached.</summary>
    public int IsCheckMaxVipNum()
    {
        foreach (var record in vipData.pickedRecordsData)
            if (record.expPickupStatus != VipGiftState.Locked)
                maxVipNum = record.level;
        return maxVipNum;
    }

    /// <summary>Draws that number. Nobody has number 0.</summary>
    public void ShowNumber(Image image)
    {
        var number = IsCheckMaxVipNum();
        (image.Node.On, image.picture) = (number > 0, SpriteResoursControl.Instance?.GetVipSprite(number));
    }

    /// <summary>Celebrates the first level that he has not been told of; closing the tip leads to the next.</summary>
    public void RefreshUpTip()
    {
        if (!IsTipDue)
            return;
        var record = vipData.pickedRecordsData.Find(record => record.vipUpLvTip == 1)!;
        ServerSystem.BuyVipData(record.level, TipShown).Tell();
        BuyVipDataBack(new(vipData.pickedRecordsData, []));
        UIMgr.Instance.ShowTip(UITipId.VipUpTip, record.level);
    }

    /// <summary>Every payment brings points. During a run its celebration waits for the menu.</summary>
    void IBuyer.Bought(PayInfo product, OrderPush order)
    {
        if (WindowNodeControl.Instance != null)
            LookForLevel();
    }

    /// <summary>Fetches the points anew, and celebrates the level that they have brought.</summary>
    public Request LookForLevel() => Loads.Instance.Fetch(Op.GetVipData).Else(Requests.Instance.RenewWithout).Finally(() =>
    {
        if (WindowNodeControl.Instance is { Running: true } home)
            home.Run(ShowLevel());
    });

    /// <summary>What has brought the points is seen first.</summary>
    private IEnumerator<Wait> ShowLevel()
    {
        while (Claims.AreShown || UIMgr.Instance.IsHaveTip() || UIDynamicEffectMgr.Instance.AreIconsFlying)
            yield return Wait.Frame;
        if (WindowNodeControl.IsAtHome)
            RefreshUpTip();
    }

    private void Tell()
    {
        OnRefreshMaxVipNumAction.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
