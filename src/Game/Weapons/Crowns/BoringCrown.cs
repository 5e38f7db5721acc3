/*
 * Moves a crown straight ahead and turns it at the edges of the screen until its duration is over.
 * InitData restarts the clock, and OnFrame does the rest.
 */
namespace Tovik.Game;

/// <summary>A crown that bounces off the edges of the screen.</summary>
public sealed class BoringCrown : StrikingBullet
{
    private float speedUpPercent = 1;
    private float curTime;

    public void InitData(WeaponSkillInfo info, float addSpeedPrecent) => (m_Info, speedUpPercent, curTime) = (info, addSpeedPrecent, 0);

    protected override void OnFrame()
    {
        base.OnFrame();
        // The second test keeps a crown whose time is up from being recycled again.
        if (!GameManager.Instance.IsPlaying || curTime >= m_Info.duration)
            return;
        if ((curTime += GameTime.Delta) >= m_Info.duration)
        {
            Recycle();
            return;
        }
        var direction = Node.Forward;
        // ScreenEdge may change the direction in place, so the step below already follows the new
        // way in the same frame.
        if (ScreenEdge.TurnsBack(Node.Position, ref direction))
            Node.Rotation = Turn.Look(direction);
        Node.Position += direction * (m_Info.speed * GameTime.Delta * speedUpPercent);
    }
}
