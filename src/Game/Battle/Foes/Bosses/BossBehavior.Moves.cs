using System.Numerics;

namespace Tovik.Game;

// How he moves about between skills, and what he leaves on the ground.
public sealed partial class BossBehavior
{
    private const float EdgeMargin = 12;

    /// <summary>So many units of him must be in the picture.</summary>
    private const float InSight = 4;

    /// <summary>Whoever was left behind comes in so far, or he would tremble at the edge.</summary>
    private const float WellInSight = 10;

    /// <summary>So near the hero he is there: at the stage's border the hero himself stands close to the edge.</summary>
    private const float Beside = 12;

    /// <summary>His pace from outside the picture, against that of a running hero.</summary>
    private const float Haste = 1.8f;

    /// <summary>An attack that nobody sees for so many seconds is broken off.</summary>
    private const float Unseen = 0.5f;

    /// <summary>Share of an overlap with another boss that he gives way in a second.</summary>
    private const float GivesWay = 15;

    /// <summary>He leaves poison where he goes.</summary>
    public bool isTrail;

    /// <summary>Seconds that it stays, how wide it is, and its share of his attack.</summary>
    public float trailKeepTime = 4;
    public float trailRadius = 3;
    public float trailDamageRadio = 1;

    /// <summary>What is seen of it.</summary>
    public Template? trailEffect;

    /// <summary>No further aside and away from the hero does he go by himself: so much is in the picture.</summary>
    private static readonly Vector3 AroundHero = new(17, 0, 30);

    private readonly List<TrailPoint> trailPoints = [];
    private float curTrailTime;
    private Vector3 cd_targetPos;
    private float unseenTime;
    private bool isLeftBehind;

    public bool IsOutOfSight => IsOutOf(InSight);

    /// <summary>Looks at a place and goes there, up to a distance; true when he arrives.</summary>
    public bool GoTo(Vector3 place, float step)
    {
        Node.Rotation = Turn.Look(place - Node.Position);
        Node.Position = Turn.Toward(Node.Position, place, step);
        return Vector3.DistanceSquared(Node.Position, place) < step * step;
    }

    /// <summary>Where a straight way ends: at its length, or at a wall before.</summary>
    public Vector3 EndOfWay(Vector3 way, float length)
    {
        var from = Node.Position;
        return World.Current.Touch.Ray(from, way, length, 1u << Layer.Wall, out var wall) ? wall.Point with { Y = from.Y } : from + way * length;
    }

    private bool IsOutOf(float sight) => CameraFollow.Instance != null && World.Current.Drawn.Camera is { Running: true } camera && !camera.Sees(Node.Position, -sight);

    /// <summary>A fight is no search: whoever was left behind comes at once, and attacks only where he is seen. False when he is there.</summary>
    private bool Hasten(float delta)
    {
        if (Vector3.Distance(Node.Position, m_Enemy.m_player.Position) < Beside || !IsOutOf(isLeftBehind ? WellInSight : InSight))
            return isLeftBehind = false;
        // There he goes on to, and not back out of the picture.
        cd_targetPos = m_Enemy.m_player.Position;
        GoTo(cd_targetPos, MathF.Max(2 * m_runSpeed, Haste * PlayerDataMgr.playerBaseSpeed) * delta);
        return isLeftBehind = true;
    }

    /// <summary>A dash leads to the hero anyway; from any other attack out of the picture he only stands there.</summary>
    private void BreakOff(float delta)
    {
        unseenTime = m_BehaviorType == Enums.BossBehaviorType.Skill && m_SkillType != Enums.BossSkillType.Sprint && IsOutOfSight ? unseenTime + delta : 0;
        if (unseenTime < Unseen)
            return;
        foreach (var skill in skills)
            skill.Clear();
        EndSkill();
    }

    private void Wander(float delta)
    {
        var step = m_runSpeed * delta;
        if (m_CdType == BossCDType.Follow)
            GoTo(m_Enemy.m_player.Position, step);
        else if (m_CdType == BossCDType.Scurry && GoTo(cd_targetPos, step))
            PickPlace();
    }

    /// <summary>No crowd moves him, but he does not stand in another boss.</summary>
    private void KeepApart(float delta)
    {
        foreach (var node in EnemySpawnerMgr.Instance.m_enemyList)
        {
            if (node == Node || node.Get<Enemy>() is not { IsLivingBoss: true } other)
                continue;
            var away = (Node.Position - node.Position) with { Y = 0 };
            var overlap = m_Enemy.Girth + other.Girth - away.Length();
            if (overlap > 0)
                Node.Position = Arena.Keep(Node.Position + (away == Vector3.Zero ? Node.Right : Vector3.Normalize(away)) * (overlap * MathF.Min(1, GivesWay * delta)), 0);
        }
    }

    private void PickPlace()
    {
        var toHero = (m_Enemy.m_player.Position - Node.Position) with { Y = 0 };
        var way = Vector3.Transform(toHero == Vector3.Zero ? Node.Forward : Vector3.Normalize(toHero), Turn.About(Rand.Int(-90, 90)));
        var (hero, end) = (m_Enemy.m_player.Position, EndOfWay(way, Rand.Int(100, 150)));
        cd_targetPos = Arena.Keep(hero + Vector3.Clamp(end - hero, -AroundHero, AroundHero), EdgeMargin);
    }

    private void LeaveTrail(float delta)
    {
        if ((curTrailTime += delta) >= 2 * trailRadius / m_runSpeed)
        {
            curTrailTime = 0;
            trailPoints.Add(new(Node.Position, trailKeepTime));
            if (trailEffect != null)
                PoolManager.Instance.GetObject(trailEffect).Position = Node.Position;
        }
        for (var i = trailPoints.Count - 1; i >= 0; i--)
        {
            trailPoints[i] = trailPoints[i] with { time = trailPoints[i].time - delta };
            if (trailPoints[i].time <= 0)
                trailPoints.RemoveAt(i);
        }
        foreach (var point in trailPoints)
            if (Vector3.DistanceSquared(point.pos, m_Enemy.m_player.Position) <= trailRadius * trailRadius)
            {
                Player.Instance.PoisonHurt((int)MathF.Round(trailDamageRadio * m_Enemy.attackPower), m_Enemy, false);
                return;
            }
    }

    /// <summary>A spot of the trail, and the seconds it still has.</summary>
    private readonly record struct TrailPoint(Vector3 pos, float time);
}
