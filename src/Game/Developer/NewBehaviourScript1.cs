namespace Tovik.Game;

/// <summary>A study for a wheel of twelve: one motion from rest to rest.</summary>
public sealed class NewBehaviourScript1 : Component
{
    public Node rotateObj = null!;
    public int rotateTime = 6;

    /// <summary>Degrees, clockwise.</summary>
    private float angle;
    private Tween spin;

    public void DDD()
    {
        var index = Rand.Int(0, 12);
        Debugger.Log($"1随机获取的id:{index}");
        spin.Stop();
        angle %= 360;
        spin = rotateObj.Motion()
            .To(() => angle, degrees => rotateObj.LocalRotation = Turn.Roll(-(angle = degrees)), 30 * (12 - index) + 360 * Rand.Int(10, 20), rotateTime)
            .Ease(Ease.InOutCircular).Then(() => Debugger.Log("结束..."));
    }
}
