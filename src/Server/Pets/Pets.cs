/*
 * Keeps a player's pets and pet shards and answers the requests about them: fighting, locking,
 * levels, skills, merging and the size of the bag. Pets and shards come in through Add, which
 * gives each new pet its id and first skills. Requests find pets by that id, check the conditions
 * with turn.Need and take prices through the ledger. Whatever removes a pet or resets its level
 * also gives back the shards its levels have cost, which are worked out from the level and not
 * stored.
 */
namespace Tovik.Server;

/// <summary>The pets, in the order in which they were won, and the shards.</summary>
[Keeps(ItemKind.Pet, ItemKind.PetPiece)]
public sealed class Pets : IKeeper, IStanding
{
    private const int FirstPet = 20102;
    private const int FirstShards = 50;

    public List<OwnedPet> owned = [];
    public int shards;

    /// <summary>The open places of the bag. What comes without a chest is kept beyond them.</summary>
    public int cells;

    /// <summary>An id is given once in an account and never again.</summary>
    public int lastId;

    /// <summary>Everybody has a fox. Who opened the chest of the stage that leads to the pets before they came finds its foxes here.</summary>
    public void Begin(Turn turn)
    {
        cells = turn.Constants.startPackageCellNum;
        // Without a record of that stage the count is null, the comparison is false and there is
        // one fox.
        var foxes = turn.Of<Stages>().records.GetValueOrDefault(GameParam.UnLockChapter_Pet)?.chests.Count > 0 ? 3 : 1;
        turn.Ledger.Grant([new Item(FirstPet, foxes), new Item(PetShards.Id, FirstShards)]);
    }

    /// <summary>
    /// Pets aren't counted here: an id of a pet gives 0.
    /// </summary>
    public int Held(Turn turn, int id) => Items.KindOf(id) == ItemKind.PetPiece ? shards : 0;

    /// <summary>
    /// Doesn't look at the room in the bag; NeedRoom is a check of its own for callers to make
    /// beforehand.
    /// </summary>
    public void Add(Turn turn, int id, int number)
    {
        if (Items.KindOf(id) == ItemKind.PetPiece)
        {
            shards = Balances.Add(shards, number);
            return;
        }
        turn.Need(turn.Tables._petConfig.GetInfo(id) is not null, Code.UnknownId);
        for (var i = 0; i < number; i++)
        {
            // Counting up before use makes the first id 1, so 0 stays free to mean no pet. Learn
            // needs petId set, as the row tells how many skills there are.
            var pet = new OwnedPet { id = ++lastId, petId = id };
            pet.Learn(turn);
            owned.Add(pet);
        }
    }

    /// <summary>
    /// Goes by the ids in Counts.won, not by the pets in owned.
    /// </summary>
    public bool HasPetForm(Turn turn, int formId) =>
        turn.Of<Counts>().won.Any(id => Items.KindOf(id) == ItemKind.Pet && turn.Tables._petConfig.GetInfo(id)?.formId == formId);

    /// <summary>For chests, boxes and eggs that may hold pets: refuses unless each opening has a free place.</summary>
    public void NeedRoom(Turn turn, int openings) => turn.Need(cells - owned.Count >= openings, Code.NoRoom);

    [Operation(Op.GetPetData)]
    public PetsReply List(Turn turn) => new(owned.Find(pet => pet.fights)?.id ?? 0, shards, cells, owned.ConvertAll(pet => pet.ToEntry(turn.Tables)));

    /// <param name="id">0 for none.</param>
    [Operation(Op.PetFightChange)]
    public Reply Fight(Turn turn, int id)
    {
        var chosen = id == 0 ? null : owned.ById(id);
        // Every pet is set anew, which keeps at most one fighting; with 0 chosen is null and none
        // does.
        foreach (var pet in owned)
            pet.fights = pet == chosen;
        return Reply.Done;
    }

    [Operation(Op.PetLockedChange)]
    public Reply Lock(Turn turn, int id, int isLock)
    {
        turn.Need(isLock is 0 or 1, Code.NotUnderstood);
        owned.ById(id).isLocked = isLock == 1;
        return Reply.Done;
    }

    [Operation(Op.PetLevelUp)]
    public PetLevelReply RaiseLevel(Turn turn, int petId)
    {
        var pet = owned.ById(petId);
        turn.Need(pet.level < pet.RowIn(turn.Tables).lvLimit, Code.ConditionNotMet);
        // The price stands in the row of the level being reached: from 3 to 4 the pet pays the
        // pieceValue of row 4.
        var paid = turn.Ledger.Pay(PetShards.Id, turn.Tables._petLevelConfig[++pet.level].pieceValue);
        turn.Count(Enums.TaskOverAllType.PetLvUp);
        return new(pet.level, shards, [paid]);
    }

    [Operation(Op.PetResetting)]
    public PetResetReply Reset(Turn turn, int petId)
    {
        var pet = owned.ById(petId);
        turn.Need(pet.level > 1 && !pet.isLocked, Code.ConditionNotMet);
        // The refund reads the level, so it must come before the level goes back to 1.
        var back = Refund(turn, [pet]);
        pet.level = 1;
        return new(back);
    }

    [Operation(Op.PetDecompose)]
    public ItemsReply Decompose(Turn turn, List<int> petIds)
    {
        // A repeated id would have its shards summed twice below though just one pet goes.
        turn.Need(petIds.Count > 0 && petIds.Distinct().Count() == petIds.Count, Code.NotUnderstood);
        var spent = petIds.ConvertAll(owned.ById);
        turn.Need(spent.TrueForAll(pet => pet.IsFree), Code.ConditionNotMet);
        owned.RemoveAll(spent.Contains);
        // Each pet gives its row's piece value plus what its levels cost: two pets worth 10 each,
        // one with 30 spent on it, bring 50.
        return new([turn.Ledger.Grant(PetShards.Id, spent.Sum(pet => pet.RowIn(turn.Tables).decomposePiece + pet.SpentIn(turn.Tables)))]);
    }

    [Operation(Op.PetCompose)]
    public PetComposeReply Compose(Turn turn, int mainPetId, List<int> mergePetIds)
    {
        // The rules for materials are those that OwnedPet gives through IMerging. The pets in gone
        // still carry their levels, from which the refund is worked out.
        var (pet, gone) = owned.Merge(turn, mainPetId, mergePetIds);
        return new(Refund(turn, gone), pet.ToEntry(turn.Tables));
    }

    [Operation(Op.PetFastCompose)]
    public PetFastComposeReply FastCompose(Turn turn)
    {
        var (risen, gone) = owned.MergeEquals(turn);
        return new(Refund(turn, gone), gone.ConvertAll(pet => pet.id), risen.ConvertAll(pet => pet.ToEntry(turn.Tables)));
    }

    [Operation(Op.OpenPetCell)]
    public PetCellReply OpenCell(Turn turn)
    {
        turn.Need(cells < turn.Constants.limitPackageCellNum, Code.ConditionNotMet);
        cells++;
        return new(turn.Ledger.Pay([turn.Constants.lockCellPrice]));
    }

    /// <param name="locked">The skills that stay.</param>
    [Operation(Op.PetSkillRefining)]
    public PetRefineReply Refine(Turn turn, int petId, List<int> locked)
    {
        var pet = owned.ById(petId);
        // The locked entries are ids of skills that the pet has, each once, and fewer than it has,
        // so at least one slot is drawn anew.
        turn.Need(locked.Count < pet.skills.Count && locked.Distinct().Count() == locked.Count && locked.TrueForAll(pet.skills.Contains), Code.ConditionNotMet);
        List<AwardClassInfo> price = [turn.Constants.rafiningGoldPay];
        // The list is indexed by the number of locked skills less one: two locked skills cost its
        // second entry.
        if (locked.Count > 0)
            price.Add(new() { itemId = Ledger.Diamond, number = turn.Constants.rafiningDiamondList[locked.Count - 1] });
        var paid = turn.Ledger.Pay(price);
        // This also saves the old skills in skillsBefore, which KeepOld needs.
        pet.Refine(turn, locked);
        turn.Count(Enums.TaskOverAllType.PetRafining);
        return new(paid, pet.skills);
    }

    /// <summary>The skills from before the last refining come back, once. What it cost does not.</summary>
    [Operation(Op.PetRefliningResetting)]
    public Reply KeepOld(Turn turn, int petId)
    {
        var pet = owned.ById(petId);
        // Empty before the first refining, after a restore and after a merge, so there is nothing
        // to bring back then.
        turn.Need(pet.skillsBefore.Count > 0, Code.AlreadyTaken);
        (pet.skills, pet.skillsBefore) = (pet.skillsBefore, []);
        return Reply.Done;
    }

    /// <summary>Returns the shards that their levels have cost.</summary>
    private static int Refund(Turn turn, List<OwnedPet> spent)
    {
        var back = spent.Sum(pet => pet.SpentIn(turn.Tables));
        turn.Ledger.Grant(PetShards.Id, back);
        return back;
    }
}
