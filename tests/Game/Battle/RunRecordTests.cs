/*
 * Works on the record of a run directly, with hardly any battle around it: chests and items won,
 * events waiting for their turn, and the reset between runs. The battle is there because it sets
 * up the shared instances that these calls use.
 */
namespace Tovik.Tests.Game.Battle;

public sealed class RunRecordTests : IDisposable
{
    private readonly BattleWorld battle = new();

    private static GameInsideData Run => BattleWorld.Run;

    public void Dispose() => battle.Dispose();

    [Fact]
    public void ChestsAreWonInTheirOrder()
    {
        // With no chest announced yet, a win counts for nothing and the next id is 0.
        Run.AddBoxStageChest();
        Assert.Equal((0, 0), (Run.CurBoxStageChestNum, Run.GetNextBoxId()));
        Run.AddPropItem(new() { itemId = 2, number = 5 });
        foreach (var id in (int[])[501, 502])
            Run.AddBoxList(id);

        var won = new List<int>();
        for (var group = 0; group < 2; group++)
        {
            Run.AddBoxStageChest();
            won.Add(Run.GetNextBoxId());
        }

        Assert.Equal([501, 502], won);
        Run.AddPropItem(new() { itemId = 2, number = 3 });
        // Items with the same id are added up, 5 and 3 to 8, while the chests follow as single
        // entries in the order won.
        Assert.Equal([(2, 8), (501, 1), (502, 1)], Run.GetResultPropList().Select(p => (p.itemId, p.number)));
    }

    [Fact]
    public void WhatComesBeforeARunComesOneByOne()
    {
        var shown = "";
        Run.EnqueueEvent(() => shown += "a");
        Run.EnqueueEvent(() => shown += "b");
        // The end of the opening story sets off the first event. The second waits for
        // DequeueEvent, which returns false once nothing is left.
        PlayerDataMgr.Instance.OnStoryStartOrEndAction?.Invoke(Enums.StoryType.GameStart, false);
        Assert.Equal("a", shown);
        Assert.True(Run.DequeueEvent());
        Assert.Equal("ab", shown);
        Assert.False(Run.DequeueEvent());
    }

    [Fact]
    public void EveryRunBeginsAtNothing()
    {
        // Something is put into each counter first, so that the zeros below come from the reset.
        Run.AddGameGold(7);
        Run.AddKillEnemyNumber();
        Run.DamageStatistics(18, 90);
        Run.UseInsidePropBuyId(2);
        Run.AddPropItem(new() { itemId = 2, number = 5 });
        Run.ClearScene();
        // Another chapter than the battle's own shows that the number is taken over as well.
        Run.InitData(2, Enums.StageType.Normal);
        Assert.Equal((2, 0, 0, 0), (Run.GetCurChapterId, Run.GameGold, Run.KillEnemyNumber, Run.GetDamageStatisticsNum));
        Assert.Empty(Run.GetResultPropList());
        Assert.Empty(Run.GetDamageDic);
        Assert.Equal([false, false, false], Run.GetInsidePropList);
    }
}
