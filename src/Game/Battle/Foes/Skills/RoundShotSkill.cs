using System.Numerics;

namespace Tovik.Game;

/// <summary>Volleys of shots over a fan, flying from him or lobbed to where they hurt.</summary>
public sealed class RoundShotSkill : BossSkillComponent
{
    public enum RoundShootType
    {
        /// <summary>The shots leave the boss.</summary>
        Barrage,

        /// <summary>They come down some way off.</summary>
        Parabola,
    }

    public enum RoundDirectionType { LookPlayer, Random }

    private const float EdgeMargin = 7;
    private const float LeastLength = 5;

    /// <summary>Seconds between aiming and the first shot.</summary>
    public float round_shootBrfore = 0.5f;

    /// <summary>Volleys, and the seconds after each.</summary>
    public int round_shootTimes = 3;
    public float round_shootInterval = 0.5f;

    /// <summary>Shots of a volley, and the seconds after each.</summary>
    public int round_T_shootNumber = 3;
    public float round_T_shootTimes = 0.1f;

    public RoundDirectionType round_directionType = RoundDirectionType.Random;
    public float round_TotalAngle = 120;

    /// <summary>By how much a shot strays, and how much farther than the last one it goes.</summary>
    public Vector2 round_offsetAngleVec2 = new(-3, 3);
    public Vector2 round_offsetLenthVec2;

    public RoundShootType round_shootType = RoundShootType.Barrage;
    public string round_clipName = "Shoot";
    public float round_ClipSpeed = 1;
    public Template round_bulletPrefab = null!;
    public float round_damageMul = 1;
    public Template? round_shootEffect;

    /// <summary>Seconds after the last volley.</summary>
    public float round_waitingAfter = 0.05f;

    public override Enums.BossSkillType m_SkillType => Enums.BossSkillType.Shoot_AllRound;

    public override void OnStartSkill() => Run(Steps());

    private IEnumerator<Wait> Steps()
    {
        for (var i = 0; i < round_shootTimes; i++)
        {
            if (round_directionType == RoundDirectionType.LookPlayer)
                Face(HeroLevel);
            Play(round_clipName, round_ClipSpeed);
            m_Enemy.CrossAnimationQueue("Idle");
            if (round_shootEffect != null)
                PoolManager.Instance.GetObject(round_shootEffect).Position = Node.Position;
            var aim = (round_directionType == RoundDirectionType.LookPlayer ? HeroPlace : m_Boss.Arena.Any(EdgeMargin)) - Node.Position;
            aim.Y = 0;
            var length = aim.Length();
            var way = length > 0 ? aim / length : Node.Forward;
            length = MathF.Max(length, LeastLength);
            yield return Wait.Seconds(round_shootBrfore);
            for (var k = 0; k < round_T_shootNumber; k++)
            {
                length += Rand.Float(round_offsetLenthVec2.X, round_offsetLenthVec2.Y);
                ShootOne(way, length, k);
                yield return Wait.Seconds(round_T_shootTimes);
            }
            yield return Wait.Seconds(round_shootInterval);
        }
        yield return Wait.Seconds(round_waitingAfter);
        OnEndSkill();
    }

    private void ShootOne(Vector3 aim, float length, int index)
    {
        var way = aim;
        if (round_T_shootNumber > 1)
            way = Vector3.Transform(aim, Turn.About(
                round_TotalAngle / (round_T_shootNumber - 1) * index - round_TotalAngle / 2 + Rand.Float(round_offsetAngleVec2.X, round_offsetAngleVec2.Y)));
        if (round_shootType == RoundShootType.Parabola)
            Shoot(round_bulletPrefab, Node.Position + way * length, Quaternion.Identity, round_damageMul);
        else
            Shoot(round_bulletPrefab, Node.Position, Turn.Look(way), round_damageMul);
    }
}
