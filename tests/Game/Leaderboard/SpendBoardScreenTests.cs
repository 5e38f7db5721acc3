/*
 * Opens the board of spenders from the menu with a sample account, reads its places, and takes its
 * box, checking both the client and the account.
 */
using Tovik.Samples;
using Tovik.Server;

namespace Tovik.Tests.Game.Leaderboard;

public sealed class SpendBoardScreenTests
{
    [Fact]
    public void It_opens_from_the_menu_names_free_places_and_gives_its_box_once()
    {
        using var game = GameWorld.Menu(12, has: turn =>
        {
            // Granting and paying the same 1001 leaves no diamonds but counts as spent, which
            // earns the player place 4.
            turn.Ledger.Grant(Ledger.Diamond, 1001);
            turn.Ledger.Pay(Ledger.Diamond, 1001);
        });
        Loads.Instance.Fetch(Op.GetPaidLeaderboardData);
        // The answer arrives some frames later, and the dialog is shown only once the board is
        // open.
        game.Until(() => PaidLeaderboardMgr.Instance.IsOpen);
        UIMgr.Instance.ShowDlg(UIDlgId.PaidLeaderboardDlg);
        game.Live(0.5f);
        Assert.Contains("Vacant", game.Words);
        var board = PaidLeaderboardMgr.Instance;
        Assert.Equal((4, 19, true), (board.pData.playerRanking, board.pData.playersRanking.Count(place => place.IsFree), board.IsCheckRedPoint()));

        game.Tap("box");
        game.Dismiss(UITipId.Award);
        // The second tap must bring no second award.
        game.Tap("box");
        game.Live(0.3f);

        Assert.False(board.IsCheckRedPoint());
        Assert.True(SampleAccount.Look(turn => turn.Of<SpendBoard>().isBoxTaken));
    }
}
