/*
 * Holds the name, avatar and frame that a player shows, and changes them on request. Revise picks
 * by type between Rename and Choose; Choose accepts just what Owned lists, which is put together
 * from the starting pair, the granted ids and those whose conditions are met now. Both Fill and
 * Rename first pull a renaming moment that lies in the future back to now.
 */
namespace Tovik.Server;

/// <summary>How a player shows himself: name, avatar and frame.</summary>
[Keeps(ItemKind.Avatar, ItemKind.AvatarFrame)]
public sealed class RoleCard : IKeeper, IInLogin, IDated
{
    private const int NewName = 0;

    public string name = "";
    public int renames;
    public DateTimeOffset renamed = DateTimeOffset.UnixEpoch;
    public DateTimeOffset registered;
    public int avatar = PalyerIconConfig.FirstAvatar;
    public int frame = PalyerIconConfig.FirstFrame;

    /// <summary>The avatars and frames that were granted. Those that a condition gives are worked out.</summary>
    public HashSet<int> won = [];

    public void Begin(Turn turn)
    {
        registered = turn.Now;
        name = $"Player{turn.Chance.Between(1000, 10_000)}";
        // Each refusal adds to the name and asks again: if Player4821 is taken, Player48217 may be
        // next.
        while (!turn.TakeNickName(name))
            name += turn.Chance.Between(0, 10);
    }

    public void Move(int days) => registered = registered.AddDays(days);

    /// <summary>
    /// The number doesn't matter, and an id that is already there changes nothing.
    /// </summary>
    public void Add(Turn turn, int id, int number) => won.Add(id);

    public void Fill(Turn turn, LoginReply login)
    {
        TrustClock(turn);
        (login.nickName, login.avatar, login.avatarFrame) = (name, avatar, frame);
        (login.nickNameUpdateTimes, login.nickNameUpdateTime, login.registerTime) = (renames, Stamp(renamed), Stamp(registered));
    }

    [Operation(Op.GetRoleAvatarList)]
    public AvatarsReply Owned(Turn turn)
    {
        var standings = turn.All<IStanding>().ToList();
        // Without any section to ask, DefaultIfEmpty supplies 0, where Max alone would throw.
        var vipLevel = standings.Select(standing => standing.VipLevel(turn)).DefaultIfEmpty().Max();
        var earned = turn.Tables._PalyerIconConfig.Rows.Where(row => row.IsUnlocked(
            turn.Of<Counts>().won.Contains, vipLevel, turn.Of<Stages>().highest, form => standings.Any(standing => standing.HasPetForm(turn, form))));
        int[] first = [PalyerIconConfig.FirstAvatar, PalyerIconConfig.FirstFrame];
        return new([.. first.Union(won).Union(earned.Select(row => row.itemId))]);
    }

    [Operation(Op.ReviseRoleData)]
    public RoleCardReply Revise(Turn turn, int avatar, int avatarFrame, string nickName, int type)
    {
        List<Item>? paid = null;
        // Just the argument that belongs to the type is used; the others are ignored.
        switch (type)
        {
            case NewName:
                paid = Rename(turn, nickName);
                break;
            case (int)Enums.AvatarType.Avatar:
                this.avatar = Choose(turn, avatar, ItemKind.Avatar);
                break;
            case (int)Enums.AvatarType.AvatarFrame:
                frame = Choose(turn, avatarFrame, ItemKind.AvatarFrame);
                break;
            default:
                throw new Refusal(Code.NotUnderstood);
        }
        return new(Stamp(renamed), paid);
    }

    /// <summary>After the clock was set back, no name could be changed until it had caught up.</summary>
    private void TrustClock(Turn turn) => renamed = renamed > turn.Now ? turn.Now : renamed;

    private static string Stamp(DateTimeOffset time) => $"{time.ToUnixTimeMilliseconds()}";

    private int Choose(Turn turn, int id, ItemKind kind)
    {
        // The list from Owned mixes avatars and frames, so this check is what keeps a frame from
        // being worn as an avatar.
        turn.Need(Items.KindOf(id) == kind, Code.UnknownId);
        turn.Need(Owned(turn).avatars.Contains(id), Code.ConditionNotMet);
        return id;
    }

    private List<Item> Rename(Turn turn, string wanted)
    {
        turn.Need(RoleName.IsValid(wanted), Code.NotUnderstood);
        // Must precede the check of the wait, which would otherwise subtract a moment in the
        // future and get a negative time.
        TrustClock(turn);
        turn.Need(turn.Now - renamed >= RoleName.Wait, Code.Silent, Answer.RenameTooEarly);
        // The current name is refused before TakeNickName is asked.
        turn.Need(wanted != name && turn.TakeNickName(wanted), Code.Silent, Answer.NameTaken);
        // The price depends on the renames made so far, so the counter goes up after paying.
        var paid = turn.Ledger.Pay([new Item(Ledger.Diamond, RoleName.Price(turn.Constants, renames))]);
        (name, renamed) = (wanted, turn.Now);
        renames++;
        return paid;
    }
}
