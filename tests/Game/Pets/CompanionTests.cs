/*
 * Checks the pet and its attacks one by one on a proving field, without a run around them. Come
 * puts a pet of a given kind at level 1 beside the hero, while Cast takes a single attack from the
 * pool so that a test can set its values itself. The tests place dummies at chosen distances, let
 * the field live, and read from Proving.Loss what each has lost.
 */
using System.Numerics;
using Tovik.Tests.Game.Weapons;

namespace Tovik.Tests.Game.Pets;

/// <summary>The pet at the hero's side, on an empty field.</summary>
public sealed class CompanionTests : IDisposable
{
    private readonly Proving field = new();
    private readonly PetBehaviour pet = Library.Template("PetFollower").Make().Get<PetBehaviour>()!;

    private static Node Hero => Proving.Hero.Node;

    /// <summary>Units from the place where it would like to stand.</summary>
    private float Behind => Proving.Far(pet.Node, Hero) - pet.distance;

    public void Dispose() => field.Dispose();

    /// <summary>
    /// Moving the hero by the pet's own distance plus 5.5 makes Behind 5.5, which is not yet enough
    /// to set out; 7 is. It then walks until Behind is at most about 1, so small steps of the hero
    /// do not make it start and stop.
    /// </summary>
    [Fact]
    public void It_sets_out_when_it_is_left_behind_stops_at_his_side_and_looks_where_it_goes()
    {
        Come(20102);
        field.Live(1);
        Assert.InRange(Behind, -1, 1.1f);

        var stands = pet.Node.Position;
        Hero.Position = stands with { X = stands.X - pet.distance - 5.5f };
        field.Live(1);
        Assert.Equal(stands, pet.Node.Position);

        Hero.Position = stands with { X = stands.X - pet.distance - 7 };
        field.Live(0.2f);
        Assert.True(pet.Node.Position.X < stands.X - 0.5f);
        Assert.True(pet.Node.Forward.X < -0.9f);
        field.Live(3);
        Assert.InRange(Behind, 0, 1.1f);
    }

    /// <summary>
    /// Level 3 gives the pet 100 + 2 * 10 = 120 power. At role level 5 the attack has grown to 150
    /// + 4 * 10 = 190 percent, and 120 * 190 / 100 = 228. The hero's level must be set before
    /// InitData, which strikes at once: no time passes before the loss is read.
    /// </summary>
    [Fact]
    public void A_hit_deals_its_power_times_what_the_attack_has_grown_to()
    {
        var power = new PetInfo { baseValue = 100, upValue = 10 }.Power(3);
        Proving.Hero.ParseInsideData(new() { roleLevel = 5, curHp = 1 });
        var enemy = Proving.Dummy(0, 10);
        Cast<Bullet_ThunderFire>("PetThunder", Vector3.Zero).InitData(new() { attactPower = 150, upValue = 10, size = 1.5f }, power);
        Assert.Equal(228, Proving.Loss(enemy));
    }

    /// <summary>
    /// With penetrate 2 it passes two targets and ends in the third: the dummy at 8, the crate at
    /// 16 and the dummy at 24. The last at 32 is spared although 70 units a second for one second
    /// would reach him.
    /// </summary>
    [Fact]
    public void An_icicle_goes_through_as_many_as_it_can_and_crates_count()
    {
        Enemy[] row = [Proving.Dummy(0, 8), Proving.Dummy(0, 24), Proving.Dummy(0, 32)];
        var crate = new Node("Crate") { Layer = Layer.Box, Position = new(0, 0, 16) };
        crate.Add(new Circle { radius = 1.5f });
        var box = crate.Add<SupplyBox>();
        World.Current.Scene.Add(crate);
        box.InitData(default, 408);

        Cast<Bullet_Icicle>("PetIcicle", new(0, 2, 0)).InitData(new() { attactPower = 100, size = 1, speed = 70, duration = 1, penetrate = 2 }, 100);
        field.Live(1);
        Assert.Equal([100, 100, 0], row.Select(Proving.Loss));
        Assert.True(box.IsHide);
    }

    /// <summary>
    /// The dummy at (9, 9) is about 12.7 units away, nearer than the one at 14 who is hit, so it is
    /// the angle that spares him. The one at 18 is spared by distance.
    /// </summary>
    [Fact]
    public void Thunder_strikes_once_whoever_stands_in_its_fan()
    {
        var (near, far, aside) = (Proving.Dummy(0, 14, "Zombie"), Proving.Dummy(0, 18, "Zombie"), Proving.Dummy(9, 9, "Zombie"));
        Cast<Bullet_ThunderFire>("PetThunder", new(0, 2, 0)).InitData(new() { attactPower = 100, size = 1.5f }, 100);
        field.Live(0.5f);
        Assert.Equal([100, 0, 0], new[] { near, far, aside }.Select(Proving.Loss));
    }

    [Fact]
    public void Rested_it_strikes_the_first_who_comes_and_the_fire_falls_where_he_stood()
    {
        Come(20102);
        field.Live(7);
        Assert.Empty(Proving.Field("PetFire"));

        var (first, other) = (Proving.Dummy(0, 15), Proving.Dummy(0, 60));
        field.Live(0.3f);
        Assert.Empty(Proving.Field("PetFire"));
        // He dies after the throw and before the fire, so the fire must use the place remembered
        // from the throw.
        first.Die();
        field.Live(0.4f);
        var fire = Assert.Single(Proving.Field("PetFire"));
        Assert.Equal(new(0, 0, 15), fire.Position);

        // The bottle harms nobody; the fire does, each second.
        other.Node.Position = fire.Position;
        field.Live(0.6f);
        Assert.Equal(0, Proving.Loss(other));
        field.Live(2);
        var row = ConfigAssetsMgr.Instance._PetAtkSkillConfig.GetInfo(pet.Info!.audioSkillId)!;
        // Fire burns once a second, so 2.6 s on it give two or three hits. The attack value of the
        // row is a percentage of the pet's power.
        Assert.InRange(Proving.Loss(other), 2 * pet.Power * row.attactPower / 100, 3 * pet.Power * row.attactPower / 100);
    }

    [Fact]
    public void Its_ray_holds_one_enemy_until_he_runs_away_and_then_rests()
    {
        Come(20902);
        var enemy = Proving.Dummy(0, 12);
        var row = ConfigAssetsMgr.Instance._PetAtkSkillConfig.GetInfo(pet.Info!.audioSkillId)!;
        field.Live(row.cd + 2.3f);
        var lost = Proving.Loss(enemy);
        Assert.InRange(lost / (pet.Power * row.attactPower / 100), 18, 22);

        // He is out of reach for just 0.2 s. The ray must let go and rest for its full cd, so his
        // return brings no loss until that has passed: none at cd - 0.3 s, some by cd + 1.2 s.
        enemy.Node.Position = new(0, 0, 45);
        field.Live(0.2f);
        enemy.Node.Position = new(0, 0, 12);
        field.Live(row.cd - 0.5f);
        Assert.Equal(lost, Proving.Loss(enemy));
        field.Live(1.5f);
        Assert.True(Proving.Loss(enemy) > lost);
    }

    [Fact]
    public void Rings_of_water_hurt_whoever_is_near_wherever_it_goes()
    {
        Come(20702);
        var (near, far) = (Proving.Dummy(pet.Node.Position.X, pet.Node.Position.Z + 5), Proving.Dummy(0, 60));
        field.Live(4);
        var row = ConfigAssetsMgr.Instance._PetAtkSkillConfig.GetInfo(pet.Info!.audioSkillId)!;
        // Four rings reach him, and each may catch up with him once more after it has pushed him away.
        Assert.InRange(Proving.Loss(near) / (pet.Power * row.attactPower / 100), 4, 8);
        Assert.Equal(0, Proving.Loss(far));
    }

    [Fact]
    public void Its_light_lasts_two_seconds_after_the_last_time()
    {
        Come(20102);
        var light = Library.Template("PetSkillLight");
        pet.CreateEffect(light);
        field.Live(1.5f);
        // The second call renews the light: it still shines 1.5 + 1.8 = 3.3 s after the first, and
        // is out 2.2 s after the second.
        pet.CreateEffect(light);
        field.Live(1.8f);
        Assert.True(pet.Node.Children.Single(child => child.Name == "PetSkillLight").On);
        field.Live(0.4f);
        Assert.False(pet.Node.Children.Single(child => child.Name == "PetSkillLight").On);
    }

    [Fact]
    public void Nobody_comes_along_when_no_pet_fights()
    {
        Come(20102);
        // The pet is already there when the data names no fighter, so its figure must go and its
        // attacks must stop.
        pet.InitPetData(Hero);
        var enemy = Proving.Dummy(0, 10);
        field.Live(8);
        Assert.Empty(pet.Node.FindAll<PetSkinMode>());
        Assert.Equal(0, Proving.Loss(enemy));
    }

    private static T Cast<T>(string spell, Vector3 from) where T : AbstractBullet
    {
        // A pooled node may still carry the place, turn and size of its last use, so all three are
        // set here. The attack has no values until the caller runs InitData.
        var node = PoolManager.Instance.GetObject(Library.Template(spell));
        (node.Position, node.Rotation, node.Scale) = (from, Quaternion.Identity, Vector3.One);
        return node.Get<T>()!;
    }

    private void Come(int petId)
    {
        // The power of level 1 is the base value, without growth.
        var row = ConfigAssetsMgr.Instance._petConfig[petId];
        pet.Come(Hero, row, row.Power(1));
    }
}
