using System.Numerics;

namespace Tovik.Benchmarks;

/// <summary>
/// Steers away from crowds and shots, towards gems and pickups, as a person does: he looks a few times a second, steers by
/// what he saw a moment ago, aims a little wide and now and then doesn't look at all. He picks cards that go with what he has.
/// </summary>
internal sealed class AveragePlayer(World world)
{
    private const float Glance = 0.25f;

    /// <summary>Seconds between seeing and steering. Shorter than a glance, so only one decision is ever on its way to the thumb.</summary>
    private const float Quickest = 0.2f;
    private const float Slowest = 0.25f;

    private const float WideAim = 10;

    /// <summary>At one glance in so many he is elsewhere with his thoughts.</summary>
    private const int Attention = 30;
    private const float Absence = 0.6f;

    private const float Sight = 28;
    private const float Speed = 30;
    private const float ShotSpeed = 22;
    private const int Directions = 16;
    private const float Margin = 9;

    private static readonly float[] Ahead = [0.25f, 0.6f];

    /// <summary>What he saw at his last look, and how it moves.</summary>
    private readonly List<(Vector3 Place, Vector3 Pace, bool IsStrong)> near = [];
    private readonly List<(Vector3 Place, Vector3 Pace)> shots = [];
    private Vector3? goal;

    private Vector2 way;
    private double looks;
    private double steers = double.PositiveInfinity;

    private static TovikOptionsDlg Cards => UIMgr.Instance.uiDlgs.Single(d => d.dlg == UIDlgId.TovikOptions).Get<TovikOptionsDlg>()!;

    public void Act()
    {
        if (!GameManager.Instance.IsPlaying || GameTime.Scale == 0)
        {
            if (UIMgr.Instance.IsShowByDlg(UIDlgId.TovikOptions) && Cards.whole.touch)
                Pick();
            else
                Interruptions.Next()?.Click();
            return;
        }
        if (GameTime.Now >= steers)
        {
            steers = double.PositiveInfinity;
            world.Input.Stick = Vector2.Transform(way, Matrix3x2.CreateRotation(float.DegreesToRadians(Rand.Float(-WideAim, WideAim))));
            UseRelic();
        }
        if (GameTime.Now < looks)
            return;
        looks = GameTime.Now + Glance + (Rand.Int(0, Attention) == 0 ? Absence : 0);
        steers = GameTime.Now + Rand.Float(Quickest, Slowest);
        Look(Player.Instance.Node.Position);
        way = Enumerable.Range(0, Directions + 1).Select(Direction).MaxBy(Worth);
    }

    private void Look(Vector3 hero)
    {
        near.Clear();
        foreach (var node in EnemySpawnerMgr.Instance.GetRadiusEnemyList(hero, Sight))
        {
            var enemy = node.Get<Enemy>()!;
            near.Add((node.Position, node.Forward * (enemy.m_runSpeed * 0.7f), enemy.m_Type >= Enums.EnemyType.Special));
        }
        shots.Clear();
        foreach (var bullet in EnemyBulletSpawner.Instance.Bullets)
            shots.Add((bullet.Position, bullet.Forward * ShotSpeed));
        goal = Goal(hero);
    }

    /// <summary>When he is pressed or hurt he takes whichever relic is ready.</summary>
    private static void UseRelic()
    {
        var (hero, relics) = (Player.Instance, RelicsSkillSys.Instance);
        if (relics.HasActiveSkills && (hero.GetHpPercent() < 0.5f || EnemySpawnerMgr.Instance.GetRadiusEnemyList(hero.Node.Position, Margin).Count > 3))
            relics.ReleaseSkills(relics.GetSkillDic().Keys.FirstOrDefault(relics.CanRelease));
    }

    private static Vector2 Direction(int i)
    {
        if (i == Directions)
            return Vector2.Zero;
        var (sin, cos) = MathF.SinCos(MathF.Tau * i / Directions);
        return new(sin, cos);
    }

    private float Worth(Vector2 direction)
    {
        var hero = Player.Instance.Node.Position;
        // Nobody plays perfectly.
        var worth = Rand.Float(0, 0.7f) + 0.15f * Vector2.Dot(direction, way);
        foreach (var seconds in Ahead)
        {
            var there = hero + new Vector3(direction.X, 0, direction.Y) * (Speed * seconds);
            foreach (var (place, pace, isStrong) in near)
            {
                var gap = Vector3.Distance(place + pace * seconds, there) - (isStrong ? 6 : 3);
                if (gap < 7)
                    worth -= (isStrong ? 2.5f : 1) * (gap < 0.3f ? 3 : 1.6f / (gap + 0.5f));
            }
            foreach (var (place, pace) in shots)
                if (Vector3.Distance(place + pace * seconds, there) < 4)
                    worth -= 2;
            worth -= Outside(there);
        }
        if (direction != Vector2.Zero && goal is { } prize)
            worth += 0.8f * Vector2.Dot(direction, Vector2.Normalize(new(prize.X - hero.X + 0.01f, prize.Z - hero.Z)));
        return worth;
    }

    /// <summary>Corners and borders are traps.</summary>
    private static float Outside(Vector3 there)
    {
        EnemySpawnerMgr.Instance.BossTimePositionLimit(out var left, out var right, out var up, out var down);
        if (left == right)
            return 0;
        return there.X < left + Margin || there.X > right - Margin || there.Z < down + Margin || there.Z > up - Margin ? 4 : 0;
    }

    /// <summary>The nearest thing worth having.</summary>
    private static Vector3? Goal(Vector3 hero)
    {
        var drops = EnemyDropSpawner.Instance;
        Vector3? nearest = null;
        var least = 40f * 40;
        foreach (var list in (ReadOnlySpan<List<Runtime.Objects.Node>>)[drops.ExpList, drops.propList])
            foreach (var drop in list)
            {
                var distance = Vector3.DistanceSquared(drop.Position, hero);
                if (distance < least)
                    (nearest, least) = (drop.Position, distance);
            }
        return nearest;
    }

    private static void Pick() => Cards.itemList.Where(card => card.Node.On).MaxBy(Worth)!.Btn_OnClick();

    private static float Worth(TovikOptionsItem card)
    {
        var options = TovikOptionsMgr.Instance;
        var level = options.GetSkillNumByType(card.type);
        var weapons = options.GetTovikOptionStrList_Weapon();
        var chance = Rand.Float(0, 20);
        if (card.type < 100)
            return chance + (level == 5 ? 100 : level > 0 ? 50 + level * 6 : weapons.Count < 5 ? 52 : 35);
        if (level == 0 && weapons.Any(w => w.redMust == card.type))
            return chance + 60;
        return chance + (Enums.AttributeType)card.type switch
        {
            Enums.AttributeType.AddPower or Enums.AttributeType.AddCd => 54,
            Enums.AttributeType.AddHp or Enums.AttributeType.AddResistance or Enums.AttributeType.AddDistance => 46,
            _ => 33,
        };
    }
}
