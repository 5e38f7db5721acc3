using System.Numerics;

namespace Tovik.Game;

/// <summary>Rushes in, raises himself and slams the ground around him.</summary>
public sealed class SlamSkill : BossSkillComponent
{
    /// <summary>Another boss may stand in his way: after so many seconds he slams where he is.</summary>
    private const float LongestRush = 6;

    public float shortSpeed = 60;

    /// <summary>He stops when the hero is nearer than this.</summary>
    public float blueRadius = 10;

    /// <summary>How far the slam reaches.</summary>
    public float redRadius = 30;

    /// <summary>Seconds from the mark to the slam.</summary>
    public float shortWarningTime = 1;

    public Warning? shortWarningGo;

    /// <summary>Drawn for a reach of 1.</summary>
    public Template? shortAttackEffect;
    public string clipName_07 = "Sprint";
    public float clipSpeed_07 = 1;
    public float damageMul_07 = 1;

    /// <summary>Played from the mark to the slam, and the seconds into it at which he hits the ground.</summary>
    public string slamClip = "Slam";
    public float slamMoment = 0.43f;

    private bool isShortWarning;
    private float curShorWarningTime;

    public override Enums.BossSkillType m_SkillType => Enums.BossSkillType.ShortAttack;

    public override void Clear()
    {
        base.Clear();
        shortWarningGo?.Hide();
    }

    public override void OnStartSkill()
    {
        (isShortWarning, curShorWarningTime) = (false, 0);
        Play(clipName_07, clipSpeed_07);
    }

    protected override void UpdateSkill(float delta)
    {
        if (!isShortWarning)
        {
            m_Boss.GoTo(HeroLevel, shortSpeed * delta);
            if ((curShorWarningTime += delta) < LongestRush && !IsHeroWithin(blueRadius))
                return;
            (isShortWarning, curShorWarningTime) = (true, 0);
            shortWarningGo?.Around(redRadius, shortWarningTime);
            Play(slamClip, slamMoment / shortWarningTime);
            return;
        }
        if ((curShorWarningTime += delta) < shortWarningTime)
            return;
        if (IsHeroWithin(redRadius))
            Player.Instance.CutHp(PowerOf(damageMul_07), m_Enemy, false);
        CameraFollow.Instance?.Shake(1.4f, 0.35f);
        if (shortAttackEffect != null)
        {
            var wave = shortAttackEffect.Make();
            (wave.Position, wave.Scale) = (Node.Position, new(redRadius));
        }
        shortWarningGo?.Hide();
        OnEndSkill();
    }

    private bool IsHeroWithin(float radius) => Vector3.DistanceSquared(Node.Position, HeroPlace) <= radius * radius;
}
