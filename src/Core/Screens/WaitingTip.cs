using System.Numerics;

namespace Tovik.Core;

/// <summary>Takes every press while the game waits for an answer. Only a long wait gets to show its spinner, and an outage says so in words.</summary>
public sealed class WaitingTip : UIScreen<int>
{
    private const float IconDelay = 1;
    private const float WordsDelay = 6;

    public Node iconTrans = null!;
    public Node wordsGo = null!;

    private bool isTimeCD;
    private bool isRealTime;
    private float timeOut = 2;
    private bool isLate;
    private float showCd;

    /// <summary>Shows it for so many seconds of real time at most, so that it also lifts in a run that stands still.</summary>
    /// <param name="isLate">He has waited already, and sees the spinner at once.</param>
    public static void ShowFor(int seconds, bool isLate = false)
    {
        UIMgr.Instance?.ShowTip(UITipId.Waiting, seconds);
        if (Global<WaitingTip>.Value is not { } tip)
            return;
        (tip.isRealTime, tip.isLate) = (true, isLate);
        tip.showCd = isLate ? IconDelay : 0;
    }

    public static void Close() => UIMgr.Instance?.HideTip(UITipId.Waiting);

    protected override void OnWake() => Global<WaitingTip>.Value = this;

    protected override void OnEnable() => iconTrans.On = wordsGo.On = false;

    protected override void SetParams(int seconds) => Begin(seconds);

    protected override void SetNoParams() => Begin(Rand.Float(3, 5));

    private void Begin(float seconds)
    {
        timeOut = seconds;
        isTimeCD = true;
        isRealTime = isLate = false;
        iconTrans.On = wordsGo.On = false;
        showCd = 0;
    }

    protected override void OnFrame()
    {
        iconTrans.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -MathF.Tau * RealTime.Delta);
        showCd += RealTime.Delta;
        (iconTrans.On, wordsGo.On) = (showCd > IconDelay, isLate && showCd > WordsDelay);
        if (!isTimeCD || (timeOut -= isRealTime ? RealTime.Delta : GameTime.Delta) > 0)
            return;
        isTimeCD = false;
        Node.On = false;
    }
}
