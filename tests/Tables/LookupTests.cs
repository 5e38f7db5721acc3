/*
 * Pins how lookups treat duplicate, missing and out-of-range keys, which differs from table to
 * table. The shared tables are only read; Altar and Tree hold key 2 twice, so that counting rows
 * and counting keys give different numbers.
 */
namespace Tovik.Tests.Tables;

/// <summary>Whatever a table is asked for, the row that answers.</summary>
public class LookupTests
{
    private static readonly AltarConfig Altar =
        Rows.Of<AltarConfig>("1,10,0,40,6,\"2,1\",0,\"1,1\"", "2,20,0,50,6,\"2,1\",0,\"1,1\"", "2,30,0,50,6,\"2,1\",0,\"1,1\"");

    private static readonly TreeConfig Tree = Rows.Of<TreeConfig>("1,10,5,1,1,1,a", "2,20,5,1,1,1,b", "2,30,5,1,1,1,c");
    private static readonly VIPLevelConfig Vip = Rows.Of<VIPLevelConfig>("1,10,,0,", "2,20,,0,");
    private static readonly PlayerConfig Levels = Rows.Of<PlayerConfig>("1,1,100", "2,2,150");

    [Fact]
    public void The_last_row_of_a_key_counts_except_for_heroes()
    {
        // Level 1 occurs twice and the later row wins with 7. Hero skins keep the first row, and
        // the dropped one must not appear under hero 402 either.
        Assert.Equal(7, Rows.Of<LevelConfig>("1,5,", "2,6,", "1,7,").GetInfo(1)!.exp);
        var skins = Rows.Of<HeroSkinConfig>("40101,401,1,30101,10,0,0,1", "40101,402,1,30101,10,0,0,2");
        Assert.Equal(401, skins.GetInfo(40101)!.heroId);
        Assert.Empty(skins.GetHeroSkinIdList(402));
    }

    [Fact]
    public void A_missing_row_is_nothing_or_named()
    {
        // GetInfo answers null where the indexer throws, so callers of GetInfo have to expect
        // null.
        Assert.Null(Levels.GetInfo(3));
        Assert.Equal("PlayerConfig has no row 3", Assert.Throws<KeyNotFoundException>(() => Levels[3]).Message);
    }

    /// <summary>
    /// Below the table the first row answers. Above it key 2 does, whose later row holds 30.
    /// </summary>
    [Theory]
    [InlineData(-5, 10)]
    [InlineData(0, 10)]
    [InlineData(2, 30)]
    [InlineData(9, 30)]
    public void A_key_beyond_the_table_means_the_nearest_row(int key, int value) => Assert.Equal(value, Tree.GetInfo(key)!.exp);

    /// <summary>
    /// Altar has three rows on two keys and counts 3; Tree has the same shape but gives its highest
    /// key, 2. Altar also does not clamp: 9 finds nothing.
    /// </summary>
    [Fact]
    public void Some_tables_count_their_rows_and_some_their_keys()
    {
        Assert.Null(Altar.GetInfo(9));
        Assert.Equal(30, Altar.GetInfo(2)!.power);
        Assert.Equal(2, Tree.GetMaxLevel());
        Assert.Equal(3, Altar.GetInfoListCount());
    }

    [Fact]
    public void A_capped_key_has_no_lower_bound()
    {
        // 8 is lowered to the last level, 2, but 0 is not raised to 1.
        Assert.Equal(20, Vip.GetInfo(8)!.f_exp);
        Assert.Null(Vip.GetInfo(0));
    }

    [Fact]
    public void A_run_goes_on_levelling_beyond_the_table()
    {
        // GetPlayerInfo holds the level at the last row, whereas GetInfo of the same table gives
        // null beyond it.
        Assert.Equal(100, Levels.GetPlayerInfo(1).exp);
        Assert.Equal(150, Levels.GetPlayerInfo(500).exp);
    }

    [Fact]
    public void An_empty_table_answers()
    {
        // Without rows a clamped lookup has no nearest row and gives null, while the searches for
        // a number return a fixed start value.
        Assert.Null(new TreeConfig().GetInfo(1));
        Assert.Null(new StageConfig().GetInfo(3, 1));
        Assert.Equal(1000000, new PetBoxConfig().GetMinBoxId());
        Assert.Equal(401, new PiggyBankConfig().MaxPayId());
        Assert.Equal(1, new AchievementConfig().GetTaskIndexNum());
    }
}
