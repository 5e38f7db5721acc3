/*
 * Checks how many HP a hit, poison or healing changes on the hero. Each test sets the stats it
 * needs in a fresh BattleWorld, reads curHp, calls the hero directly and compares. Time passes
 * only through battle.Play, which matters for invincibility and for the pause between two poison
 * hurts.
 */
namespace Tovik.Tests.Game.Battle;

public sealed class HeroHitTests : IDisposable
{
    private readonly BattleWorld battle = new();

    private static Player Hero => BattleWorld.Hero;

    public void Dispose() => battle.Dispose();

    /// <summary>
    /// The flat part goes first: (100 - 20) * 0.75 = 60. What falls below 1, as 3 - 5 does, is
    /// raised to 1. The last share counts only for hits from afar.
    /// </summary>
    [Theory]
    [InlineData(100, false, 0, 0, 0, 100)]
    [InlineData(3, false, 5, 0, 0, 1)] // never nothing
    [InlineData(100, false, 20, 0.25, 0, 60)] // first the flat part, then the share
    [InlineData(100, true, 0, 0, 0.15, 85)]
    [InlineData(100, false, 0, 0, 0.15, 100)] // a touch is not a shot
    [InlineData(50, false, 0, 1.5, 0, 1)] // more than all of it heals nobody
    public void LosesWhatTheHitLeaves(int hit, bool isFar, int flat, float share, float far, int loss)
    {
        var stats = Hero.m_Struct;
        (stats.reductionNum, stats.reduction_Tovik, Hero.farDamageDownPercent) = (flat, share, far);
        var before = stats.curHp;

        Hero.CutHp(hit, null, isFar);

        Assert.Equal(before - loss, stats.curHp);
    }

    [Fact]
    public void NothingHurtsWhileSavedOrWhileTheRunStands()
    {
        var before = Hero.m_Struct.curHp;
        Hero.StartInvincible(1);
        Hero.CutHp(50, null, false);
        GameManager.Instance.PauseGame();
        // Longer than the second of invincibility, but the run stands still, so none of it is used
        // up and the next hit costs nothing either.
        battle.Play(2);
        GameManager.Instance.ContinueGame();
        Hero.CutHp(50, null, false);
        Assert.Equal(before, Hero.m_Struct.curHp);

        // Now the time does run, and the protection is over.
        battle.Play(1.1f);
        before = Hero.m_Struct.curHp;
        Hero.CutHp(50, null, false);
        Assert.Equal(before - 50, Hero.m_Struct.curHp);
    }

    [Fact]
    public void PoisonHurtsOnceEachTenthOfASecond()
    {
        var before = Hero.m_Struct.curHp;
        Hero.PoisonHurt(10, null, false);
        // Comes in the same moment as the first and is ignored; after 0.15 s the next one counts
        // again.
        Hero.PoisonHurt(10, null, false);
        Assert.Equal(before - 10, Hero.m_Struct.curHp);
        battle.Play(0.15f);
        before = Hero.m_Struct.curHp;
        Hero.PoisonHurt(10, null, false);
        Assert.Equal(before - 10, Hero.m_Struct.curHp);
    }

    [Fact]
    public void HealsMeatWithItsBonusAndNeverBeyondAllHp()
    {
        var stats = Hero.m_Struct;
        (stats.curHp, stats.chickenRecoveryNum, stats.chickenRecovery_Move) = (100, 10, 0.5f);
        // The flat 10 is added before the bonus: (50 + 10) * 1.5 = 90, so 100 become 190.
        Hero.RecoveryHpReal(50, true);
        Assert.Equal(190, stats.curHp);
        Hero.EatChicken(100);
        // More than was missing is cut off at the total.
        Assert.Equal(stats.GetTotalHp(), stats.curHp);
    }
}
