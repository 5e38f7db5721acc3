/*
 * Proves that perk values from the config table steer the fight, by playing the same fight with
 * different values and comparing the outcomes. Fight builds a fresh world, swaps in a table with a
 * single perk, walks the hero in circles for 25 seconds and returns damage, kills and experience.
 * The tornado test measures a duration instead. In both, the table is replaced before the hero is
 * dressed.
 */
using System.Numerics;
using Tovik.Tests.Game.Weapons;

namespace Tovik.Tests.Game.Battle;

/// <summary>The number in a perk's text is the one in the fight: with three times as much the same fight goes another way.</summary>
public sealed class PerkValueTests
{
    private const float Seconds = 25;
    private const int LastForm = 6;

    [Theory]
    [InlineData(6056, Enums.WeaponType.Region, 1, 2.5f)]
    [InlineData(6069, Enums.WeaponType.Region, 1, 2.5f)]
    [InlineData(6076, Enums.WeaponType.Sickle, 1)]
    [InlineData(6078, Enums.WeaponType.Sickle, LastForm)]
    [InlineData(6079, Enums.WeaponType.Gun, 1)]
    [InlineData(11001, Enums.WeaponType.BoringCrown, 1)]
    [InlineData(11002, Enums.WeaponType.BoringCrown, LastForm)]
    [InlineData(11006, Enums.WeaponType.Tornado, 1)]
    [InlineData(11007, Enums.WeaponType.Tentacle, 1)]
    [InlineData(11012, Enums.WeaponType.Rocket, LastForm)]
    [InlineData(11013, Enums.WeaponType.FootBall, 1)]
    [InlineData(11014, Enums.WeaponType.FootBall, 1)]
    [InlineData(11015, Enums.WeaponType.BurstSeed, 1)]
    [InlineData(11016, Enums.WeaponType.BurstSeed, LastForm)]
    [InlineData(11018, Enums.WeaponType.BurnBottle, 1)]
    [InlineData(11020, Enums.WeaponType.Region, 1)]
    [InlineData(11023, Enums.WeaponType.Thunder, 1)]
    public void The_fight_follows_the_text(int perk, Enums.WeaponType weapon, int level, float toughness = 0.5f)
    {
        // Read from BuiltIn, as Fight replaces the table of Instance.
        var value = ConfigAssetsMgr.BuiltIn._entryConfig[perk].value;
        // A difference in damage, kills or experience is enough. The proof needs both fights to be
        // alike in all but the value.
        Assert.NotEqual(Fight(perk, weapon, level, toughness, value), Fight(perk, weapon, level, toughness, 3 * value));
    }

    [Fact]
    public void Kills_keep_a_tornado_up_as_long_as_the_text_says()
    {
        // Six more in the value must give six more seconds.
        Assert.Equal(Lasts(3) + 6, Lasts(9), 0.3f);

        static float Lasts(int value)
        {
            using var field = new Proving();
            ConfigAssetsMgr.Instance._entryConfig = new() { lists = [new() { entryId = 11005, value = value }] };
            Outfit.Wear(11005);
            Proving.Pick(Enums.TovikOptionsType.Tornado);
            // Raises the event itself, so the kills need no enemies.
            for (var kill = 0; kill < 100; kill++)
                Player.Instance.OnEnemyDieWithWeaponId.Raise((int)Enums.WeaponType.Tornado, Vector3.Zero);
            // The first second lets the storm appear; otherwise the wait could end at once. Live
            // returns the time that passed, and a storm shrunk to a scale of 0.05 or less counts
            // as gone.
            return field.Live(1) + field.Live(20, () => !Proving.Field("Storm").Exists(storm => storm.Scale.X > 0.05f));
        }
    }

    [Fact]
    public void Whoever_runs_on_catches_his_boomerangs_too()
    {
        const int Catch = 11009, OnlyForMoonBlades = 11010;
        // The second perk serves as the measure, since it must not help plain boomerangs. Catching
        // has to bring more than a fifth on top of that.
        Assert.True(Dealt(Catch) > 1.2f * Dealt(OnlyForMoonBlades));

        static long Dealt(int perk) => Fight(perk, Enums.WeaponType.Boomerang, 1, 20, 1).Damage;
    }

    private static (long Damage, int Kills, int Experience) Fight(int perk, Enums.WeaponType weapon, int level, float toughness, int value)
    {
        using var game = GameWorld.Empty();
        // The first cards would end it.
        ConfigAssetsMgr.Instance._playerConfig = new() { lists = [new() { index = 1, exp = int.MaxValue }] };
        game.World.Load("ShootingRange");
        game.Live(0.1f);
        var range = game.World.Scene.Components().OfType<ShootingRange>().Single();
        game.Live(1);
        (range.weapon, range.level, range.enemies, range.toughness) = (weapon, level, 250, toughness);
        // Boxes would bring things into the fight that have nothing to do with the perk.
        SupplyBoxSpawner.Instance.Enabled = false;
        ConfigAssetsMgr.Instance._entryConfig = new() { lists = [new() { entryId = perk, value = value }] };
        range.Wear(new([perk], []));
        Player.Instance.m_Struct.exp_skin = 0;
        // The stick turns one radian a second, a full circle in about 6.3 seconds. The path
        // depends only on game time, so it is the same for both values.
        game.Live(Seconds, () => game.World.Input.Stick = Vector2.Transform(Vector2.UnitX, Matrix3x2.CreateRotation((float)GameTime.Now)));
        var record = new GameInsideData.PlayerInsideData();
        Player.Instance.RecordInsideData(record);
        return (GameInsideData.Instance.GetDamageStatisticsNum, GameInsideData.Instance.KillEnemyNumber, record.roleExp);
    }
}
