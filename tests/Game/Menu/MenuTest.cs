using Tovik.Samples;

namespace Tovik.Tests.Game.Menu;

/// <summary>The frame of the menu is proved with whichever of its screens a test says are there.</summary>
public abstract class MenuTest
{
    protected static UIMgr UI => UIMgr.Instance;

    protected static UIMenuBar Bar => UIMenuBar.Instance!;

    protected static WindowNodeControl Control => WindowNodeControl.Instance!;

    /// <summary>The menu in which no dialog exists, and of the popups' tips only the level-up and the rating.</summary>
    private protected static GameWorld Bare(int stage, Action<Tovik.Server.Turn>? has = null)
    {
        var game = GameWorld.Menu(stage, has: has);
        foreach (var dialog in UI.uiDlgs)
            dialog.isFrame = true;
        foreach (var tip in (UITipId[])[UITipId.UnlockedChapter, UITipId.NoviceGuide, UITipId.ForceGuide, UITipId.Popup, UITipId.TryEquipmentBuy, UITipId.ButtonFolding])
            Bring(tip, false);
        SampleMenu.Ring();
        Refresh(game);
        return game;
    }

    protected static void Bring(UITipId id, bool isThere = true) => UI.uiTips.Single(tip => tip.tip == id).isFrame = !isThere;

    protected static void Bring(UIDlgId id) => UI.uiDlgs.Single(dialog => dialog.dlg == id).isFrame = false;

    protected static void Bring(UIMenuBar.MenuType tab) => MenuScreens.Instance.Pages.TryAdd(tab, Library.Template("MenuSky"));

    protected static void Refresh(GameWorld game)
    {
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
        game.Live(0.4f);
    }
}
