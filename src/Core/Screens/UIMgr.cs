namespace Tovik.Core;

/// <summary>Opens and closes every screen of the game by its id.</summary>
public sealed partial class UIMgr : Component, IOwnNode
{
    public NewUIWindow[] uiWindows = [];
    public NewUITip[] uiTips = [];
    public NewUIDlg[] uiDlgs = [];

    private readonly Dictionary<UIWindowID, NewUIWindow> _dicWindow = [];
    private readonly Dictionary<UITipId, NewUITip> _dicTip = [];
    private readonly Dictionary<UIDlgId, NewUIDlg> _dicDlg = [];

    public static UIMgr Instance
    {
        get => Global<UIMgr>.Value!;
        private set => Global<UIMgr>.Value = value;
    }

    /// <summary>The screen that lies above all others, but for the sign that he waits; null while there is only the window.</summary>
    public AbstractUIWindow? Top =>
        uiTips.LastOrDefault(tip => tip.Node.On && tip.tip != UITipId.Waiting) ?? (AbstractUIWindow?)uiDlgs.LastOrDefault(dlg => dlg.Node.On);

    protected override void OnWake()
    {
        Instance = this;
        LanguageMgr.Instance.ChangeFont();
        foreach (var window in uiWindows)
            _dicWindow.TryAdd(window.window, window);
        foreach (var tip in uiTips)
            _dicTip.TryAdd(tip.tip, tip);
        foreach (var dlg in uiDlgs)
            _dicDlg.TryAdd(dlg.dlg, dlg);
        ChangeWindow(UIWindowID.Main);
        if (AppData.Instance.isFirstEnter)
            return;
        AppData.Instance.isFirstEnter = true;
        AppData.SaveData();
    }

    public void ShowDlg(UIDlgId id, Params? p = null)
    {
        var dlg = _dicDlg[id];
        dlg.Show();
        dlg.SetParam(p);
    }

    public void ShowTip(UITipId id, Params? p = null)
    {
        var tip = _dicTip[id];
        tip.Show();
        tip.SetParam(p);
    }

    /// <summary>Opens a dialog with whatever it takes.</summary>
    public void ShowDlg(UIDlgId id, object argument) => ShowDlg(id, Params.Factory.Of(argument));

    /// <inheritdoc cref="ShowDlg(UIDlgId, object)"/>
    public void ShowTip(UITipId id, object argument) => ShowTip(id, Params.Factory.Of(argument));

    public void HideDlg(UIDlgId id) => _dicDlg[id].Hide();

    public void HideTip(UITipId id) => _dicTip[id].Hide();

    /// <summary>Shows one window and hides the others; all of them for an id without a window.</summary>
    public void ChangeWindow(UIWindowID id)
    {
        foreach (var (key, window) in _dicWindow)
            if (key == id)
                window.Show();
            else
                window.Hide();
    }

    /// <summary>Closes everything above the window at once. A reward that was still to come from one of the dialogs is shown then, and stays.</summary>
    public void HideAllDlgAndTip()
    {
        foreach (var tip in uiTips)
            tip.Node.On = false;
        foreach (var dlg in uiDlgs)
            dlg.Node.On = false;
    }

    /// <summary>Whether the screen is there. One that isn't never calls back, so nothing may wait for it.</summary>
    public bool Has(UIDlgId id) => !_dicDlg[id].isFrame;

    public bool Has(UITipId id) => !_dicTip[id].isFrame;

    public bool IsShowByDlg(UIDlgId id) => _dicDlg[id].Node.On;

    public bool IsShowByTip(UITipId id) => _dicTip[id].Node.On;

    public bool IsHaveDlgOrTip()
    {
        foreach (var dlg in _dicDlg.Values)
            if (dlg.Node.On)
                return true;
        return IsHaveTip();
    }

    public bool IsHaveTip()
    {
        foreach (var tip in _dicTip.Values)
            if (tip.Node.On)
                return true;
        return false;
    }

    public NewUIWindow? GetNewUIWindow(UIWindowID id) => _dicWindow.GetValueOrDefault(id) is { Enabled: true } window ? window : null;

    /// <summary>What the player sees, in one line such as "Main(Shop)-Chest-Award".</summary>
    public string ReturnWindowsShowInfo()
    {
        var window = _dicWindow.Values.FirstOrDefault(w => w.Node.On)?.window;
        var tab = window == UIWindowID.Main && Global<ITabs>.Value is { } tabs ? $"({tabs.Chosen})" : "";
        return $"{window}{tab}-{_dicDlg.Values.FirstOrDefault(d => d.Node.On)?.dlg}-{_dicTip.Values.FirstOrDefault(t => t.Node.On)?.tip}";
    }

    /// <summary>What a text bubble says, and at which widget.</summary>
    public sealed class DescribeClass
    {
        public Node boxTrans = null!;
        public string describe = "";
    }

    /// <summary>The same with a name above it.</summary>
    public sealed class DescribeClassHigh
    {
        public Node boxTrans = null!;
        public string name = "";
        public string describe = "";
    }
}
