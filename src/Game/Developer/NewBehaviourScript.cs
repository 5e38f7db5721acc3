namespace Tovik.Game;

/// <summary>A study for a wheel of twelve: it spins, slows down by friction, and only its last turns aim.</summary>
public sealed class NewBehaviourScript : Component
{
    public Node rotateObj = null!;
    public int turnSpeed = 1000;
    public int doRotateTime = 6;
    public float reduceSpeed = 150;

    /// <summary>The speed at which the last turns begin.</summary>
    public float ddd = 500;

    /// <summary>Degrees, clockwise.</summary>
    private float angle;
    private Tween lastTurns;

    public void btn()
    {
        StopRoutines();
        lastTurns.Stop();
        Run(Spin(GameTime.Now + Rand.Int(1, 5), Rand.Int(1, 13)));
    }

    private IEnumerator<Wait> Spin(double fastUntil, int target)
    {
        Debugger.Log($"目标id..{target}");
        for (float speed = turnSpeed; speed > ddd; speed -= GameTime.Now < fastUntil ? 0 : reduceSpeed * GameTime.Delta)
        {
            TurnTo((angle + speed * GameTime.Delta) % 360);
            yield return Wait.Frame;
        }
        var endAngle = 720 - 30 * target;
        lastTurns = rotateObj.Motion().To(() => angle, TurnTo, endAngle + 360, doRotateTime);
    }

    private void TurnTo(float degrees) => rotateObj.LocalRotation = Turn.Roll(-(angle = degrees));
}
