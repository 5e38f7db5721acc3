namespace Tovik.Game;

/// <summary>The picture on the button of the offline earnings: the longer they have gathered, the richer it looks.</summary>
public sealed class UIOffLineIcon : Component
{
    private static readonly int[] Steps = [600, 3600, 14400, 43200, 86400];

    public List<Picture> offLineList = [];

    public static int StageOf(int seconds) => Steps.Count(step => seconds >= step);

    public void ShowOffLineIcon() => Get<UIButtonStorageItem>()!.iconImage.picture = offLineList[StageOf(OfflineDataMgr.Instance.curOffLineSeconds)];

    protected override void OnEnable()
    {
        OfflineDataMgr.Instance.OnOffLineChangeAction += ShowOffLineIcon;
        ShowOffLineIcon();
    }

    protected override void OnDisable() => OfflineDataMgr.Instance.OnOffLineChangeAction -= ShowOffLineIcon;
}
