using Tovik.Tests.Game.Weapons;

namespace Tovik.Tests.Game.Battle;

/// <summary>An empty field, and a hero with 100 attack and 1000 HP.</summary>
public abstract class PerkTest : IDisposable
{
    protected const int Deadly = 100_000;

    private readonly Proving field = new();

    protected static Player Hero => Player.Instance;
    protected static PlayerStruct Stats => Hero.m_Struct;
    protected static float Hp => Stats.curHp;

    public void Dispose()
    {
        field.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static void Wear(params int[] ids)
    {
        Outfit.Wear(ids);
        Even();
    }

    protected static void Pet(int kind, int value, params int[] ids)
    {
        Outfit.Pet(kind, value, ids);
        Even();
    }

    protected static void Hit(int damage, bool isFar = false) => Hero.CutHp(damage, null, isFar);

    protected static void Strike(Enemy enemy, int percent = 100, int weapon = 0) => enemy.EnemyHit(percent, null, 0, weapon);

    /// <summary>What is left of a slow weapon's cool-down, as a share.</summary>
    protected static float CoolDown()
    {
        var levels = WeaponSkillManager.Instance;
        return levels.GetCurWeaponInfo(Enums.WeaponType.AbyssStaff, 1).cd / levels.GetWeaponInfo(Enums.WeaponType.AbyssStaff, 1)!.cd;
    }

    protected float Live(float seconds, Func<bool>? until = null) => field.Live(seconds, until);

    /// <summary>Lives on, and notes each moment at which one of a template came onto the field.</summary>
    protected List<double> Appearances(string template, float seconds)
    {
        var (times, lying) = (new List<double>(), new List<Node>());
        Live(seconds, () =>
        {
            var now = Proving.Field(template);
            times.AddRange(now.Except(lying).Select(_ => GameTime.Now));
            lying = now;
            return false;
        });
        return times;
    }

    private static void Even() => (Stats.attackPower, Stats.totalHp, Stats.curHp) = (100, 1000, 1000);
}
