/*
 * Draws the free box as ready, waiting or used up for today, by what OfflineDataMgr says. InitInfo
 * sets up the whole state, and runs on enabling, on two refresh events and when the countdown
 * ends; OnFrame moves the hand and the fill in between. A claim's reply goes to
 * LoadingFreeBoxData, whose event leads back to InitInfo with the next wait.
 */
namespace Tovik.Game;

/// <summary>A clock that runs down to the next free box. When it is ready, it shines and rocks.</summary>
public sealed class UIFreeBoxShow : Component
{
    private const int TomorrowText = 9010054;
    private const int WaitText = 3010033;
    private const int NoneLeftText = 9520002;
    private const int FromStage = 1;
    private const float rotateSpeed = 60;

    /// <summary>All of it: there from the first victory on.</summary>
    public Node faceGo = null!;
    public Animator lightAni = null!;
    public Node shineGo = null!;
    public Node redPointGo = null!;
    public Image fillImage = null!;
    public Text cdText = null!;
    public Node handTrans = null!;
    public Image clockImage = null!;

    private static OfflineDataMgr Offline => OfflineDataMgr.Instance;

    public void InitInfo()
    {
        var (isReady, isOver) = (Offline.IsFreeBoxReady, Offline.IsFreeBoxOver);
        faceGo.On = Unlocking.Passed(FromStage) && Loads.Instance.HasCome(Op.GetFreeBoxData);
        shineGo.On = redPointGo.On = isReady;
        clockImage.grey = isOver;
        cdText.Node.On = !isReady;
        // OnFrame no longer turns the hand of a ready box, so it is set straight here.
        if (isReady)
            handTrans.LocalRotation = Turn.Roll(0);
        // InitInfo can run many times in one state; without this check each run would start the
        // animation over.
        if (isReady && !lightAni.IsPlaying)
            lightAni.Play("Btn_FreeBox");
        else if (!isReady && lightAni.IsPlaying)
        {
            lightAni.Rewind();
            lightAni.Stop();
        }
        Fill();
        var countdown = cdText.Get<UICountdown>()!;
        // An earlier countdown must end first, or it would go on writing over the text for
        // tomorrow.
        countdown.Stop();
        if (isOver)
            cdText.Show(TomorrowText);
        else if (!isReady)
            countdown.Until(Offline.freeBoxReadyAt, InitInfo);
    }

    public void Btn_OnGetAwardClick()
    {
        if (Offline.IsFreeBoxReady)
            Claims.Take(this, ServerSystem.GetFreeBoxAward(), "SkillCollect", reply => Offline.LoadingFreeBoxData(reply.continueSeconds, reply.totalSeconds));
        else
            Toast.Refuse(Offline.IsFreeBoxOver ? NoneLeftText : WaitText);
    }

    protected override void OnEnable()
    {
        Offline.OnFreeBoxRefreshAction += InitInfo;
        Markers.Instance.Refreshed += InitInfo;
        InitInfo();
    }

    protected override void OnDisable()
    {
        Offline.OnFreeBoxRefreshAction -= InitInfo;
        Markers.Instance.Refreshed -= InitInfo;
    }

    protected override void OnFrame()
    {
        // Only a running wait moves: a shining box is ready, 0 means no wait was told yet, and
        // below 0 none is left today.
        if (shineGo.On || Offline.curBoxMaxSeconds <= 0)
            return;
        handTrans.LocalRotation *= Turn.Roll(-rotateSpeed * RealTime.Delta);
        // With 300 of 1200 seconds left, the fill is 0.75.
        Fill();
    }

    /// <summary>As much of the wait as is over; nothing once today's boxes are used up.</summary>
    private void Fill() => fillImage.fill = Offline.curBoxMaxSeconds > 0 ? 1 - Offline.GetCurFreeBoxSeconds() / Offline.curBoxMaxSeconds : 0;
}
