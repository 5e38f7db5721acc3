/*
 * Checks the burst seeds and the thunder: how often they come, what they do to whoever is near,
 * and what runes add. Runes are handed to Proving when it is built, before any weapon is picked.
 * Expected losses are worked out from the weapon's current info, so they follow the table and the
 * picked attributes.
 */
using Tovik.Tests.Game.Battle.Foes;

namespace Tovik.Tests.Game.Weapons;

/// <summary>Seeds and lightning.</summary>
public sealed class BlastWeaponTests
{
    private const int HarderSeedRune = 11015;
    private const int MoreSplintersRune = 11016;
    private const int MoreStrikesRune = 11023;
    private const int WiderStrikeRune = 11024;

    [Fact]
    public void Seeds_fall_as_often_as_the_row_and_the_attributes_say()
    {
        using var field = new Proving();
        Proving.Pick(Enums.TovikOptionsType.AddCd);
        Proving.Pick(Enums.TovikOptionsType.BurstSeed);
        // Read after both picks, so that it already holds the shorter or longer rest from the
        // attribute.
        var cd = WeaponSkillManager.Instance.GetCurWeaponInfo(Enums.WeaponType.BurstSeed, 1).cd;
        var falls = new List<float>();
        var time = 0f;
        field.Live(cd * 2.5f, () =>
        {
            // Compares the seeds lying there with the falls noted so far, so it relies on earlier
            // seeds still being in the field.
            if (Proving.Field("BurstSeed").Count > falls.Count)
                falls.Add(time);
            time += Arena.Frame;
            return false;
        });
        Assert.Equal([0, cd, cd * 2], falls, (a, b) => MathF.Abs(a - b) < Arena.Frame * 3);
    }

    [Theory]
    [InlineData(true, 130)]
    [InlineData(false, 100)]
    public void A_red_seed_throws_splinters_harder_ones_when_somebody_stepped_on_it(bool isStepped, int percent)
    {
        using var field = new Proving(HarderSeedRune, MoreSplintersRune);
        var enemy = Proving.Dummy(isStepped ? 1 : 100, 0);
        Proving.Pick(Enums.TovikOptionsType.BurstSeed, 6);
        var info = WeaponSkillManager.Instance.GetCurWeaponInfo(Enums.WeaponType.BurstSeed, 5);
        // A seed that nobody steps on goes off only when its duration is over.
        field.Live(isStepped ? 0.3f : info.duration + 0.1f);
        var splinters = Proving.Field("SeedSplinter");
        Assert.Equal(8, splinters.Count);
        Assert.Equal(isStepped ? (int)MathF.Round(1.3f * info.attactPower) : 0, Proving.Loss(enemy));

        // Placed after the burst, so only a splinter can hurt this one.
        var target = Proving.Dummy(0, 9 * info.size);
        field.Live(1);
        // At a power of 100 a splinter takes 60, or 78 when the seed was stepped on.
        Assert.Equal((int)MathF.Round(0.6f * info.attactPower * percent / 100), Proving.Loss(target));
    }

    [Theory]
    [InlineData(false, 2, 0)]
    [InlineData(true, 3, 3)]
    public void Lightning_strikes_so_often_and_so_wide(bool hasRunes, int strikes, int neighbour)
    {
        using var field = new Proving(hasRunes ? [MoreStrikesRune, WiderStrikeRune] : []);
        // Out of sight, but near the one that is struck.
        var (struck, near) = (Proving.Dummy(0, 20), Proving.Dummy(0, 20));
        near.Node.Position = new(8, 0, 20);
        EnemySpawnerMgr.Instance.m_enemyList.Remove(near.Node);
        Proving.Pick(Enums.TovikOptionsType.Thunder);
        field.Live(1);
        // Without runes there are two strikes and the neighbour is spared. With both runes there
        // are three, and each reaches him 8 away.
        Assert.Equal((strikes, neighbour), (Proving.Hits(struck, Enums.WeaponType.Thunder), Proving.Hits(near, Enums.WeaponType.Thunder)));
    }
}
