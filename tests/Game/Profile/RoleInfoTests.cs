/*
 * Drives the role card by taps and typed letters, as a player would, and compares three things:
 * the record in the game, the card stored on the server and what the screen shows. The constructor
 * opens the card, so each test begins with it on screen. FlakyLine can block one kind of request
 * and remembers those it heard. Choose, Type and Press let the tests find cells and buttons by
 * picture or name.
 */
using Tovik.Samples;
using Tovik.Server;
using Tovik.Tests.Game.Online;

namespace Tovik.Tests.Game.Profile;

public sealed class RoleInfoTests : IDisposable
{
    private const int Diamond = 1;

    private readonly GameWorld game = GameWorld.Menu(stage: 5);
    private readonly FlakyLine line = new();

    public RoleInfoTests()
    {
        // The game takes its time from the server, so moving the server's clock also ends the wait
        // that the card shows.
        game.World.Clock.Utc = () => SampleAccount.Look(turn => turn.Now).UtcDateTime;
        game.Tap(UIMgr.Instance.Node.Find<UIRoleLevelShow>()!.Node);
        game.Live(1);
    }

    private static RoleInfoRecord Record => PlayerDataMgr.Instance.GetRoleInfoRecord();

    /// <summary>
    /// Looked up on the server at each use, so a comparison with Record sees the state after the
    /// last request.
    /// </summary>
    private static RoleCard Stored => SampleAccount.Look(turn => turn.Of<RoleCard>());

    /// <summary>
    /// Inactive cells are left out, or the count on the frame tab would be wrong.
    /// </summary>
    private static List<UIRoleAvatarItem> Cells => [.. UIMgr.Instance.Node.FindAll<UIRoleAvatarItem>().Where(cell => cell.Node.Active)];

    public void Dispose() => game.Dispose();

    [Fact]
    public void Another_avatar_changes_nothing_without_the_server_and_works_once_it_is_back()
    {
        Choose(612);
        line.Blocks = Op.ReviseRoleData;
        Press("use");
        Assert.Contains(LanguageMgr.GetMessageByTextId(9010046), game.Words);
        // With the request blocked, both sides must stay at avatar 601; the game may not run ahead
        // of the server.
        Assert.Equal((601, 601), (Record.avatarId, Stored.avatar));
        line.Blocks = null;
        Press("use");
        // The button goes away once the chosen avatar is the one in use.
        Assert.Equal((612, 612, false), (Record.avatarId, Stored.avatar, game.Sees("use")));
        Assert.Same(ItemFace.IconOf(612), UIMgr.Instance.Node.Find<UIRoleLevelShow>()!.avatarImage.picture);
        game.Expect("The line is down");
    }

    [Fact]
    public void The_card_opens_also_without_the_server()
    {
        // The constructor has already opened the card, so it is closed first to be opened again
        // with its request blocked.
        UIMgr.Instance.HideTip(UITipId.RoleInfo);
        game.Live(0.5f);
        line.Blocks = Op.GetRoleAvatarList;
        game.Tap(UIMgr.Instance.Node.Find<UIRoleLevelShow>()!.avatarImage.Node);
        game.Until(() => UIMgr.Instance.IsShowByTip(UITipId.RoleInfo));
        Assert.Contains(LanguageMgr.GetMessageByTextId(9010046), game.Words);
        game.Expect("The line is down");
    }

    [Fact]
    public void A_frame_is_chosen_on_its_own_tab_and_a_locked_one_says_what_opens_it()
    {
        // Chosen but never confirmed. The last assertion finds avatar 601 on both sides, so using
        // a frame does not send this choice along.
        Choose(612);
        Press("frameTab");
        // Locked frames have cells too, as the count equals that of the whole table.
        Assert.Equal(ConfigAssetsMgr.Instance._PalyerIconConfig.Rows.Count(row => Tovik.Tables.Items.KindOf(row.itemId) == ItemKind.AvatarFrame), Cells.Count);
        Choose(703);
        Assert.False(game.Sees("use"));
        Assert.Contains("Unlocks when you reach stage 3-3", game.Words);
        Choose(702);
        Press("use");
        Assert.Equal((601, 702, 601, 702), (Record.avatarId, Record.avatarFrameId, Stored.avatar, Stored.frame));
    }

    [Fact]
    public void The_first_name_is_free_and_the_next_costs_diamonds_a_day_later()
    {
        var price = ConfigAssetsMgr.Instance.GetCommonParam().NameChangeCost;
        // A digit of a script that no font has.
        Rename("ab!\u07c1c", "renameFree");
        Assert.Equal(("abc", "abc"), (Record.name, Stored.name));
        Press("rename");
        Assert.Contains("24:00:00", game.Words);
        Assert.False(game.Sees("renameFree") || game.Sees("renamePaid"));

        game.Server.Clock.Move(RoleName.Wait);
        // Empties the ledger, so that the first press on the paid button cannot be paid.
        SampleAccount.Change(turn => turn.Ledger.Pay(Diamond, turn.Ledger.Held(Diamond)));
        game.Live(0.2f);
        // Thirteen characters, of which the stored name keeps twelve.
        Type("一二三四五六七八九十百千万");
        Press("renamePaid");
        // Only the free rename was sent: a name he cannot pay for is stopped before it reaches the
        // server.
        Assert.Single(line.Heard(Op.ReviseRoleData));
        SampleAccount.Give((Diamond, price));
        // The offer to buy diamonds lies over the card and has to go before the button is pressed
        // again. The typed name is still there.
        UIMgr.Instance.HideTip(UITipId.DiamondBuy);
        game.Live(0.5f);
        Press("renamePaid");
        Assert.Equal(("一二三四五六七八九十百千", 0), (Stored.name, CurrencyMgr.Instance.GetTokensById(Diamond)));
    }

    [Fact]
    public void A_name_that_is_taken_says_so_and_uses_nothing_up()
    {
        game.Server.Edit("other", turn => turn.TakeNickName("Kael"));
        Rename("Kael", "renameFree");
        Assert.Contains("That name is taken", game.Words);
        // The refusal leaves the count of changes at 0, so the next try is still free.
        Assert.Equal((0, true), (Record.exchangNameNum, game.Sees("renameFree")));
    }

    [Fact]
    public void The_card_shows_the_vip_number_that_he_has_reached()
    {
        var number = UIMgr.Instance.Node.Find<RoleInfoTip>()!.vipImage;
        Assert.False(number.Node.On);
        // Closed before the points change and shown afterwards, so the number is drawn anew. The
        // same image object is read both times.
        UIMgr.Instance.HideTip(UITipId.RoleInfo);
        SampleAccount.Change(turn => turn.Of<Vip>().points = 300);
        UIMgr.Instance.ShowTip(UITipId.RoleInfo);
        Assert.Equal((true, "ui/vip2"), (number.Node.On, number.picture!.Name));
    }

    /// <summary>
    /// Finds the cell by its icon. Single fails if the item is on another tab or two cells share
    /// the picture.
    /// </summary>
    private void Choose(int itemId) => game.Tap(Cells.Single(cell => cell.iconImage.picture == ItemFace.IconOf(itemId)).Node);

    private void Rename(string typed, string button)
    {
        Press("rename");
        Type(typed);
        Press(button);
    }

    /// <summary>
    /// The field must be tapped before the letters are set, and one frame has to pass for it to
    /// take them.
    /// </summary>
    private void Type(string letters)
    {
        game.Tap("nameField");
        game.World.Input.Typed = letters;
        game.Live(GameWorld.Frame);
    }

    /// <summary>
    /// Waits 0.6 seconds after the tap, so that requests and tips it sets off can finish before the
    /// next step.
    /// </summary>
    private void Press(string button)
    {
        game.Tap(button);
        game.Live(0.6f);
    }
}
