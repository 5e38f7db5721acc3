/*
 * Checks what watching a video does to the run, the sound and the reward. The tests tap an item or
 * a button in a battle world, let time pass to a point inside or after the video, and compare the
 * state with the one before. The last test puts a scripted platform in place, so that loading can
 * fail when the test says so.
 */
using System.Numerics;

namespace Tovik.Tests.Game.Online;

public sealed class VideoTests : IDisposable
{
    private readonly GameWorld game = new Battle.BattleWorld(3);

    public VideoTests() => game.Live(1);

    private static int Watched => AppData.Instance.videoNumber;

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_run_stands_still_behind_the_item_bars_video_and_then_gets_the_item()
    {
        var hero = Player.Instance;
        hero.m_Struct.curHp = hero.m_Struct.totalHp / 2;
        // A scale other than 1 shows that the old value is brought back and not simply the usual
        // one. The hero is at half health so that the meat has something to heal, and the stick is
        // pushed so that he would walk if the run went on.
        GameManager.Instance.SetTimeScale_Init(2);
        game.Tap("meat");
        var before = (EnemySpawnerMgr.Instance.timer, hero.Node.Position, hero.m_Struct.curHp);

        game.World.Input.Stick = Vector2.UnitX;
        // At 4.8 s the video still runs; at 4.8 + 0.7 = 5.5 s it is over and the item given.
        game.Live(4.8f);
        Assert.Equal(before, (EnemySpawnerMgr.Instance.timer, hero.Node.Position, hero.m_Struct.curHp));
        Assert.Equal(0, game.World.Mixer.Volume);
        game.Live(0.7f);

        Assert.True(hero.m_Struct.curHp > before.curHp);
        Assert.False(game.Sees("meat"));
        Assert.True(EnemySpawnerMgr.Instance.timer > before.timer);
        Assert.Equal((2, 1, 1), (GameTime.Scale, game.World.Mixer.Volume, Watched));
        Assert.Contains(game.Notes, line => line.StartsWith("广告上报"));
    }

    /// <summary>
    /// Six videos are each left after 2.1 s. Their text ids run from 9503011 to 9503016, so none
    /// follows itself, and the bomb is still on offer at the end.
    /// </summary>
    [Fact]
    public void Leaving_early_earns_nothing_and_the_next_video_is_another_one()
    {
        for (var video = 0; video < 6; video++)
        {
            game.Tap("bomb");
            game.Live(2.1f);
            Assert.Contains(LanguageMgr.GetMessageByTextId(9503011 + video), game.Words);
            game.Tap("close");
            game.Live(0.4f);
        }

        Assert.True(game.Sees("bomb"));
        Assert.Equal((0, 1, false), (Watched, game.World.Mixer.Volume, SDKControl.Instance.isPlayAd));
    }

    [Fact]
    public void The_video_reroll_deals_once_and_leaves_the_run_held_by_its_cards()
    {
        UIMgr.Instance.ShowDlg(UIDlgId.TovikOptions, 1);
        game.Live(2);
        game.Tap("refreshBtnGo_Vedio");
        game.Live(6);

        Assert.True(game.World.Scene.Components().OfType<TovikOptionsDlg>().Single().isVedio);
        Assert.False(game.Sees("refreshBtnGo_Vedio"));
        Assert.Equal("Playing-TovikOptions-", UIMgr.Instance.ReturnWindowsShowInfo());
        // The video is over, but the card dialog is still open and holds the time at 0.
        Assert.Equal(0, GameTime.Scale);
    }

    [Fact]
    public void A_video_that_does_not_load_says_so_and_leaves_nothing_behind()
    {
        _ = new ScriptedPlatform();
        var ends = new List<bool>();
        GameTime.Scale = 0;
        SDKControl.Instance.ShowAd(AdLocation.Revive, ends.Add);
        Assert.True(UIMgr.Instance.IsShowByTip(UITipId.Waiting));
        game.Live(2.1f);
        Assert.False(UIMgr.Instance.IsShowByTip(UITipId.Waiting));

        ScriptedPlatform.Answer(SdkEvent.AdStatus, new { status = (int)AdStatus.LoadFail });
        // Failing and closing are both reported, yet the caller must hear of the end once.
        ScriptedPlatform.Answer(SdkEvent.AdStatus, new { status = (int)AdStatus.Closed });
        game.Live(0.3f);

        Assert.Equal([false], ends);
        Assert.Equal((1, false), (game.World.Mixer.Volume, SDKControl.Instance.isPlayAd));
        Assert.Contains(LanguageMgr.GetMessageByTextId(9010066), game.Words);
    }
}
