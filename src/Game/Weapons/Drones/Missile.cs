namespace Tovik.Game;

/// <summary>Leaves slowly, turns to its target and speeds up once it faces it. It hurts nobody.</summary>
public sealed class Missile : Component
{
    private const float Leaving = 0.2f;
    private const float Haste = 2;
    private const float Facing = 0.1f;

    public Node m_Target = null!;
    public float m_speed = 3;

    /// <summary>Degrees a second.</summary>
    public float m_RotSpeed = 0.2f;

    private float m_uptimer;

    protected override void OnFrame()
    {
        var delta = GameTime.Delta;
        var to = m_Target.Position - Node.Position;
        if (m_uptimer < Leaving)
            (m_uptimer, m_speed) = (m_uptimer + delta, m_speed - Haste * delta);
        else if (Turn.Angle(Node.Forward, to) / m_RotSpeed > Facing)
            Node.Rotation = Turn.Toward(Node.Rotation, Turn.Look(to), m_RotSpeed * delta);
        else
            (Node.Rotation, m_speed) = (Turn.Look(to), m_speed + Haste * delta);
        Node.Position += Node.Forward * (m_speed * delta);
    }
}
