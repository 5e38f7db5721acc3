/*
 * Covers what belongs to the player rather than to a run: stamina, levels, talents, name and
 * avatars. Requests go through one visitor on a fresh in-memory server, and state that no request
 * can set directly is changed with Edit or Grant. LogIn fetches the account again and renews
 * visitor.Login, so in the tuples that use both, LogIn has to stand first.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class RoleTests : IDisposable
{
    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor visitor;

    public RoleTests() => visitor = server.Visit();

    public void Dispose() => server.Dispose();

    /// <summary>
    /// The type says which field counts: 0 the name, 1 the avatar, 2 the frame. The others are sent
    /// along with their defaults.
    /// </summary>
    private static object Card(int type, string nickName = "", int avatar = 601, int avatarFrame = 701) => new { avatar, avatarFrame, nickName, type };

    /// <summary>
    /// Moves the clock first and then reads, so successive calls add up and 0 only reads. The
    /// second number is the wait for the next point, 0 when none is growing.
    /// </summary>
    private (int, int) StaminaAfter(double seconds)
    {
        server.Clock.Move(TimeSpan.FromSeconds(seconds));
        var reply = visitor.Ask<StaminaReply>(Op.RedPointCheck, new { modules = new[] { 1 } });
        return (reply.strength, reply.strengthSeconds);
    }

    [Fact]
    public void Stamina_grows_below_its_maximum_and_keeps_the_begun_point_when_it_is_spent()
    {
        visitor.Grant(6, 15);
        // Grants may go beyond the maximum of 30, but nothing grows there.
        Assert.Equal((45, 0), StaminaAfter(1000));
        visitor.Edit(turn => turn.Ledger.Pay(6, 20));
        Assert.Equal((25, 360), StaminaAfter(0));
        // Half a second is left and is shown as 1, rounded up.
        Assert.Equal((25, 1), StaminaAfter(359.5));
        Assert.Equal((26, 300), StaminaAfter(60.5));
        visitor.Edit(turn => turn.Ledger.Pay(6, 5));
        // The 300 seconds left when 5 were paid still hold: 300 bring 22, 360 more bring 23, and
        // the last 120 leave 240.
        Assert.Equal((23, 240), StaminaAfter(780));
        Assert.Equal((30, 0), StaminaAfter(100_000));
    }

    [Fact]
    public void A_clock_set_back_does_not_stop_stamina()
    {
        visitor.Edit(turn => turn.Ledger.Pay(6, 10));

        // The wait begins anew at 360 seconds; otherwise the player would wait until the clock had
        // caught up with its old time.
        Assert.Equal((20, 360), StaminaAfter(-100_000));
        Assert.Equal((21, 360), StaminaAfter(360));
    }

    [Fact]
    public void Stamina_is_sold_a_few_times_a_day_beyond_the_maximum()
    {
        for (var i = 0; i < 5; i++)
            visitor.Ask(Op.PowerExchange, new { type = 1 });
        visitor.Refused(Code.UsedUpToday, Op.PowerExchange, new { type = 1 });
        // The reply holds what is left of each kind today: no videos and four purchases with
        // diamonds. The next is refused all the same, as this one took all 100 diamonds.
        Assert.Equal(new StaminaPurchasesReply(0, 4), visitor.Ask(Op.PowerExchange, new { type = 2 }));
        visitor.Refused(Code.NotEnough, Op.PowerExchange, new { type = 2 });

        server.Clock.Move(TimeSpan.FromDays(1));

        var login = visitor.LogIn();
        // The 30 of the beginning and 40 bought; the day adds no stamina above the maximum but
        // renews both counts.
        Assert.Equal((70, 0, 5, 5), (login.strength, login.diamonds, login.buyStrengthAdCnt, login.buyDiamondCnt));
    }

    [Fact]
    public void Levels_come_one_at_a_time_and_a_video_doubles_the_diamonds_of_each_once()
    {
        var levels = server.Tables._levelConfig;
        visitor.Refused(Code.ConditionNotMet, Op.GetLevelUpDoubleDiamond);
        // Enough for exactly two levels with 3 points over, which remain as expr at the end.
        visitor.Grant(7, levels[1].exp + levels[2].exp + 3);

        // The award is in the row of the level that is left, so rows 1 and 2 lead to levels 2 and
        // 3. Doubling has to be asked for between the two steps.
        foreach (var left in (int[])[1, 2])
        {
            var reply = visitor.Ask<LevelUpReply>(Op.RoleLevelUp);
            Assert.Equal(1, reply.addLv);
            Assert.Equal(levels[left].passAward.Select(item => new LevelReward(item.itemId, item.number)), reply.rewards);
            Assert.Equal(reply.rewards.Where(item => item.f_itemid == 1), visitor.Ask<LevelUpReply>(Op.GetLevelUpDoubleDiamond).rewards);
            visitor.Refused(Code.AlreadyTaken, Op.GetLevelUpDoubleDiamond);
        }

        // Without enough experience the request is not refused but answered with an empty step.
        Assert.Equal("""{"rewards":[],"addLv":0}""", Wire.Write(visitor.Ask(Op.RoleLevelUp)));
        // The 40 diamonds above the first 100 are the awards of both levels, each paid twice.
        Assert.Equal((3, 3, 140), (visitor.LogIn().lv, visitor.Login.expr, visitor.Login.diamonds));
    }

    [Fact]
    public void Talents_are_learned_in_their_order_and_paid()
    {
        visitor.Refused(Code.ConditionNotMet, Op.UnlockedRoleTalent, new { f_index = 1002 });
        visitor.Refused(Code.ConditionNotMet, Op.UnlockedRoleTalent, new { f_index = 2001 });

        visitor.Ask(Op.UnlockedRoleTalent, new { f_index = 1001 });

        visitor.Refused(Code.AlreadyTaken, Op.UnlockedRoleTalent, new { f_index = 1001 });
        Assert.Equal([1001], visitor.LogIn().talent);
        Assert.Equal(150 - server.Tables._talentConfig[1001].price, visitor.Login.gold);
    }

    [Fact]
    public void A_name_is_free_once_then_paid_once_a_day_and_never_anothers()
    {
        var other = server.Visit("other");
        visitor.Refused(Code.NotUnderstood, Op.ReviseRoleData, Card(0, "no spaces"));
        Assert.Equal($"{server.Clock.GetUtcNow().ToUnixTimeMilliseconds()}", visitor.Ask<RoleCardReply>(Op.ReviseRoleData, Card(0, "Ada")).expireTime);
        // Names are compared without regard to case. Both refusals have code 20014, so the raw
        // answer is compared to tell a taken name from a change that comes too soon.
        Assert.Equal(new Answer(20014, "", "重复"), server.Post(Op.ReviseRoleData, other.Login.session, Card(0, "ADA")));
        server.Clock.Move(TimeSpan.FromHours(23));
        Assert.Equal(new Answer(20014, "", "超过"), server.Post(Op.ReviseRoleData, visitor.Login.session, Card(0, "英雄")));

        server.Clock.Move(TimeSpan.FromHours(1));
        visitor.Ask(Op.ReviseRoleData, Card(0, "英雄"));
        // "Ada" is free again only because the visitor has just given it up, so the order of these
        // two requests matters.
        other.Ask(Op.ReviseRoleData, Card(0, "Ada"));

        Assert.Equal(("英雄", 2, 0), (visitor.LogIn().nickName, visitor.Login.nickNameUpdateTimes, visitor.Login.diamonds));
        server.Clock.Move(TimeSpan.FromDays(1));
        // The first change was free and the second took the 100 diamonds. This refusal must not
        // reserve the name, which the other player takes next.
        visitor.Refused(Code.NotEnough, Op.ReviseRoleData, Card(0, "Poor"));
        other.Ask(Op.ReviseRoleData, Card(0, "Poor"));
    }

    [Fact]
    public void Avatars_come_by_grants_heroes_and_stages_and_only_owned_ones_are_worn()
    {
        Assert.Equal([601, 701], visitor.Ask<AvatarsReply>(Op.GetRoleAvatarList).avatars);
        visitor.Refused(Code.ConditionNotMet, Op.ReviseRoleData, Card(1, avatar: 612));
        // 701 is a frame and therefore unknown as an avatar, although the player owns it.
        visitor.Refused(Code.UnknownId, Op.ReviseRoleData, Card(1, avatar: 701));

        visitor.Reach(4);
        visitor.Grant(402, 1);
        visitor.Grant(707, 1);
        visitor.Ask(Op.ReviseRoleData, Card(1, avatar: 612));
        visitor.Ask(Op.ReviseRoleData, Card(2, avatarFrame: 707));

        // 707 was granted itself, while 602, 611 and 612 follow from the hero and the stages.
        // Sorting keeps the test independent of the order in which they came.
        Assert.Equal([601, 602, 611, 612, 701, 707], visitor.Ask<AvatarsReply>(Op.GetRoleAvatarList).avatars.Order());
        Assert.Equal((612, 707), (visitor.LogIn().avatar, visitor.Login.avatarFrame));
    }
}
