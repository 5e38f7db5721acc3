namespace Tovik.Game;

/// <summary>Makes an enemy charge straight on, whatever is done to it.</summary>
public sealed class EnemyPunch : Component
{
    private Enemy m_Enemy = null!;

    protected override void OnWake() => m_Enemy = Get<Enemy>()!;

    protected override void OnFrame()
    {
        if (GameManager.Instance.IsPlaying && m_Enemy.m_State != Enemy.EnemyState.Die)
            Node.Position += Node.Forward * (m_Enemy.m_runSpeed * GameTime.Delta);
    }
}
