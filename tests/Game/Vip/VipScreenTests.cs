/*
 * Follows VIP points from payments and videos to what they bring: celebrated levels, rewards,
 * gifts and the page at which the hall opens. The tests set points, told and rewarded levels on
 * the account before the menu starts, then buy or watch as a player would. Told levels are those
 * already celebrated, so the gap between them and the points decides which popups come. Line
 * failures are simulated to show that a reward or a paid gift arrives once, neither lost nor
 * doubled.
 */
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;

namespace Tovik.Tests.Game.Privileges;

public sealed class VipScreenTests
{
    private const int SilverKey = 3;

    private static UIMgr UI => UIMgr.Instance;

    [Fact]
    public void A_payment_celebrates_each_level_once_in_their_order()
    {
        // 2,900 points are already enough for level 3, but only level 1 has been told. The payment
        // adds level 4, so 2, 3 and 4 are due, one popup after another.
        using var game = GameWorld.Menu(6, has: turn => (turn.Of<Vip>().points, turn.Of<Vip>().told) = (2900, [1]));
        game.Live(0.5f);
        WindowNodeControl.Instance!.Buy(105, "Test", _ => { });
        game.Pay();
        for (var level = 2; level <= 4; level++)
        {
            game.Until(() => UI.IsShowByTip(UITipId.VipUpTip) && game.Words.Contains($"VIP {level}"));
            game.Live(0.7f);
            game.Tap("closeVipUp");
        }
        game.Live(1);
        // No popup may follow the third, and the account must remember all four levels, or they
        // would be celebrated again.
        Assert.False(UI.IsShowByTip(UITipId.VipUpTip));
        Assert.Equal([1, 2, 3, 4], SampleAccount.Look(turn => turn.Of<Vip>().told.Order().ToList()));
        Assert.Equal((4, 20), (VipDataMgr.Instance.IsCheckMaxVipNum(), VipDataMgr.Instance.GetVIPAddValue(4)));
    }

    [Fact]
    public void An_offer_waits_for_the_level_that_a_payment_has_brought()
    {
        // Levels up to 3 are told here, so the payment leaves just one celebration between the
        // award and the offer.
        using var game = GameWorld.Menu(6, has: turn => (turn.Of<Vip>().points, turn.Of<Vip>().told) = (2900, [1, 2, 3]));
        // Queued before the purchase, so the offer is already waiting when the new level comes in
        // and has to let it pass first.
        WindowNodeControl.Instance!.ActionEnqueue(WindowNodeControl.FirstGift);
        WindowNodeControl.Instance.Buy(105, "Test", Claims.Celebrate);
        game.Pay();
        game.Dismiss(UITipId.Award);
        game.Until(() => UI.IsShowByTip(UITipId.VipUpTip));
        game.Live(1);
        Assert.False(UI.IsShowByDlg(UIDlgId.FirstGift));
        game.Tap("closeVipUp");
        game.Until(() => UI.IsShowByDlg(UIDlgId.FirstGift));
    }

    [Fact]
    public void A_level_gives_its_reward_and_sells_its_gift_and_a_video_brings_points()
    {
        using var game = GameWorld.Menu(6, has: turn => (turn.Of<Vip>().points, turn.Of<Vip>().told) = (55, [1]));
        // The waiting time for the next video is worked out from the game's clock, so it has to
        // agree with the server's for the exact text checked below.
        game.World.Clock.Utc = () => SampleAccount.Look(turn => turn.Now).UtcDateTime;
        Loads.Instance.Fetch(Op.GeneralRaffleActivityData);
        UI.ShowDlg(UIDlgId.VipDlg);
        game.Live(1);
        game.Tap("vipLevel1");
        game.Live(1);
        // Noted ahead of the reward, so the check counts only the 40 it brings and not what the
        // account had.
        var before = ProbabilityDropMgr.Held(1);
        var page = UI.Node.FindAll<VipItem>()[0];
        game.Tap(page.tqjlGetBtn);
        game.Until(() => UI.IsShowByTip(UITipId.Award));
        Assert.Equal(before + 40, ProbabilityDropMgr.Held(1));
        game.Dismiss(UITipId.Award);

        game.Tap(page.tqBuyBtn);
        game.Pay();
        game.Until(() => UI.IsShowByTip(UITipId.Award));
        game.Dismiss(UITipId.Award);
        // One key was there and the gift adds three. The buy button must go, as the gift is sold
        // once.
        Assert.Equal((false, 1 + 3), (page.tqBuyBtn.On, SampleAccount.Look(turn => turn.Ledger.Held(3))));
        // The purchase itself brings 10 points, 55 + 10 = 65, and the video below another 10,
        // which makes 75.
        Assert.Equal(65, VipDataMgr.Instance.vipData.currentExp);

        game.Tap("vipVideo");
        game.Until(() => VideoScreen.Playing != null);
        // First the video has to begin, then to end; waiting only for the end would succeed before
        // it had started.
        game.Until(() => VideoScreen.Playing == null, VideoScreen.Seconds + 2);
        game.Until(() => VipDataMgr.Instance.vipData.currentExp == 75);
        game.Live(2);
        Assert.Contains("00:10:00", game.Words);
        Assert.Contains("4/5", game.Words);
    }

    /// <summary>The first three levels ask for 50, 300 and 1,000 points.</summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(300, 1, 1)]
    [InlineData(320, 1, 1)]
    [InlineData(320, 2, 2)]
    [InlineData(9000, 5, 4)]
    public void The_hall_opens_at_the_first_level_that_is_not_behind_him(int points, int rewarded, int page)
    {
        // Pages count from 0. With 320 points level 2 is reached: if only the first reward was
        // taken, the hall opens at page 1, level 2; if both were, at page 2, level 3, which is
        // still ahead.
        using var game = GameWorld.Menu(6, has: turn =>
            (turn.Of<Vip>().points, turn.Of<Vip>().told, turn.Of<Vip>().rewarded) = (points, [1, 2, 3, 4, 5], [.. Enumerable.Range(1, rewarded)]));
        UI.ShowDlg(UIDlgId.VipDlg);
        game.Live(1);
        Assert.Equal(page, UI.Node.Find<VipDlg>()!.vipItemParent.Page);
    }

    /// <summary>The money is gone by then: either the server never hears that the gift is fetched, or its answer is lost.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_gift_whose_line_was_cut_after_the_payment_is_there_once_after_a_restart(bool isHeard)
    {
        // One server outlives both games, so the second finds what the first has left. It is
        // declared outside their blocks for that reason.
        using var server = Tovik.Tests.Server.TestServer.InMemory(tables: ConfigAssetsMgr.BuiltIn);
        int keys;
        using (var game = GameWorld.Menu(6, has: turn => (turn.Of<Vip>().points, turn.Of<Vip>().told) = (55, [1]), server: server))
        {
            keys = ProbabilityDropMgr.Held(SilverKey);
            UI.ShowDlg(UIDlgId.VipDlg);
            game.Live(1);
            game.Tap("vipLevel1");
            game.Live(1);
            game.Tap(UI.Node.FindAll<VipItem>()[0].tqBuyBtn);
            // Set up after the tap and before the payment, so the order itself gets through and
            // only the fetching of the gift fails. Loses drops the answer, Blocks keeps the
            // request from arriving.
            _ = isHeard ? new FlakyLine { Loses = Op.RepairOrder } : new FlakyLine { Blocks = Op.RepairOrder };
            game.Pay();
            game.Live(2);
            Assert.Equal(isHeard ? keys + 3 : keys, ProbabilityDropMgr.Held(SilverKey));
            game.Expect(FlakyLine.Down);
        }

        // No account is prepared this time, as that would overwrite the state under test.
        using (var game = GameWorld.Menu(6, server: server))
        {
            game.Live(2);
            // Three keys more than at first in both cases, in the game and on the server: six
            // would mean that the restart had given the gift twice.
            Assert.Equal((keys + 3, keys + 3), (ProbabilityDropMgr.Held(SilverKey), SampleAccount.Look(turn => turn.Ledger.Held(SilverKey))));
            Assert.Equal(VipGiftState.Taken, VipDataMgr.Instance.vipData.pickedRecordsData[0].giftPickupStatus);
        }
    }

    [Fact]
    public void A_level_that_a_video_brings_is_celebrated_also_when_the_hall_is_left_at_once()
    {
        // Five points short of level 1, which asks for 50; the video's 10 make it 55.
        using var game = GameWorld.Menu(6, has: turn => turn.Of<Vip>().points = 45);
        game.World.Clock.Utc = () => SampleAccount.Look(turn => turn.Now).UtcDateTime;
        UI.ShowDlg(UIDlgId.VipDlg);
        game.Live(1);
        game.Tap("vipVideo");
        game.Until(() => VipDataMgr.Instance.vipData.currentExp == 55, VideoScreen.Seconds + 4);
        // Leaves the hall as soon as the points are in, before its popup could be seen; the
        // celebration must not depend on the hall being open.
        game.World.Input.Command = Tovik.Runtime.Device.Command.Back;
        game.Until(() => UI.IsShowByTip(UITipId.VipUpTip) && game.Words.Contains("VIP 1"), 3);
    }

    [Fact]
    public void A_reward_waits_for_its_server()
    {
        using var game = GameWorld.Menu(6, has: turn => (turn.Of<Vip>().points, turn.Of<Vip>().told) = (55, [1]));
        UI.ShowDlg(UIDlgId.VipDlg);
        game.Live(1);
        game.Tap("vipLevel1");
        game.Live(1);
        var before = ProbabilityDropMgr.Held(1);
        Outage.Refuses(game, "vipReward");
        // The refused press must not have paid anything. The same button then works, and the
        // reward is counted once.
        Assert.Equal(before, ProbabilityDropMgr.Held(1));
        game.Tap("vipReward");
        game.Until(() => UI.IsShowByTip(UITipId.Award));
        Assert.Equal(before + 40, ProbabilityDropMgr.Held(1));
    }
}
