using System.Numerics;

namespace Tovik.Game;

/// <summary>A storm that runs after its point around the hero and grinds down whom it catches.</summary>
public sealed class Tornado : AreaBullet
{
    /// <summary>Seconds by which it lags behind its point.</summary>
    public float smoothness = 0.35f;

    private float lag;
    private Vector3 velocity;
    private Vector3 goal;

    public RotatePosition targetTrans { get; private set; } = null!;

    /// <summary>Those on one path run one after another.</summary>
    public void InitData(WeaponSkillInfo info, RotatePosition trans, int indexId)
    {
        (m_Info, targetTrans, velocity) = (info, trans, Vector3.Zero);
        lag = smoothness * Math.Max(1, indexId);
        Node.Position = goal = trans.Position;
    }

    public void RefreshInfo(WeaponSkillInfo info)
    {
        m_Info = info;
        targetTrans.Refresh(info);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!GameManager.Instance.IsPlaying)
            return;
        targetTrans.Advance(GameTime.Delta);
        Node.Position = Smooth.After(Node.Position, targetTrans.Position, ref goal, ref velocity, lag, GameTime.Delta);
    }
}
