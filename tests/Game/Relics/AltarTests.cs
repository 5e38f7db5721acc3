/*
 * Checks the altar's rules: which level opens a slot, what becomes of further copies of a relic,
 * how relics are worn, what they add and when red points light up. Tests put the altar and the
 * relics into a state through its loading calls, act on it, and read it back together with the
 * wallet. The class is itself a GameWorld, so each test runs in a world of its own.
 */
using Tovik.Tests.Tables;

namespace Tovik.Tests.Game.Relics;

public sealed class AltarTests : GameWorld
{
    private const int Sun = 81101;
    private const int Roar = 81104;
    private const int Arcana = 18;

    private static AltarDataMgr Altar => AltarDataMgr.Instance;
    private static CurrencyMgr Wallet => CurrencyMgr.Instance;

    [Theory]
    [InlineData("1,0 1,1 2,1 2,2", "101@1 201@2 102@3 202@4")]
    [InlineData("1,0 3,0 4,0", "101@1 102@2 104@3")]
    public void A_level_opens_at_most_one_slot_of_a_kind(string counts, string slots)
    {
        // Each pair becomes the last column of one level's row: how many active and passive slots
        // are open from that level on.
        var table = Rows.Of<AltarConfig>([.. counts.Split(' ').Select((count, i) => $"{i + 1},0,0,40,0,\"18,1\",0,\"{count}\"")]);
        Assert.Equal(slots, string.Join(' ', table.Slots.Select(slot => $"{slot.slotId}@{slot.level}")));
        // In the second case level 2 jumps from one active slot to three. It opens 102, and level
        // 3 goes on from the count with 104, so 103 stays shut even at level 1000.
        Assert.False(table.Slot(103).IsOpen(1000));
    }

    [Fact]
    public void The_first_copy_unlocks_and_the_others_become_pieces()
    {
        Altar.AddRelics(Sun, 3, "test");
        Assert.True(Altar.GetRelicsRecord(Sun).isUnlocked);
        Assert.Equal(2 * ConfigAssetsMgr.Instance.GetCommonParam().RelicsTransform, Wallet.GetTokensById(82101));
        Assert.Equal([false, true, true], Altar.GetPropShowList().Select(shown => shown.isExchange));
        // Reading the list empties it, so the three entries are reported once.
        Assert.Empty(Altar.GetPropShowList());
    }

    [Fact]
    public void A_relic_takes_the_place_of_another_but_is_never_worn_twice()
    {
        Altar.LoadingAltarLv(6);
        Altar.LoadingData(new([new(Sun, 1, 101), new(Roar, 1, 0)]));
        Altar.WearUp(Sun, 102);
        // The Sun is already in 101, so wearing it in 102 changes nothing and 102 is still the
        // free slot.
        Assert.Equal(102, Altar.GetNoneWearSlotId(Enums.RelicsType.Active));
        Altar.WearUp(Roar, 101);
        // Roar takes 101 and pushes the Sun out, leaving one active relic worn.
        Assert.Equal([Roar], Altar.GetWearUpRelicsListByType(Enums.RelicsType.Active));
        Assert.Empty(Altar.GetWearUpRelicsListByType(Enums.RelicsType.Passive));
    }

    [Fact]
    public void A_relic_that_is_not_worn_gives_its_numbers_and_no_more()
    {
        Altar.LoadingData(new([new(Sun, 4, 0), new(Roar, 4, 0)]));
        // Asking for a relic that is not owned must not add entries to the list below.
        Altar.GetRelicsRecord(81102);
        Assert.Equal([17101, 17201, 17301, 17101, 17201, 17101], Altar.GetSkillEntryList());
        // 4 % on the altar's 10 and three times 10.
        Assert.Equal((42, 150), (Altar.GetAltarPowerNumber(), Altar.GetAltarHpNumber()));
        // Worn, the Sun adds an entry of its own to those that it gives while lying unused.
        Altar.WearUp(Sun, 101);
        Assert.Contains(RelicEntry.LightStays, Altar.GetSkillEntryList());
        // With this flag the entries of relics that are not worn, or not yet raised far enough,
        // count as well.
        Altar.Param_IsAllRelicsEntry = true;
        Assert.Contains(RelicEntry.LightBurnsMore, Altar.GetSkillEntryList());
        Assert.Contains(RelicEntry.DamageAfterRelease, Altar.GetSkillEntryList());
    }

    [Fact]
    public void Red_points_need_the_stage_the_price_and_a_level_to_go_to()
    {
        PlayerDataMgr.Instance.curChapterId = 24;
        Wallet.AddTokens(Arcana, 6, "TestPanel");
        // 6 Arcana are enough for one level, but stage 24 is too early. The same wallet lights the
        // marker at 25, and raising the altar spends it.
        Assert.False(Altar.CheckAllRelicsRedPoint());
        PlayerDataMgr.Instance.curChapterId = 25;
        Assert.True(Altar.CheckAllRelicsRedPoint());
        Altar.LevelUp_Altar(1);
        Assert.False(Altar.CheckAllRelicsRedPoint());

        Wallet.AddTokens(82104, 19, "TestPanel");
        Assert.False(Altar.CheckRelicsLevelUpRedPoint(Roar));
        // 19 shards are one short of unlocking. Once the relic is unlocked by this direct call
        // they suffice for a level, and the open active slot 101 has something to take.
        Altar.UnlockedRelics(Roar);
        Assert.Equal((true, true, false, false),
            (Altar.CheckRelicsLevelUpRedPoint(Roar), Altar.CheckRelicsWearUpRedPoint(101), Altar.CheckRelicsWearUpRedPoint(102), Altar.CheckRelicsWearUpRedPoint(201)));

        foreach (var item in (int[])[Arcana, 19, 82104])
            Wallet.AddTokens(item, 1000, "TestPanel");
        Altar.LoadingAltarLv(30);
        Altar.LoadingData(new([new(Roar, 5, 101)]));
        // The wallet is full, but altar and relic are at their top level and Roar is worn, so
        // nothing is left to point at.
        Assert.False(Altar.CheckAllRelicsRedPoint());
    }
}
