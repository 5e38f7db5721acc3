/*
 * Plays whole battles with an automatic player against an in-memory server and checks that the
 * server books what the game has counted. One test takes an enriched hero to the result page and
 * compares kills, time and gold; the other ends a daily battle early and compares weapons. Both
 * move the server's clock by hand in every step, since it decides how long a run seems to have
 * lasted.
 */
using Tovik.Benchmarks;
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Levels;
using Tovik.Tests.Server;
using Turn = Tovik.Server.Turn;

namespace Tovik.Tests.Game.Results;

/// <summary>The server cuts what a result claims beyond reason, and then complains; these tests demand a log without complaints.</summary>
[Trait("Category", "Slow")]
public sealed class HonestRunTests
{
    private const int CoinFinder = 30;

    /// <summary>The last two have the most enemies to kill; on the fifth the boss splits.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    [InlineData(18)]
    [InlineData(30)]
    public void The_strongest_and_richest_hero_is_credited_with_all_that_he_has_done(int stage)
    {
        using var server = TestServer.InMemory(tables: ConfigAssetsMgr.BuiltIn);
        using var game = GameWorld.Open(30, turn =>
        {
            Grown.At(30).Equip(turn);
            Enrich(turn);
            SampleAccount.ForgetStory(turn);
        }, server: server);
        // The run starts through the gate and PaidStart, so the server knows of it before any
        // result is sent.
        RunGate.Instance!.EnterAtOnce(new PaidStart(stage, Enums.StageType.Normal).Begin);
        var player = new AveragePlayer(game.World);
        game.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.Result), 900, () =>
        {
            player.Act();
            // A victory pays most.
            Player.Instance.m_Struct.curHp = Player.Instance.m_Struct.GetTotalHp();
            // At double speed.
            server.Clock.Move(TimeSpan.FromSeconds(GameWorld.Frame / 2));
        });
        game.Live(1);

        var record = SampleAccount.Look(turn => turn.Of<Tovik.Server.Stages>().RecordOf(stage));
        // The full time of the battle must be credited although the server's clock moved only half
        // a frame in each step.
        Assert.Equal((GameInsideData.Instance.KillEnemyNumber, (int)MathF.Round(EnemySpawnerMgr.Instance.timer)), (record.maxKills, record.maxSeconds));
        // Without this, a run in which nothing was killed or recorded would pass the comparison
        // above as 0 against 0.
        Assert.NotEqual(0, record.maxKills);
        Assert.Equal(CurrencyMgr.Instance.GetCurrencyByType(Enums.CurrencyType.Gold), SampleAccount.Look(turn => turn.Ledger.Held(Ledger.Gold)));
    }

    /// <summary>On the day with two skills a level-up, for a hero who rises as fast as anybody can.</summary>
    [Fact]
    public void A_daily_battle_that_ends_early_brings_all_its_weapons_into_the_album()
    {
        using var server = TestServer.InMemory(tables: ConfigAssetsMgr.BuiltIn);
        // Moves the server day by day until its daily challenge has the wanted entry. The game is
        // opened only afterwards, so that it starts on that day.
        while (server.Look("somebody", turn => turn.Of<DailyChallenge>().Tell(turn).buffer) != EntryInfo.TwoPicks)
            server.Clock.Move(TimeSpan.FromDays(1));
        using var game = GameWorld.Menu(16, server: server);
        game.OpenMode("dailyCard");
        game.Until(() => !UIMgr.Instance.IsHaveDlgOrTip(), each: () => game.Tap(System.Numerics.Vector2.Zero));
        game.Through("startDaily");
        var (player, level) = (new AveragePlayer(game.World), 1);
        game.Until(() => EnemySpawnerMgr.Instance.timer > 50, 300, () =>
        {
            player.Act();
            Player.Instance.StartInvincible(1);
            server.Clock.Move(TimeSpan.FromSeconds(GameWorld.Frame));
            // A level is granted whenever the timer reaches twice the counter: at 2 seconds, at 4,
            // at 6, and so about 25 times by second 50. At most one is granted in a step.
            if (EnemySpawnerMgr.Instance.timer < 2 * level)
                return;
            level++;
            Player.Instance.AddExperienceValue(Player.Instance.nextLevelUpExperienceValue);
        });
        // Weapons are read before the run is ended, and only those the config counts as
        // collectable. They are sorted because the album's keys are sorted too.
        var weapons = TovikOptionsMgr.Instance.GetTovikOptionStrList_Weapon().Select(weapon => weapon.type).Where(ConfigAssetsMgr.Instance._weaponSkillConfig.IsCollected).Order().ToList();
        EnemySpawnerMgr.Instance.ResultClick(false);
        game.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.Result));
        game.Live(1);

        Assert.Equal(weapons, SampleAccount.Look(turn => turn.Of<Tovik.Server.Collection>().weapons.Keys.Order().ToList()));
    }

    /// <summary>With all that brings gold in a battle and after it.</summary>
    private static void Enrich(Turn turn)
    {
        turn.Of<Tovik.Server.Vip>().points = turn.Tables.vipLevelConfig.Rows.Max(level => level.f_exp);
        foreach (var card in (int[])[MonthInfo.Month, MonthInfo.Royal])
            turn.Of<Cards>().GiveOut(turn, turn.Tables._payConfig[card], []);
        turn.Of<Tovik.Server.Heroes>().owned[HeroConfig.FirstHero].grade = 5;
        var relics = turn.Of<Tovik.Server.Relics>().owned;
        // Passive relics are taken off first, so that the die does not share the first passive
        // slot with another.
        foreach (var worn in relics.Values.Where(relic => relic.slot >= AltarSlotData.FirstPassive))
            worn.slot = 0;
        relics[RelicId.LuckyDie] = new() { level = 5, slot = AltarSlotData.FirstPassive };
        // Single demands that exactly one pet fights; the sample account must keep to that.
        turn.Of<Tovik.Server.Pets>().owned.Single(pet => pet.fights).skills = [CoinFinder];
    }
}
