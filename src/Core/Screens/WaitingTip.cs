using System.Numerics;

namespace Tovik.Core;

/// <summary>Takes every press while the game waits for an answer. Only a long wait gets to show its spinner.</summary>
public sealed class WaitingTip : UIScreen<int>
{
    private const float IconDelay = 1;

    public Node iconTrans = null!;

    private bool isTimeCD;
    private bool isRealTime;
    private float timeOut = 2;
    private bool isShowIcon;
    private float showCd;

    /// <summary>Shows it for so many seconds of real time at most, so that it also lifts in a run that stands still.</summary>
    /// <param name="isLate">He has waited already, and sees the spinner at once.</param>
    public static void ShowFor(int seconds, bool isLate = false)
    {
        UIMgr.Instance?.ShowTip(UITipId.Waiting, seconds);
        if (Global<WaitingTip>.Value is not { } tip)
            return;
        tip.isRealTime = true;
        tip.showCd = isLate ? IconDelay : 0;
    }

    public static void Close() => UIMgr.Instance?.HideTip(UITipId.Waiting);

    protected override void OnWake() => Global<WaitingTip>.Value = this;

    protected override void OnEnable() => iconTrans.On = false;

    protected override void SetParams(int seconds) => Begin(seconds);

    protected override void SetNoParams() => Begin(Rand.Float(3, 5));

    private void Begin(float seconds)
    {
        timeOut = seconds;
        isTimeCD = true;
        isRealTime = false;
        iconTrans.On = false;
        showCd = 0;
        isShowIcon = true;
    }

    protected override void OnFrame()
    {
        iconTrans.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -MathF.Tau * RealTime.Delta);
        if (isShowIcon && (showCd += RealTime.Delta) > IconDelay)
        {
            isShowIcon = false;
            iconTrans.On = true;
        }
        if (!isTimeCD || (timeOut -= isRealTime ? RealTime.Delta : GameTime.Delta) > 0)
            return;
        isTimeCD = false;
        Node.On = false;
    }
}
