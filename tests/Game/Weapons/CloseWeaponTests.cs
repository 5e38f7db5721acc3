/*
 * Checks the patterns of the close weapons: the order of the club's swings, the ways the sickles
 * fly, the arrow after every third flurry and the crossed quick cuts. The tests read either which
 * dummy was hurt first or which way the nodes in the field point. Yaw turns a direction into whole
 * degrees for this, and the times waited are chosen to fall between two steps of a pattern.
 */
namespace Tovik.Tests.Game.Weapons;

/// <summary>Clubs, sickles, spears and quick blades: each has a pattern of its own.</summary>
public sealed class CloseWeaponTests
{
    [Fact]
    public void The_club_swings_into_each_quarter_and_then_its_opposite()
    {
        using var field = new Proving();
        // Listed in the order the swings should take, each quarter followed by the one across.
        Enemy[] quarters = [Proving.Dummy(7, 5), Proving.Dummy(-7, -5), Proving.Dummy(-7, 5), Proving.Dummy(7, -5)];
        Proving.Pick(Enums.TovikOptionsType.Club, 5);
        var order = new List<Enemy>();
        field.Live(0.5f, () =>
        {
            // Adds only those newly hurt, so the list keeps the order of first strikes.
            order.AddRange(quarters.Where(e => Proving.Loss(e) > 0).Except(order));
            return false;
        });
        Assert.Equal(quarters, order);
        Assert.All(quarters, e => Assert.Equal(1, Proving.Hits(e, Enums.WeaponType.Club, 5)));
    }

    [Theory]
    [InlineData(2, 0.05f, new[] { 0, 180, 270 })]
    [InlineData(6, 0.28f, new[] { 0, 45, 90 })]
    public void Sickles_fly_as_a_fan_and_later_in_a_full_turn(int level, float after, int[] ways)
    {
        using var field = new Proving();
        Proving.Pick(Enums.TovikOptionsType.Sickle, level);
        field.Live(after);
        Assert.Equal(ways, Proving.Field(level == 6 ? "SickleShot_Red" : "SickleShot").Select(Yaw));
    }

    [Fact]
    public void Each_third_flurry_of_the_last_form_ends_with_an_arrow()
    {
        using var field = new Proving();
        Proving.Pick(Enums.TovikOptionsType.SpearSwordArrow, 6);
        var info = WeaponSkillManager.Instance.GetCurWeaponInfo(Enums.WeaponType.SpearSwordArrow, 6);
        // One round is the rest plus 0.06 s for each stab. A rest of 2 s and ten stabs would make
        // 2.6 s.
        var round = info.cd + info.num * 0.06f;
        field.Live(round * 2);
        Assert.Empty(Proving.Field("GreatArrow"));
        field.Live(round);
        Assert.Single(Proving.Field("GreatArrow"));
    }

    [Fact]
    public void Quick_blades_cross_on_the_nearest_and_an_odd_one_comes_alone()
    {
        using var field = new Proving();
        var enemy = Proving.Dummy(0, 12);
        Proving.Pick(Enums.TovikOptionsType.KnifeFast, 2);
        field.Live(1.25f);
        Assert.Equal([45, 135], Proving.Field("QuickCut").Select(Yaw));
        // The pair came together. The third cut follows within this tenth of a second and has no
        // partner.
        field.Live(0.1f);
        Assert.Equal([45, 135, 45], Proving.Field("QuickCut").Select(Yaw));
        field.Live(0.4f);
        Assert.Equal(3, Proving.Hits(enemy, Enums.WeaponType.KnifeFast, 2));
    }

    /// <summary>
    /// Brought into 0 to 359, so a turn of -90 reads as 270.
    /// </summary>
    private static int Yaw(Node node) => ((int)MathF.Round(Turn.Angle(System.Numerics.Vector3.UnitZ, node.Forward)) + 360) % 360;
}
