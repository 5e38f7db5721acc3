/*
 * Drives the level-up dialog by touch within a whole battle. Open shows it with a number of picks,
 * Settled is the wait until the cards can be tapped, and Levels counts what has been gained since
 * the start. The tests follow the picks, the rerolls and the return to the running game. Game time
 * stands still while the dialog is open, yet Play still moves the cards.
 */
using Tovik.Tests.Game.Battle;

namespace Tovik.Tests.Game.Weapons;

/// <summary>The cards of a level-up, picked by touch.</summary>
public sealed class CardTests : IDisposable
{
    private const float Settled = 0.7f;

    private readonly BattleWorld battle = new();
    private readonly TovikOptionsDlg dlg;

    public CardTests()
    {
        battle.Play(1);
        dlg = battle.World.Scene.Find("Screens")!.Find<TovikOptionsDlg>()!;
    }

    /// <summary>All but the one that he brings along.</summary>
    private static int Levels => OptionKind.All.Sum(TovikOptionsMgr.Instance.GetSkillNumByType) - 1;

    public void Dispose() => battle.Dispose();

    [Fact]
    public void Two_picks_follow_each_other_and_then_the_run_goes_on_at_its_speed()
    {
        // Set to 2 and not left at 1, so that the end shows the old speed coming back and not just
        // a default.
        GameManager.Instance.SetTimeScale_Init(2);
        Open(2);
        Assert.Equal((false, 0), (GameManager.Instance.IsPlaying, GameTime.Scale));
        battle.Play(Settled);
        var card = First();
        battle.Tap(card);
        // The second click of a double one meets cards that still fly.
        battle.Tap(card);
        Assert.Equal((1, 0), (Levels, GameTime.Scale));
        battle.Play(Settled);
        battle.Tap(First());
        Assert.Equal((2, true, 2), (Levels, GameManager.Instance.IsPlaying, GameTime.Scale));
        battle.Play(0.3f);
        Assert.False(UIMgr.Instance.IsShowByDlg(UIDlgId.TovikOptions));
        Assert.Empty(battle.Errors);
    }

    [Fact]
    public void A_finger_that_came_down_before_the_cards_lay_still_picks_nothing()
    {
        Open(1);
        battle.Play(Settled);
        // The dialog is opened once only to learn where a settled card lies. It is then closed and
        // opened again, so that the press can come at that place while the cards still move.
        var place = First().Area!.Place;
        UIMgr.Instance.HideAllDlgAndTip();
        Open(1);
        battle.World.Input.Press(place);
        battle.Play(Settled);
        // The cards lie still by now, but the touch began too early and must not count.
        battle.World.Input.Release();
        battle.Play(0.1f);
        Assert.Equal(0, Levels);
    }

    [Fact]
    public void A_free_reroll_deals_anew_without_using_the_pick()
    {
        GameInsideData.Instance.TovikAllowRandomTimes = 1;
        Open(1);
        battle.Play(Settled);
        battle.Tap("refreshBtnGo");
        // The only free reroll is spent, so its button goes off, while the pick is still open.
        Assert.False(dlg.refreshBtnGo.On);
        battle.Play(Settled);
        battle.Tap(First());
        Assert.Equal((1, true), (Levels, GameManager.Instance.IsPlaying));
    }

    [Theory]
    [InlineData(4, true)]
    [InlineData(3, false)]
    [InlineData(0, false)]
    public void Rerolls_are_offered_while_other_cards_can_come(int risable, bool isOffered)
    {
        (PlayerDataMgr.Instance.curChapterId, PlayerDataMgr.Instance.insideVedioLayerId, GameInsideData.Instance.TovikAllowRandomTimes) = (30, 30, 2);
        int[] options = [18, 2, 3, 4, 5, 7, 101, 102, 103, 104, 105, 110];
        // All but the last few options go up to the red level and the rest stay at one. With 4
        // risable the first eight of the twelve are full and the last four can still rise.
        for (var i = 0; i < options.Length; i++)
            for (var level = i < options.Length - risable ? WeaponSkillInfo.RedLevel : 1; level > 0; level--)
                TovikOptionsMgr.Instance.ChooseTovikOption(options[i]);
        Player.Instance.LevelUpPlayerInfo(options.Length);
        // Four that can rise leave another card to deal, three do not. With none left the first
        // card is a heal.
        Assert.Equal((risable == 0, isOffered, isOffered), (dlg.itemList[0].type == OptionKind.Heal, dlg.refreshBtnGo.On, dlg.refreshBtnGo_Vedio.On));
    }

    [Fact]
    public void Cards_that_are_dealt_before_the_run_go_with_the_weapon_that_he_wears()
    {
        // The run is set up a second time, so that the perk is worn before the new run gets going
        // and its dialog opens by itself.
        GameInsideData.Instance.ClearScene();
        GameInsideData.Instance.InitData(1, Enums.StageType.Normal);
        Outfit.Wear(Perks.ExtraPick);
        battle.Until(() => UIMgr.Instance.IsShowByDlg(UIDlgId.TovikOptions), 1);
        Assert.True(dlg.weaponList[0].loadGo.On);
        battle.Play(Settled);
        battle.Tap(First());
        battle.Play(1);
        Assert.Equal(1, Levels);
    }

    private static void Open(int picks) => UIMgr.Instance.ShowDlg(UIDlgId.TovikOptions, picks);

    private Node First() => dlg.itemList[0].Node;
}
