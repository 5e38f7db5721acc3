namespace Tovik.Game;

/// <summary>Lays a strip towards the hero and fires a beam along it, wherever he has gone by then.</summary>
public sealed class LightWaveSkill : BossSkillComponent
{
    /// <summary>Out of the picture, wherever he stands.</summary>
    private const float MarkLength = 60;

    public Template lightWavePrefab = null!;
    public Warning? lightWarningGo;

    /// <summary>Seconds from the mark to the beam.</summary>
    public float lightWarningTime = 0.5f;

    public string clipName_08 = "Beam";
    public float clipSpeed_08 = 1;
    public float damageMul_09 = 1;

    private float curWarningLightTime;
    private bool isLightWave;

    public override Enums.BossSkillType m_SkillType => Enums.BossSkillType.LightWave;

    public override void Clear()
    {
        base.Clear();
        lightWarningGo?.Hide();
    }

    public override void OnStartSkill()
    {
        (isLightWave, curWarningLightTime) = (true, 0);
        Face(HeroLevel);
        lightWarningGo?.Ahead(MarkLength, lightWarningTime);
        Play(clipName_08, clipSpeed_08);
    }

    protected override void UpdateSkill(float delta)
    {
        if (!isLightWave || (curWarningLightTime += delta) < lightWarningTime)
            return;
        isLightWave = false;
        lightWarningGo?.Hide();
        Shoot(lightWavePrefab, Node.Position, Node.Rotation, damageMul_09).Scale = new(1, 1, MarkLength);
        OnEndSkill();
    }
}
