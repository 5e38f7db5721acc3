using System.Numerics;

namespace Tovik.Core;

/// <summary>Takes every press while the game waits for an answer. Only a long wait gets to show its spinner.</summary>
public sealed class WaitingTip : UIScreen<int>
{
    private const float IconDelay = 1;

    public Node iconTrans = null!;

    private bool isTimeCD;
    private float timeOut = 2;
    private bool isShowIcon;
    private float showCd;

    protected override void OnEnable() => iconTrans.On = false;

    protected override void SetParams(int seconds) => Begin(seconds);

    protected override void SetNoParams() => Begin(Rand.Float(3, 5));

    private void Begin(float seconds)
    {
        timeOut = seconds;
        isTimeCD = true;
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
        if (!isTimeCD || (timeOut -= GameTime.Delta) > 0)
            return;
        isTimeCD = false;
        Node.On = false;
    }
}
