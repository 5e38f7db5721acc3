/*
 * Lets a simulated average player fight whole battles and counts his wins, to keep the difficulty
 * of the first and tenth stages in bounds.
 */
using Tovik.Benchmarks;

namespace Tovik.Tests.Game.Battle;

/// <summary>The first stage welcomes a new hero, the tenth is for one who has grown.</summary>
[Trait("Category", "Slow")]
public sealed class NewcomerTests
{
    private const int Runs = 6;

    [Fact]
    public void WinsMostRunsOnTheFirstStage() => Assert.True(Wins(1) > Runs / 2);

    [Fact]
    public void HardlyEverWinsOnTheTenth() => Assert.InRange(Wins(10), 0, 1);

    /// <summary>
    /// The seeds 1 to 6 are fixed, so each run can be repeated alone. Winning needs at least 4 of
    /// 6.
    /// </summary>
    private static int Wins(int stage) => Enumerable.Range(1, Runs).AsParallel().Count(seed => IsWon(stage, (ulong)seed));

    private static bool IsWon(int stage, ulong seed)
    {
        using var battle = new BattleWorld(seed: seed);
        BattleWorld.Run.InitData(stage, Enums.StageType.Normal);
        bool? won = null;
        // The result dialog's parameter tells the outcome. Without one the value stays null and
        // the wait goes on.
        UIMgr.Instance.uiDlgs.Single(d => d.dlg == UIDlgId.Result).onParamChange += p => won = p?.GetBool();
        var player = new AveragePlayer(battle.World);
        battle.Until(() => won != null, 900, player.Act);
        return won == true;
    }
}
