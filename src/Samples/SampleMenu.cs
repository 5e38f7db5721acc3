namespace Tovik.Samples;

/// <summary>The main menu for samples, tests and measurements.</summary>
public static class SampleMenu
{
    /// <summary>Ends whatever is going on and shows a tab, locked or not, without any popup; the Level tab on its first page.</summary>
    /// <param name="stage">The highest one that the account is to have reached; 0 leaves it as it is.</param>
    public static void Open(UIMenuBar.MenuType tab = UIMenuBar.MenuType.Level, int stage = 0)
    {
        if (stage > 0)
            SampleAccount.Reach(stage);
        RunGate.Instance?.Cancel();
        GameManager.Instance.IsPlaying = false;
        GameInsideData.Instance.ClearScene();
        UIMgr.Instance.HideAllDlgAndTip();
        UIMgr.Instance.ChangeWindow(UIWindowID.None);
        UIMgr.Instance.ChangeWindow(UIWindowID.Main);
        UIMenuBar.Instance!.PageOf(UIMenuBar.MenuType.Level)?.Get<UILevelPanel>()?.LevelPanelActive(Enums.LevelPanelType.Normal);
        UIMenuBar.Instance.OnChangePanel(tab);
    }

    /// <summary>The feature buttons of the Level tab; a ring of its own where that has no page.</summary>
    public static UIFeatureButtons Ring()
    {
        var pages = UIMenuBar.Instance!.pageGroup.Node;
        return pages.Find<UIFeatureButtons>() ?? Library.Template("FeatureButtons").Make(pages).Get<UIFeatureButtons>()!;
    }

    /// <summary>Shows these feature buttons and no others, whatever is behind them.</summary>
    public static UIFeatureButtons Force(Func<PanelButtonType, bool> isShown)
    {
        var ring = Ring();
        foreach (var button in ring.Buttons)
            button.Forced = isShown(button.m_BtnType);
        ring.RefreshBtnActive();
        return ring;
    }
}
