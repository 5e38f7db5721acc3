using System.Numerics;
using Tovik.Runtime.Device;

namespace Tovik.Tests.Game.Battle;

/// <summary>A run is stored whenever the player may be gone, and one that can't go on is forgotten.</summary>
public sealed class KeptRunTests
{
    private readonly Storage storage = new();

    private static string Record => AppData.Instance.gameInsideData;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ClosingOrMinimisingTheWindowKeepsTheRunAsItStands(bool minimises)
    {
        using var battle = new BattleWorld(3, storage);
        battle.PlayTo(4);
        BattleWorld.Run.AddGameGold(777_000 - BattleWorld.Run.GameGold);
        if (minimises)
            battle.World.Pause(true);
        else
            battle.World.Quit();
        Assert.Contains("777000", storage.Text("AppData"));
        Assert.Equal(minimises, UIMgr.Instance.IsShowByDlg(UIDlgId.Pause));
    }

    [Fact]
    public void CardsOverWhichTheGameEndedAreDealtAgain()
    {
        using (var battle = new BattleWorld(3, storage))
        {
            battle.Play(1);
            BattleWorld.Hero.AddExperienceValue(ConfigAssetsMgr.Instance._playerConfig.GetPlayerInfo(1).exp);
            battle.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.TovikOptions));
            battle.World.Quit();
        }
        using var again = Continue();
        again.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.TovikOptions), 2);
        Assert.Equal(2, BattleWorld.Hero.curLevel);
    }

    [Fact]
    public void AWheelOverWhichTheGameEndedGivesItsPrizes()
    {
        static int Levels() => TovikOptionsMgr.Instance.GetTovikOptionStrList_Weapon().Concat(TovikOptionsMgr.Instance.GetTovikOptionStrList_Attribute()).Sum(option => option.level);
        int before;
        using (var battle = new BattleWorld(3, storage))
        {
            battle.PlayTo(12);
            before = Levels();
            UIMgr.Instance.ShowDlg(UIDlgId.RunHorseLamp, 3);
            battle.Play(0.5f);
            battle.World.Quit();
        }
        using var again = Continue();
        again.Play(0.3f);
        Assert.Equal(before + 3, Levels());
        Assert.DoesNotContain("wheel", Record);
    }

    [Fact]
    public void ARevivedHeroIsStoredWithWhatHisLifeHasCost()
    {
        using (var battle = new BattleWorld(3, storage))
        {
            battle.PlayTo(12);
            battle.Until(() => BattleWorld.Hero.IsDie, 10, () =>
            {
                battle.GetPast();
                BattleWorld.Hero.CutHp(100000, null, false);
            });
            Assert.True(KeptReport.Exists);
            BattleWorld.Hero.NormalRevive(50);
            Assert.False(KeptReport.Exists);
        }
        using var again = Continue();
        Assert.Equal(1, BattleWorld.Hero.GetNormalReviveNum);
    }

    [Theory]
    [InlineData("\"cameraParamId\":99")]
    [InlineData("\"tovikData\":\"18,2000000000/\"")]
    [InlineData("\"chapterType\":77")]
    public void ARunBeyondTheTablesIsNotOffered(string field) => IsNotOffered(field);

    [Fact]
    public void AChallengeThatTheStageLacksIsNotOffered() => IsNotOffered($"\"chapterType\":{(int)Enums.StageType.Challenge_One}");

    [Fact]
    public void WhateverFailsInAResumeLeadsToTheMenu()
    {
        Keep("\"tovikData\":\"18,2/\",\"seconds\":90");
        using var battle = new BattleWorld(0, storage);
        WeaponSkillManager.Instance.OnLevelUpWeaponAction += Fail;
        battle.Play(1);
        battle.Through("continue");
        battle.Play(1);
        Assert.Equal("", Record);
        Assert.True(MainWindow.IsShown);
        battle.Expect(nameof(InvalidOperationException));

        static void Fail(Enums.WeaponType type)
        {
            WeaponSkillManager.Instance.OnLevelUpWeaponAction -= Fail;
            throw new InvalidOperationException();
        }
    }

    [Fact]
    public void TheOtherButtonOfAClosingDialogDoesNothing()
    {
        Keep("\"tovikData\":\"18,2/\",\"seconds\":90");
        using var battle = new BattleWorld(0, storage);
        battle.Play(1);
        battle.Tap("continue");
        battle.Tap("giveUp");
        battle.Play(1);
        Assert.True(BattleWorld.Waves.timer > 80);
    }

    [Fact]
    public void KeysAloneContinuePauseAndPickACard()
    {
        Keep("\"tovikData\":\"18,2/\",\"seconds\":20");
        using var battle = new BattleWorld(0, storage);
        var ui = UIMgr.Instance;
        battle.Play(1);
        Order(Command.Back);
        Assert.True(BattleWorld.Waves.timer > 10);
        Order(Command.Back);
        Assert.True(ui.IsShowByDlg(UIDlgId.Pause));
        Order(Command.Confirm);
        Assert.False(ui.IsShowByDlg(UIDlgId.Pause));
        battle.World.Input.Stick = -Vector2.UnitY;
        BattleWorld.Hero.LevelUpPlayerInfo(1);
        battle.Play(0.1f);
        battle.World.Input.Stick = Vector2.Zero;
        battle.Play(1.5f);
        Order(Command.Confirm);
        Assert.False(ui.IsShowByDlg(UIDlgId.TovikOptions));
        Assert.Empty(battle.Errors);

        void Order(Command command)
        {
            battle.World.Input.Command = command;
            battle.Play(0.8f);
        }
    }

    private void IsNotOffered(string field)
    {
        Keep(field);
        using var battle = new BattleWorld(0, storage);
        Assert.False(UIMgr.Instance.IsShowByTip(UITipId.GameContiue));
        Assert.Equal("", Record);
        battle.Expect("it is forgotten");
    }

    private void Keep(string fields)
    {
        using var battle = new BattleWorld(5, storage);
        AppData.Instance.gameInsideData = $"{{\"roleLevel\":3,\"nextRoleExp\":9000,\"curHp\":900,\"chapterId\":4,{fields}}}";
        AppData.SaveData();
    }

    private BattleWorld Continue()
    {
        var battle = new BattleWorld(0, storage);
        battle.Play(1);
        battle.Through("continue");
        return battle;
    }
}
