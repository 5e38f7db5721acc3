/*
 * Covers the pets of a player: levels and resets, decomposing, merging by hand and in bulk,
 * refining of skills, places in the bag and the choice of the fighter. A new player has pet 1, a
 * green fox, and pets granted through Own are numbered on from there, so the ids in the tests
 * depend on the order of the grants. Lock and Fight put pets into the states that protect them
 * from being used up, and Listed asks the server anew whenever it is read.
 */
using Tovik.Server;

namespace Tovik.Tests.Server;

public sealed class PetTests : IDisposable
{
    /// <summary>
    /// Consecutive ids are consecutive steps of the same animal, which PurpleFox + 1 relies on
    /// below.
    /// </summary>
    private const int GreenFox = 20102, BlueFox = 20103, PurpleFox = 20104, BlueBear = 20503, PurpleBear = 20504, FinestFox = 20115;

    private readonly TestServer server = TestServer.InMemory();
    private readonly Visitor visitor;

    public PetTests() => visitor = server.Visit();

    private PetsReply Listed => visitor.Ask<PetsReply>(Op.GetPetData);

    public void Dispose() => server.Dispose();

    [Fact]
    public void Everybody_owns_a_green_fox_with_one_skill_and_fifty_shards()
    {
        var list = Listed;
        Assert.Equal((0, 50, 30), (list.currentPet, list.petCoin, list.packageCellNum));
        var fox = Assert.Single(list.petBagList);
        Assert.Equal((1, GreenFox, 1, 0, 0, 2, 0, 1), (fox.id, fox.petId, fox.lv, fox.curPetCoin, fox.isLock, fox.quality, fox.qualityLevel, fox.skills.Count));
    }

    [Fact]
    public void A_level_costs_its_row_up_to_the_cap_and_a_reset_returns_it_all()
    {
        visitor.Grant(PetShards.Id, 10_000);
        for (var level = 2; level <= 20; level++)
        {
            var reply = visitor.Ask<PetLevelReply>(Op.PetLevelUp, new { petId = 1 });
            // Reaching a level costs five shards times that level: 10 for level 2, 100 for level
            // 20, 1,045 for all nineteen steps.
            Assert.Equal((level, 5 * level), (reply.lv, Assert.Single(reply.consumeItems).num));
        }
        // About 9,000 shards are left here, so it is the cap that refuses and not the price.
        visitor.Refused(Code.ConditionNotMet, Op.PetLevelUp, new { petId = 1 });
        Lock(1);
        visitor.Refused(Code.ConditionNotMet, Op.PetResetting, new { petId = 1 });
        Lock(1, 0);
        var spent = Listed.petBagList[0].curPetCoin;
        Assert.Equal(spent, visitor.Ask<PetResetReply>(Op.PetResetting, new { petId = 1 }).petCoin);
        // All is back: the 50 shards of the beginning and the 10,000 granted. At level 1 there is
        // nothing to return, hence the refusal that follows.
        Assert.Equal((10_050, 1), (Listed.petCoin, Listed.petBagList[0].lv));
        visitor.Refused(Code.ConditionNotMet, Op.PetResetting, new { petId = 1 });
    }

    [Fact]
    public void Only_free_pets_are_decomposed_each_once_and_their_levels_come_back_in_one_sum()
    {
        // These become pets 2, 3 and 4. With 2 fighting and 3 locked, only 1 and 4 are free.
        Own(GreenFox, BlueFox, BlueFox);
        Fight(2);
        Lock(3);
        visitor.Ask<PetLevelReply>(Op.PetLevelUp, new { petId = 1 });
        // An empty list or a repeated id is malformed, while a list that names the fighter or the
        // locked pet is well formed but not allowed.
        foreach (int[] refused in (int[][])[[], [1, 1], [1, 2], [1, 3]])
            visitor.Refused(refused is [] or [1, 1] ? Code.NotUnderstood : Code.ConditionNotMet, Op.PetDecompose, new { petIds = refused });
        visitor.Refused(Code.UnknownId, Op.PetDecompose, new { petIds = (int[])[1, 99] });
        // Pet 1 was free in several refused lists and is still here, so a list is carried out as a
        // whole or not at all.
        Assert.Equal(4, Listed.petBagList.Count);
        // The 10 is what level 2 had cost pet 1; 20 and 60 are for the two pets themselves. The
        // sum comes as a single item.
        Assert.Equal([new Item(PetShards.Id, 20 + 10 + 60)], visitor.Ask<ItemsReply>(Op.PetDecompose, new { petIds = (int[])[4, 1] }).items);
        Assert.Equal([2, 3], Listed.petBagList.Select(pet => pet.id));
    }

    [Fact]
    public void A_master_keeps_its_id_level_and_skills_and_learns_one_more_with_its_quality()
    {
        Own(GreenFox, GreenFox);
        Fight(2);
        visitor.Ask<PetLevelReply>(Op.PetLevelUp, new { petId = 1 });
        var before = Listed.petBagList[1];
        // Pet 2 fights and may still be the master, whereas materials are used up. The 10 returned
        // are the shards spent on the level of pet 1.
        var reply = visitor.Ask<PetComposeReply>(Op.PetCompose, new { mainPetId = 2, mergePetIds = (int[])[1, 3] });
        Assert.Equal((10, 2, BlueFox, 1), (reply.returnCoin, reply.mainPet.id, reply.mainPet.petId, reply.mainPet.lv));
        Assert.Equal((before.skills[0], 2), (reply.mainPet.skills[0], reply.mainPet.skills.Count));
        // Because the master keeps its id, it remains the current pet after the merge.
        Assert.Equal((2, 1), (Listed.currentPet, Listed.petBagList.Count));
    }

    /// <summary>1 and 2 are green foxes, 3 a locked one, 4 a blue fox; 5 and 6 purple at their first step, 7 purple +1, 8 at the top.</summary>
    [Theory]
    [InlineData(true, 3, 1, 2)]
    [InlineData(true, 7, 5)]
    [InlineData(true, 5, 6)]
    [InlineData(false, 1, 2, 3)]
    [InlineData(false, 1, 2, 4)]
    [InlineData(false, 1, 2)]
    [InlineData(false, 1, 2, 2)]
    [InlineData(false, 1, 1, 2)]
    [InlineData(false, 5, 7)]
    [InlineData(false, 5, 5)]
    [InlineData(false, 8, 5)]
    public void Materials_are_others_that_fit_and_may_be_used_up(bool merges, int mainPetId, params int[] mergePetIds)
    {
        // These are pets 2 to 8 in this order. Green takes two green materials and the purple
        // cases that succeed take one, which may be another animal, as with fox 5 and bear 6. The
        // refused lists hold a locked pet, a wrong quality, too few, a repeated id or the master
        // itself, or ask for more than the top. A lock does not bar a master: 3 is locked and
        // merges.
        Own(GreenFox, GreenFox, BlueFox, PurpleFox, PurpleBear, PurpleFox + 1, FinestFox);
        Lock(3);
        if (merges)
            visitor.Ask<PetComposeReply>(Op.PetCompose, new { mainPetId, mergePetIds });
        else
            visitor.Refused(Code.ConditionNotMet, Op.PetCompose, new { mainPetId, mergePetIds });
    }

    [Fact]
    public void A_quick_merge_spares_who_is_locked_or_fights_and_goes_on_as_long_as_it_can()
    {
        Own(BlueBear, BlueBear, BlueBear);
        Lock(2);
        Lock(3);
        // Only bear 4 is free, one short of the two materials that a blue master needs.
        visitor.Refused(Code.ConditionNotMet, Op.PetFastCompose);
        Lock(3, 0);
        var reply = visitor.Ask<PetFastComposeReply>(Op.PetFastCompose);
        // With 3 unlocked, 3 and 4 are used up for bear 2, which rises although it is locked.
        Assert.Equal((2, PurpleBear), (Assert.Single(reply.upgrade).id, reply.upgrade[0].petId));
        Own([.. Enumerable.Repeat(GreenFox, 8)]);
        Fight(7);
        reply = visitor.Ask<PetFastComposeReply>(Op.PetFastCompose);
        // Nine green foxes make three blue ones and these one purple, so eight are used up. The
        // fighter, 7, is the one that remains.
        Assert.Equal((8, 7, PurpleFox), (reply.merged.Count, Assert.Single(reply.upgrade).id, reply.upgrade[0].petId));
        Assert.Equal(7, Listed.currentPet);
    }

    [Fact]
    public void Refining_keeps_what_is_locked_changes_all_else_and_can_be_taken_back_once()
    {
        Own(20107);
        visitor.Grant(Ledger.Gold, 100_000);
        visitor.Grant(Ledger.Diamond, 1000);
        var old = Listed.petBagList[1].skills;
        Assert.Equal(4, old.Count);
        // The locked skills are named in reverse order to show that they keep their places in the
        // pet whatever the order of the request.
        var reply = visitor.Ask<PetRefineReply>(Op.PetSkillRefining, new { petId = 2, locked = (int[])[old[2], old[0]] });
        Assert.Equal([new(Ledger.Gold, 3000), new(Ledger.Diamond, 50)], reply.items);
        Assert.Equal((old[0], old[2]), (reply.skills[0], reply.skills[2]));
        Assert.True(reply.skills[1] != old[1] && reply.skills[3] != old[3]);
        var kinds = server.Tables._petSkillConfig;
        // Four distinct kinds among four skills: new ones may not double the kind of another,
        // locked or not.
        Assert.Equal(4, reply.skills.Select(skill => kinds[skill].skillTypeId).Distinct().Count());
        Assert.Equal(reply.skills, Listed.petBagList[1].skills);
        visitor.Ask(Op.PetRefliningResetting, new { petId = 2 });
        Assert.Equal(old, Listed.petBagList[1].skills);
        visitor.Refused(Code.AlreadyTaken, Op.PetRefliningResetting, new { petId = 2 });
        // Refused are locking all four, which leaves nothing to change, naming one skill twice,
        // and naming one that the pet does not have.
        foreach (int[] locked in (int[][])[[.. old], [old[0], old[0]], [999]])
            visitor.Refused(Code.ConditionNotMet, Op.PetSkillRefining, new { petId = 2, locked });
    }

    [Fact]
    public void A_place_costs_its_price_and_only_pets_that_are_owned_fight()
    {
        visitor.Grant(Ledger.Diamond, 30);
        var diamonds = visitor.Held(Ledger.Diamond);
        // The grant makes sure of at least one round. From 130 diamonds, four places at a constant
        // 30 leave 10, too few for a fifth.
        for (; diamonds >= 30; diamonds -= 30)
            Assert.Equal([new Item(Ledger.Diamond, 30)], visitor.Ask<PetCellReply>(Op.OpenPetCell).consumeItems);
        visitor.Refused(Code.NotEnough, Op.OpenPetCell);
        visitor.Refused(Code.UnknownId, Op.PetFightChange, new { id = 99 });
        Fight(1);
        // Id 0 is no pet; it takes the fighter off, unlike the unknown 99.
        Fight(0);
        Assert.Equal(0, Listed.currentPet);
    }

    private void Own(params int[] pets)
    {
        foreach (var pet in pets)
            visitor.Grant(pet, 1);
    }

    private void Lock(int id, int isLock = 1) => visitor.Ask(Op.PetLockedChange, new { id, isLock });

    private void Fight(int id) => visitor.Ask(Op.PetFightChange, new { id });
}
