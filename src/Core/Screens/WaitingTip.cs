using System.Numerics;

namespace Tovik.Core;

/// <summary>Takes every press while the game waits for an answer. Only a long wait gets to show its spinner.</summary>
public sealed class WaitingTip : Component
{
    private const float IconDelay = 1;

    public Node iconTrans = null!;

    private NewUITip tips = null!;
    private bool isTimeCD;
    private float timeOut = 2;
    private bool isShowIcon;
    private float showCd;

    protected override void OnWake() => tips = Get<NewUITip>()!;

    protected override void OnEnable()
    {
        iconTrans.On = false;
        tips.onParamChange += SetParams;
    }

    protected override void OnDisable() => tips.onParamChange -= SetParams;

    private void SetParams(Params? p)
    {
        timeOut = p?.GetInt() ?? Rand.Float(3, 5);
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
