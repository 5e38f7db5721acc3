/*
 * Plays the merge dialog through taps and checks the marks on its cells, the bench in
 * Dialog.Picked and the pieces that client and server then hold. Each test runs in a world of its
 * own, most of them filled by Open, where pieces get the ids 1, 2, 3 in the order granted. The
 * tests of bad connections delay, lose or script the answer, since the bag has to come out right
 * then too.
 */
using Tovik.Samples;
using Tovik.Tests.Game.Online;
using static Tovik.Tests.Game.GearPage;

namespace Tovik.Tests.Game;

public sealed class ComposeTests
{
    /// <summary>
    /// Searched for at each use, so it can be used only while the dialog is open.
    /// </summary>
    private static ComposeDlg Dialog => UIMgr.Instance.Node.Find<ComposeDlg>()!;

    [Fact]
    public void The_bench_takes_what_fits_and_the_result_keeps_the_masters_id_and_mark()
    {
        using var game = Open((1010102, 3), (1020103, 1));
        game.Press("quickWear");
        game.Press("merge");
        Assert.Equal([1, 2, 3, 4], Cells(Dialog.Node).Select(cell => cell.m_OnlyId));
        Assert.Equal([1, 2, 3], Marked(marks => marks.redPointGo));
        Assert.Equal([1, 4], Marked(marks => marks.onWearGo));

        // Piece 4 is a 1020103 and does not fit master 1, a 1010102, so its tap adds nothing and
        // it is marked as locked. With two of three places filled, mergePicked stays hidden.
        Pick(game, 1, 4, 2);
        Assert.Equal([1, 2], Dialog.Picked);
        Assert.Equal([4], Marked(marks => marks.lockedGo));
        Assert.Empty(Marked(marks => marks.redPointGo));
        Assert.False(game.Sees("mergePicked"));
        Assert.Equal(("9", "20"), (Dialog.nowAddText.text, Dialog.nextAddText.text));
        Pick(game, 3);
        game.Tap("place2");
        Assert.Equal([1, 3], Dialog.Picked);
        game.Tap("place1");
        Assert.Equal([1, 2, 3], Marked(marks => marks.redPointGo));

        for (var place = 0; place < 3; place++)
            game.Tap(Cells(Dialog.Node)[place].Node);
        game.Press("mergePicked");
        Assert.True(UIMgr.Instance.IsShowByTip(UITipId.NormalCompose));
        Assert.Equal([new(1, 1010103, 1, true), new(4, 1020103, 1, true)], Known);
        Assert.Empty(Dialog.Picked);
    }

    [Fact]
    public void From_purple_on_one_material_is_enough_and_the_top_cannot_be_picked()
    {
        // Ids 1 to 4 are 1010104, 1010204 twice and 1010114. Piece 4 is refused as the top, piece
        // 2 fits master 1 despite its different row, and piece 3 meets a full bench, so it
        // survives the merge.
        using var game = Open((1010104, 1), (1010204, 2), (1010114, 1));
        game.Press("merge");
        Assert.True(Dialog.fastComposeImage.grey);
        game.Press("quickMerge");
        Pick(game, 4, 1, 2, 3);
        Assert.Equal([1, 2], Dialog.Picked);
        Assert.False(game.Sees("place3"));
        game.Press("mergePicked");
        Assert.Equal([1010105, 1010204, 1010114], OnServer.Select(piece => piece.equipmentId));
    }

    [Fact]
    public void Quick_merge_of_nine_leaves_one_counts_once_and_shows_it_for_a_second()
    {
        // Nine swords become three of Sword + 1 and those one of Sword + 2: four merges, but the
        // achievement rises by 1 for the one request. The first tap on the result comes too early
        // to close it, the next one, 0.7 seconds later, does.
        using var game = Open((Sword, 9));
        game.Press("merge");
        game.Press("quickMerge");
        Assert.Equal([new(1, Sword + 2, 1, false)], Known);
        Assert.Equal(1, TaskDataMgr.Instance.GetAchievementRecord(5).curValue);
        game.Press("ComposeOverScreen");
        Assert.True(UIMgr.Instance.IsShowByTip(UITipId.ComposeOver));
        game.Tap("ComposeOverScreen");
        Assert.False(UIMgr.Instance.IsShowByTip(UITipId.ComposeOver));
    }

    [Fact]
    public void A_merge_reaches_the_bag_also_when_its_dialog_was_closed_before_the_answer()
    {
        // No blueprints are granted here, so the two counted at the end come from merging pieces
        // of level 2.
        using var game = Open((Sword, 3));
        SampleAccount.Change(turn => turn.Of<Tovik.Server.Equipment>().pieces.ForEach(piece => piece.level = 2));
        var line = new FlakyLine();
        game.Press("merge");
        line.HoldAll(game);
        game.Tap("quickMerge");
        Dialog.Btn_OnReturnClick();
        line.Release();

        Assert.Equal([Sword + 1], Cells().Select(cell => cell.m_EquipmentIndex));
        Assert.Equal(2, Owned.GetDrawingNumber(Enums.EquipmentType.Weapon));
        Assert.False(UIMgr.Instance.IsHaveDlgOrTip());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_lies_on_the_bench_stays_there_unless_it_was_merged(bool isMerged)
    {
        // With true the server has merged and only the answer is lost, so the client must still
        // arrive at one piece.
        using var game = Open((Sword, 3));
        game.Press("merge");
        Pick(game, 1, 2, 3);
        Outage.Refuses(game, "mergePicked", losesAnswerOnly: isMerged);
        Assert.Equal(isMerged ? [] : [1, 2, 3], Dialog.Picked);
        Assert.Equal(isMerged ? 1 : 3, Known.Count);
    }

    [Fact]
    public void What_no_longer_fits_a_master_that_has_risen_leaves_the_bench()
    {
        // Quick merge uses up 2 and 3 to raise 1 to 1010102. Piece 4 is still a Sword and no
        // longer fits, and the master leaves the bench with it.
        using var game = Open((Sword, 4));
        game.Press("merge");
        Pick(game, 1, 4);
        Outage.Refuses(game, "quickMerge", losesAnswerOnly: true);
        Assert.Equal([new(1, 1010102, 1, false), new(4, Sword, 1, false)], Known);
        Assert.Empty(Dialog.Picked);
    }

    [Fact]
    public void An_empty_answer_changes_nothing_and_is_told()
    {
        using var game = Open((Sword, 3));
        game.Press("merge");
        var server = new ScriptedServer();
        game.WaitsForAnswers = false;
        game.Tap("quickMerge");
        server.Requests.Single().Answer((int)Op.Equipment_FastCompose);
        game.Until(() => game.Words.Contains("No connection. Please try again"));
        game.Expect("The answer to Equipment_FastCompose");
        Assert.Equal(3, Known.Count);

        // A second request proves that the failed answer did not leave the button blocked.
        game.Live(0.6f);
        game.Tap("quickMerge");
        Assert.Equal(2, server.Requests.Count);
    }

    [Fact]
    public void Counting_by_row_finds_the_same_partners_as_comparing_all_pieces()
    {
        using var game = GameWorld.Empty();
        var dice = new Random(1);
        for (var bag = 0; bag < 200; bag++)
        {
            // The upper bound of Next is exclusive, so the last two digits run from 01 to 14;
            // draws of 1, 0 and 3 give 1020103. With only 56 possible rows for 25 pieces, partners
            // are common.
            int Row() => 1010100 + dice.Next(2) * 10000 + dice.Next(2) * 100 + dice.Next(1, 15);
            Owned.LoadingData(new LoginReply { equipment = [.. Enumerable.Range(1, 25).Select(id => new EquipmentEntry(id, Row(), 1, false))] });
            foreach (var master in Owned.Pieces)
                Assert.Equal(
                    Owned.Pieces.Count(other => other != master && Owned.IsCheckCompose(master.id, other.id)) >= master.Row!.MaterialCount,
                    Owned.IsCheckEquipmentCompose(master.id));
        }
    }

    private static IEnumerable<int> Marked(Func<UIComposeMarks, Node> mark) =>
        Cells(Dialog.Node).Where(cell => mark(cell.Node.Find<UIComposeMarks>()!).On).Select(cell => cell.m_OnlyId);

    private static void Pick(GameWorld game, params int[] ids)
    {
        // Single fails the test if a piece has no active cell, whereas a tap that the dialog turns
        // down passes without a word.
        foreach (var id in ids)
            game.Tap(Cells(Dialog.Node).Single(cell => cell.m_OnlyId == id).Node);
    }
}
