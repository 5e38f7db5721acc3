/*
 * Checks what raises the hero's numbers within a run and that a new run starts without it. Each
 * test gets a fresh BattleWorld, writes to the hero's stats or chooses options, and compares the
 * result with the game's own config. Hero reads the static player of that world, so it is valid
 * only while battle lives.
 */
namespace Tovik.Tests.Game.Battle;

public sealed class HeroGrowthTests : IDisposable
{
    private readonly BattleWorld battle = new();

    private static Player Hero => BattleWorld.Hero;

    public void Dispose() => battle.Dispose();

    [Fact]
    public void EachAttributeRaisesItsOwnNumber()
    {
        var stats = Hero.m_Struct;
        // Set beforehand so that the choices have something to clear; it must be 0 at the end.
        stats.speedUp_BeforeAttributeSkill = 2;
        foreach (var type in (Enums.AttributeType[])[Enums.AttributeType.AddHp, Enums.AttributeType.AddHp, Enums.AttributeType.AddSpeed, Enums.AttributeType.AddCritical])
            TovikOptionsMgr.Instance.ChooseTovikOption((int)type);

        // Chosen twice, HP stand at level 2 and the others at level 1. The config holds whole
        // percents: HP and speed are stored as a share, 0.05 for 5, the critical chance as it is.
        Assert.Equal(Percent(Enums.AttributeType.AddHp, 2) / 100f, stats.hpUp_Tovik, 4);
        Assert.Equal(Percent(Enums.AttributeType.AddSpeed, 1) / 100f, stats.speedUp_Tovik, 4);
        Assert.Equal(Percent(Enums.AttributeType.AddCritical, 1), stats.criticalUp_Attribute);
        Assert.Equal((0f, 0f, 0f), (stats.reduction_Tovik, stats.hpRecovery_Tovik, stats.speedUp_BeforeAttributeSkill));
    }

    /// <summary>
    /// The chances add up to 0 or 100, so luck cannot change a result: 60 + 40 is certain at full
    /// HP, while at half HP the second part is dropped and 0 remains.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1, false)]
    [InlineData(60, 40, 1, true)]
    [InlineData(0, 100, 1, true)]
    [InlineData(0, 100, 0.5f, false)] // the second part counts at full HP only
    public void CriticalHitsHurtMore(int chance, int chanceWhenWhole, float hp, bool isCritical)
    {
        var stats = Hero.m_Struct;
        (stats.critical, stats.criticalUp_FullHp, stats.curHp) = (chance, chanceWhenWhole, hp * stats.GetTotalHp());
        Assert.Equal(isCritical ? 150 : 100, Hero.IsCritical(100, out var was));
        Assert.Equal(isCritical, was);
    }

    [Fact]
    public void ASecondRunBeginsWithoutTheBonusesOfTheFirst()
    {
        Hero.m_Struct.hpUp_Tovik = 0.5f;
        Hero.m_WeaponStruct.bow_ShootNumAdd = 3;
        // The old run is cleared before the new one is set up. After that both the HP bonus and
        // the extra arrows must be gone, and the hero whole.
        BattleWorld.Run.ClearScene();
        BattleWorld.Run.InitData(1, Enums.StageType.Normal);
        Assert.Equal(PlayerDataMgr.Instance.GetPlayerHp(), Hero.m_Struct.GetTotalHp());
        Assert.Equal((1f, 0), (Hero.GetHpPercent(), Hero.m_WeaponStruct.bow_ShootNumAdd));
    }

    /// <summary>
    /// Reads the expected number from the config, so new balance values need no change here. A
    /// level that is missing there throws.
    /// </summary>
    private static int Percent(Enums.AttributeType type, int level) => ConfigAssetsMgr.Instance._attributeSkillConfig.GetInfo(type, level)!.addNum;
}
