namespace Tovik.Game;

/// <summary>The gifts of the chapters. It closes with the last one that was bought.</summary>
public sealed class ChapterGiftDlg : Component
{
    public UIChapterGiftGroup giftGroup = null!;

    public void OnCheckChapterGiftClick()
    {
        if (!PlayerDataMgr.Instance.IsHaveChapterGift())
            Btn_OnCLoseClick();
    }

    public void Btn_OnCLoseClick()
    {
        Get<NewUIDlg>()!.Hide();
        // The last one was just bought, and is celebrated first.
        WindowNodeControl.Instance?.GoOnWhenFree();
    }

    protected override void OnEnable()
    {
        giftGroup.Node.On = true;
        giftGroup.CreateItem();
        EventManager.Instance.OnMainRedPointRefreshEvent += OnCheckChapterGiftClick;
    }

    protected override void OnDisable() => EventManager.Instance.OnMainRedPointRefreshEvent -= OnCheckChapterGiftClick;
}
