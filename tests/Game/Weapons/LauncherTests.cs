/*
 * Tries out every launcher in the library on the shooting range, at its first level and in its
 * last form. The list of cases is built from the library itself, so a new launcher is tested
 * without a change here. Each case arms the range, waits until the run has booked damage for that
 * weapon and plays on to catch errors. A second test follows the rocket's rune to the splinters.
 */
using Tovik.Tests.Game.Battle;

namespace Tovik.Tests.Game.Weapons;

/// <summary>Every weapon that there is, on the range.</summary>
public sealed class LauncherTests
{
    private const int First = 1;
    private const int Last = 6;

    public static TheoryData<Enums.WeaponType, int> Weapons
    {
        get
        {
            // The cases are gathered before a test has built its world, so the library has to be
            // opened here.
            Library.Open(typeof(WeaponSys).Assembly);
            var data = new TheoryData<Enums.WeaponType, int>();
            foreach (var launcher in Library.Group("launchers").Select(t => t.Model.Find<AbstractLauncher>()!))
            {
                data.Add(launcher.type, First);
                // Its last form needs a spell that somebody taught the hero.
                if (launcher.type != Enums.WeaponType.MagicalSpell)
                    data.Add(launcher.type, Last);
            }
            return data;
        }
    }

    [Theory]
    [MemberData(nameof(Weapons))]
    public void Hurts_enemies_at_its_first_level_and_in_its_last_form(Enums.WeaponType weapon, int level)
    {
        using var battle = new BattleWorld(scene: "ShootingRange");
        var range = battle.World.Scene.Components().OfType<ShootingRange>().Single();
        battle.Play(1);
        range.Arm(weapon, level);
        // Damage is booked under the weapon's number, so harm from another source does not count.
        battle.Until(() => BattleWorld.Run.GetDamageDic.GetValueOrDefault((int)weapon) > 0, 20);
        // Long enough for a second volley, and for everything to come back.
        battle.Play(5);
        Assert.Empty(battle.Errors);
    }

    [Fact]
    public void With_its_rune_a_last_rocket_splits_into_four_plain_ones()
    {
        using var battle = new BattleWorld(scene: "ShootingRange");
        // The rune must be owned before the run is set up again by InitData.
        Outfit.OwnRunes(11012);
        BattleWorld.Run.InitData(1, Enums.StageType.Normal);
        battle.Play(1);
        battle.World.Scene.Components().OfType<ShootingRange>().Single().Arm(Enums.WeaponType.Rocket, Last);
        List<Node> splinters = [];
        // Stops as soon as plain rockets are in the scene, while their number and directions can
        // still be read.
        battle.Until(() => (splinters = [.. battle.World.Scene.Roots.Where(r => r.Name == "RocketShot" && r.Active)]).Count > 0);
        Assert.Equal(4, splinters.Count);
        // Four ways spread evenly cancel out: ahead, right, back and left add up to zero.
        Assert.Equal(0, splinters.Sum(s => s.Forward.X + s.Forward.Z), 3);
    }
}
