namespace Tovik.Tests.Game.Battle;

/// <summary>The end of the last boss, on the stages that are shipped.</summary>
public sealed class VictoryTests
{
    private static IEnumerable<Enemy> Bosses => BattleWorld.Waves.m_enemyList.Select(node => node.Get<Enemy>()!).Where(enemy => enemy.IsLivingBoss);

    [Theory]
    [InlineData(1, -0.4f)]
    [InlineData(1, 0.1f)]
    [InlineData(3, -0.1f)]
    [InlineData(10, -0.4f)]
    [InlineData(10, 0.4f)]
    public void The_stage_is_won_though_the_hero_falls_with_him(int stage, float heroFallsAfter)
    {
        using var battle = AtTheLastBoss(stage);
        Action[] blows = [() => Bosses.Single().CutHp(1e6f), () => BattleWorld.Hero.CutHp(100000, null, false)];
        blows[heroFallsAfter < 0 ? 1 : 0]();
        battle.Play(MathF.Abs(heroFallsAfter));
        blows[heroFallsAfter < 0 ? 0 : 1]();

        battle.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.Result));
        battle.Play(1);
        Assert.True(battle.World.Scene.Find("title_Success")!.Active);
        Assert.Equal(stage + 1, PlayerDataMgr.Instance.curChapterId);
    }

    [Fact]
    public void Time_slows_for_the_last_piece_of_the_slime_king_only()
    {
        using var battle = AtTheLastBoss(2);
        for (var left = 15; left > 0; left--)
        {
            BattleWorld.Hero.StartInvincible(1);
            Bosses.First().Die();
            battle.Play(0.1f);
            Assert.Equal(left == 1, GameTime.Scale < 1);
        }
    }

    [Fact]
    public void His_end_is_seen_however_far_away_he_falls()
    {
        using var battle = AtTheLastBoss(1);
        var boss = Bosses.Single();
        var place = boss.Node.Position = BattleWorld.Hero.Node.Position + new System.Numerics.Vector3(40, 0, 30);
        float Away() => System.Numerics.Vector3.Distance(battle.World.Drawn.Camera!.ToGround(new(0.5f, 0.5f)), place);
        Assert.True(Away() > 30);
        boss.Die();
        battle.Play(0.6f);
        Assert.True(boss.Node.Active && Away() < 12, $"{Away()}");
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void Whoever_was_left_behind_breaks_off_and_comes_back_into_the_picture(float later)
    {
        using var battle = AtTheLastBoss(10);
        var boss = Bosses.Single().Node;
        bool IsSeen() => battle.World.Drawn.Camera!.Sees(boss.Position, 0);
        battle.Until(IsSeen, 5, () => BattleWorld.Hero.StartInvincible(1));
        battle.Live(later, () => BattleWorld.Hero.StartInvincible(1));
        boss.Position = BattleWorld.Hero.Node.Position - new System.Numerics.Vector3(45, 0, 40);
        Assert.False(IsSeen());
        battle.Until(IsSeen, 2.5f, () => BattleWorld.Hero.StartInvincible(1));
    }

    [Fact]
    public void Two_bosses_appear_apart_and_keep_room()
    {
        using var battle = AtTheLastBoss(18);
        var both = Bosses.ToArray();
        float Gap() => System.Numerics.Vector3.Distance(both[0].Node.Position, both[1].Node.Position) / (both[0].Girth + both[1].Girth);
        Assert.True(Gap() > 1.5f);
        var inOneAnother = 0;
        for (var look = 0; look < 300; look++)
        {
            BattleWorld.Hero.StartInvincible(1);
            battle.Play(0.1f);
            inOneAnother += Gap() < 0.5f ? 1 : 0;
        }
        Assert.InRange(inOneAnother, 0, 6);
    }

    /// <summary>A hero without weapons, who gains no level, in front of the stage's last bosses.</summary>
    private static BattleWorld AtTheLastBoss(int stage)
    {
        var battle = new BattleWorld(stage);
        battle.Play(1);
        WeaponSys.Instance.InitData();
        BattleWorld.Hero.m_Struct.exp_skin = -1;
        BattleWorld.Waves.ParseInsideData(new() { chapterId = stage, seconds = (int)BattleWorld.Waves.GetPlayTargetTime() + 5 });
        battle.Until(() => Bosses.Any(), 15, () => BattleWorld.Hero.StartInvincible(0.1f));
        battle.Play(0.3f);
        return battle;
    }
}
