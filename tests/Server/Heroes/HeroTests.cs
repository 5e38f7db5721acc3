/*
 * Tests how heroes are unlocked, promoted, raised in level and dressed. Every test has a new
 * visitor on an in-memory server and grants him the goods that the step needs. Prices are read
 * from the server's tables, not written down here, and List asks for the heroes again at each use
 * to compare the outcome. Refusals are mostly tried with enough goods in hand, so that the code
 * names the rule and not an empty purse.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class HeroTests : IDisposable
{
    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor visitor;

    public HeroTests() => visitor = server.Visit();

    private HeroesReply List => visitor.Ask<HeroesReply>(Op.GetHeroSkinData);

    public void Dispose() => server.Dispose();

    [Fact]
    public void Crests_unlock_and_promote_a_hero_to_his_top_grade()
    {
        var (hero, prices) = (new { heroId = 403 }, server.Tables._heroConfig[403].costNum);
        visitor.Refused(Code.NotEnough, Op.HeroUnlocked_Normal, hero);
        // Covers every price and leaves 500 over, so neither the locked hero nor the top grade is
        // refused for lack of crests.
        visitor.Grant(303, prices.Sum() + 500);
        Assert.All((Op[])[Op.ChangeHeroId, Op.HeroSkinLevelUp_Grade, Op.HeroSkinLevelUp_Small], op => visitor.Refused(Code.ConditionNotMet, op, hero));

        Assert.Equal(new PiecesReply(new(303, prices[0])), visitor.Ask(Op.HeroUnlocked_Normal, hero));
        visitor.Refused(Code.AlreadyTaken, Op.HeroUnlocked_Normal, hero);
        // The first price was paid for unlocking; each of the others pays for one grade.
        foreach (var price in prices.Skip(1))
            Assert.Equal(new PiecesReply(new(303, price)), visitor.Ask(Op.HeroSkinLevelUp_Grade, hero));
        visitor.Refused(Code.ConditionNotMet, Op.HeroSkinLevelUp_Grade, hero);
        Assert.Same(Reply.None, visitor.Ask(Op.ChangeHeroId, hero));

        Assert.Equal((new HeroEntry(403, 5, 1, "1", "40301", 40301), 500, 403), (List.heroList[403], List.heroPart[303], List.userHero));
        // Unlocking the hero also brings an avatar.
        Assert.Contains(603, visitor.Ask<AvatarsReply>(Op.GetRoleAvatarList).avatars);
    }

    [Fact]
    public void A_hero_rises_to_the_cap_of_his_grade_for_the_price_of_each_level()
    {
        var hero = new { heroId = 401 };
        visitor.Refused(Code.NotEnough, Op.HeroSkinLevelUp_Small, hero);
        visitor.Grant(12, 100_000);
        visitor.Grant(2, 100_000);

        // The requests are sent while Sum runs through the sequence, so it must be enumerated just
        // once. The 19 rises lead from level 1 to 20, and of the goods paid item 12 alone is added
        // up.
        var paid = Enumerable.Range(1, 19).SelectMany(_ => visitor.Ask<PaidReply>(Op.HeroSkinLevelUp_Small, hero).items).Where(item => item.id == 12).Sum(item => item.num);

        visitor.Refused(Code.ConditionNotMet, Op.HeroSkinLevelUp_Small, hero);
        // A row holds the price for leaving its level, so rows 1 to 19 pay for reaching 20.
        Assert.Equal(Enumerable.Range(1, 19).Sum(level => server.Tables._heroLevelConfig[level].blueList[0].number), paid);
        Assert.Equal((20, 100_000 - paid), (List.heroList[401].lv, List.heroCoin));
    }

    [Fact]
    public void A_skin_can_be_bought_for_a_locked_hero_and_is_worn_once_he_is_there()
    {
        var (skin, row) = (new { heroId = 402, skinId = 40202 }, server.Tables._HeroSkinConfig[40202]);
        // Twice the price, so that the second purchase fails because the skin is owned and not
        // because pieces are missing.
        visitor.Grant(row.skinPieceId, 2 * row.costNum);
        // The skin belongs to hero 402, so under 401 it is unknown.
        visitor.Refused(Code.UnknownId, Op.HeroUnlocked_Skin, skin with { heroId = 401 });

        Assert.Equal(new PiecesReply(new(row.skinPieceId, row.costNum)), visitor.Ask(Op.HeroUnlocked_Skin, skin));

        // The hero is still locked at grade 0 and keeps his first skin on, although both are
        // listed as owned.
        Assert.Equal(new HeroEntry(402, 0, 1, "0", "40201,40202", 40201), List.heroList[402]);
        visitor.Refused(Code.AlreadyTaken, Op.HeroUnlocked_Skin, skin);
        visitor.Refused(Code.ConditionNotMet, Op.ChangeHeroSkinId, skin);
        visitor.Refused(Code.ConditionNotMet, Op.ChangeHeroSkinId, skin with { heroId = 401 });
        // Granting the item with the hero's id unlocks him, and then the skin can be worn.
        visitor.Grant(402, 1);
        visitor.Ask(Op.ChangeHeroSkinId, skin);
        Assert.Equal(new HeroEntry(402, 1, 1, "1", "40201,40202", 40202), List.heroList[402]);
    }
}
