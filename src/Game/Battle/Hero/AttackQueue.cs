namespace Tovik.Game;

/// <summary>Whom weapons of one reach can aim at: the enemies and crates around the hero when last asked.</summary>
public sealed class AttackQueue
{
    public float m_attackRadius;
    public List<Node> list = [];
}
