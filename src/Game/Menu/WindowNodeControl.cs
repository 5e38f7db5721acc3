namespace Tovik.Game;

/// <summary>The main scene's controller: the one entry for videos, purchases and the queue of popups.</summary>
public sealed partial class WindowNodeControl : Component
{
    private const float PingSeconds = 60;

    private float pingTime = PingSeconds;

    public static WindowNodeControl? Instance
    {
        get => Global<WindowNodeControl>.Value;
        private set => Global<WindowNodeControl>.Value = value;
    }

    /// <summary>Buys a <see cref="StaminaOffer"/>.</summary>
    public Request PowExChange(int type, Action<StaminaPurchasesReply> cb) => ServerSystem.PowerExchange(type).Ask(cb);

    /// <summary>Reports that a run has begun, for which the server takes its price. When the report is lost, the result pays.</summary>
    public void StartGame(int fightType)
    {
        KeptReport.Forget();
        ServerSystem.Result(new() { fightType = fightType }).Ask().Else(outcome => isStartLost |= outcome.Refusal == null);
    }

    /// <summary>Tells the server of a revive.</summary>
    public void ServerType(int type) => ServerSystem.Revive(type).Send(this, resultCb: (text, flag) => Debugger.Log($"复活：{text} State : {flag}"));

    protected override void OnWake() => Instance = this;

    protected override void OnStart()
    {
        Loads.Instance.FetchAll(LoadTime.Start);
        RefreshState([1, 2, 3, 4, 5, 6, 7]);
        RepairOrder();
        SocketClientControl.Instance.ConnectSocket();
    }

    protected override void OnFrame()
    {
        UpdatePing();
        NoticeMidnight();
        FollowDialog();
    }

    protected override void OnAppPause(bool paused) => OnAppFocus(!paused);

    protected override void OnAppFocus(bool focused)
    {
        AppData.OnQuitSave();
        // The game's clock stands while the window is minimised or the machine sleeps; the server's does not.
        if (focused && PowMgr.Instance.IsCountDown)
            RefreshState([1]);
    }

    /// <summary>Tells the server that the player is there, and so learns when another login has replaced this one, and when a lost line is back.</summary>
    private void UpdatePing()
    {
        if ((pingTime -= RealTime.Delta) > 0)
            return;
        pingTime = PingSeconds;
        ServerSystem.UpdatePing().Send(this, resultCb: (_, flag) =>
        {
            if (flag != Outcome.Failed && MainWindow.IsShown)
                LoadLost();
        });
    }
}
