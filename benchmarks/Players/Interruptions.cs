namespace Tovik.Benchmarks;

/// <summary>
/// How every simulated player gets past whatever holds a run. A screen that stops a run needs a line here, or runs end at it.
/// </summary>
internal static class Interruptions
{
    /// <summary>Each screen with the clicks that lead through it. The first of them that can be pressed is pressed.</summary>
    private static readonly (Enum Screen, string[] Clicks)[] Ways =
    [
        (UITipId.Story, [nameof(StoryTip.Btn_OnSkipClick)]),
        (UIDlgId.TovikOptions, [nameof(TovikOptionsItem.Btn_OnClick)]),
        (UIDlgId.RunHorseLamp, [nameof(RunHorseLampDlg.Btn_OnStartRunClick), nameof(RunHorseLampDlg.Btn_OnSkipClick), nameof(RunHorseLampDlg.Btn_OnHideDlg)]),
        (UIDlgId.Revive, [nameof(ReviveDlg.Btn_OnCloseClik)]),
        (UITipId.AddSpeed, [nameof(AddSpeedTip.Btn_OnContinueAddSpeedClick)]),
        (UITipId.TovikGradeUp, [nameof(TovikGradeUpTip.Btn_OnCloseClick)]),
        (UIDlgId.SecretShop, [nameof(SecretShopDlg.Btn_OnCloseClick)]),
        (UITipId.PowerUpTemp, [nameof(PowerUpTempTip.Btn_OnCloseClick)]),
    ];

    /// <summary>One of these screens is open.</summary>
    public static bool Any => Array.Exists(Ways, way => IsOpen(way.Screen));

    /// <summary>The button that leads on, if a finger could press one at this moment.</summary>
    public static Button? Next()
    {
        foreach (var (screen, clicks) in Ways)
            if (IsOpen(screen))
                foreach (var click in clicks)
                    if (Buttons(NodeOf(screen)).FirstOrDefault(button => button.click == click && CanBePressed(button)) is { } button)
                        return button;
        return null;
    }

    private static bool IsOpen(Enum screen) => screen is UIDlgId dlg ? UIMgr.Instance.IsShowByDlg(dlg) : UIMgr.Instance.IsShowByTip((UITipId)screen);

    private static Node NodeOf(Enum screen) =>
        screen is UIDlgId dlg ? UIMgr.Instance.uiDlgs.Single(d => d.dlg == dlg).Node : UIMgr.Instance.uiTips.Single(t => t.tip == (UITipId)screen).Node;

    private static IEnumerable<Button> Buttons(Node node) =>
        node.Children.Where(child => child.On).SelectMany(child => child.Get<Button>() is { } button ? Buttons(child).Prepend(button) : Buttons(child));

    private static bool CanBePressed(Button button)
    {
        var area = button.Node.Area!;
        return button.usable && World.Current.Pointer.Top(area.Place + (area.Low + area.High) / 2)?.Node == button.Node;
    }
}
