using Tovik.Benchmarks;
using Tovik.Samples;
using Tovik.Tests.Server;

namespace Tovik.Tests.Game.Results;

/// <summary>The server cuts what a result claims beyond reason, and then complains; these tests demand a log without complaints.</summary>
[Trait("Category", "Slow")]
public sealed class HonestRunTests
{
    /// <summary>The last two have the most enemies to kill; on the fifth the boss splits.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    [InlineData(18)]
    [InlineData(30)]
    public void The_strongest_hero_is_credited_with_all_that_he_has_done(int stage)
    {
        using var server = TestServer.InMemory(tables: ConfigAssetsMgr.BuiltIn);
        using var game = GameWorld.Open(30, turn =>
        {
            Grown.At(30).Equip(turn);
            SampleAccount.ForgetStory(turn);
        }, server: server);
        RunGate.Instance!.EnterAtOnce(new PaidStart(stage, Enums.StageType.Normal).Begin);
        var player = new AveragePlayer(game.World);
        game.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.Result), 900, () =>
        {
            player.Act();
            // At double speed.
            server.Clock.Move(TimeSpan.FromSeconds(GameWorld.Frame / 2));
        });
        game.Live(1);

        var record = SampleAccount.Look(turn => turn.Of<Tovik.Server.Stages>().RecordOf(stage));
        Assert.Equal((GameInsideData.Instance.KillEnemyNumber, (int)MathF.Round(EnemySpawnerMgr.Instance.timer)), (record.maxKills, record.maxSeconds));
        Assert.NotEqual(0, record.maxKills);
    }
}
