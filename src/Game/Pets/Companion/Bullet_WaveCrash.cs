namespace Tovik.Game;

/// <summary>Rings of water that grow around the pet, one after another. Each hits whom it reaches.</summary>
public sealed class Bullet_WaveCrash : StrikingBullet
{
    private const float Sinks = 0.05f;
    private const float Grows = 1.95f;

    /// <summary>Seconds from one ring to the next.</summary>
    private const float Apart = 1;

    /// <summary>The rings. Each has its circle.</summary>
    public List<Node> colliders = [];

    public float attackInterval = 0.2f;

    /// <summary>Heard each time the pet strikes the water.</summary>
    public Clip? m_Clip;

    private float cd;
    private float time;

    public void InitData(PetAtkSkillInfo info, int basePower)
    {
        TakePower(info, basePower);
        m_Info.attackInterval = attackInterval;
        (cd, time) = (0, 0);
        Pulse();
    }

    public override void OnRefreshInfo(Enums.AttributeType type) { }

    protected override void OnEnemy(Enemy enemy)
    {
        RefreshPower();
        HitByPet(enemy);
        PlayClip();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (m_AtkInfo is not { } info || !GameManager.Instance.IsPlaying)
            return;
        time += GameTime.Delta;
        Pulse();
        if ((cd += GameTime.Delta) < info.cd || PetBehaviour.Instance is not { } pet)
            return;
        cd = 0;
        pet.SetSkillReleaseFactor(info.moveType, info.rotateType, Node.Position + Node.Forward, info.type);
        SoundSys.Instance?.PlayerSoundEffect(m_Clip);
    }

    private void Pulse()
    {
        for (var i = 0; i < colliders.Count; i++)
        {
            var at = time - i * Apart;
            // The first round of a later ring has not begun.
            colliders[i].On = at >= 0;
            at %= Sinks + Grows;
            colliders[i].Scale = new(MathF.Max(at < Sinks ? 1 - at / Sinks : (at - Sinks) / Grows, 0.01f));
        }
    }
}
