namespace Tovik.Game;

/// <summary>What the player earns while he is away.</summary>
public sealed partial class OfflineDataMgr
{
    private const int LeastSeconds = 600;

    /// <summary>Quick earnings left today for a video, and for stamina.</summary>
    public int fastVedioNum;
    public int fastPowNum;

    /// <summary>As last told. <see cref="SecondsNow"/> goes on from there.</summary>
    public int curOffLineSeconds;

    public Action? OnOffLineChangeAction;
    public Action? OnRefreshFastOffLineAction;

    private DateTime told;

    public static OfflineDataMgr Instance => Mirror.Of<OfflineDataMgr>();

    /// <summary>What lies there, as last told.</summary>
    public List<PropItem> Items { get; private set; } = [];

    /// <summary>From stage 4 on, when the quick earnings are open.</summary>
    public static bool IsFastOpen => Unlocking.Passed(UnlockedAfter);

    private const int UnlockedAfter = 3;

    public static OfflineInfo Row => ConfigAssetsMgr.Instance._offlineConfig.GetInfo(PlayerDataMgr.Instance.curChapterId)!;

    /// <summary>The seconds gathered by now, up to the cap.</summary>
    public float SecondsNow() => told == default ? 0 : Math.Min(curOffLineSeconds + (float)(World.Current.Clock.Utc() - told).TotalSeconds, Row.maxTime);

    public void LoadingData(EarningsReply reply)
    {
        (fastVedioNum, fastPowNum, Items) = (reply.quick_free, reply.quick_num, Claims.Listed(reply.items));
        Set(reply.offlineSeconds);
        OnRefreshFastOffLineAction.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }

    /// <summary>The heap was claimed, and begins anew.</summary>
    public void GetFreeEarning()
    {
        Items = [];
        Set(0);
        OnRefreshFastOffLineAction.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }

    public void SpendVideoNum(int num) => Spend(ref fastVedioNum, num);

    public void SpendPowNum(int num) => Spend(ref fastPowNum, num);

    /// <summary>He has claimed it a moment ago.</summary>
    public bool IsEmpty => told != default && SecondsNow() < LeastSeconds;

    public bool CheckOffLineRedPoint() => (fastVedioNum >= 1 && IsFastOpen) || SecondsNow() > LeastSeconds;

    private void Set(int seconds)
    {
        (curOffLineSeconds, told) = (seconds, World.Current.Clock.Utc());
        OnOffLineChangeAction.Raise();
    }

    private void Spend(ref int left, int num)
    {
        left -= num;
        OnRefreshFastOffLineAction.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
