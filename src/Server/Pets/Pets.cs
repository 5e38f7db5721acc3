namespace Tovik.Server;

/// <summary>The pets, in the order in which they were won, and the shards.</summary>
[Keeps(ItemKind.Pet, ItemKind.PetPiece)]
public sealed partial class Pets : IKeeper, IStanding
{
    private const int FirstPet = 20102;
    private const int FirstShards = 50;

    public List<OwnedPet> owned = [];
    public int shards;

    /// <summary>0 while none fights.</summary>
    public int fighting;

    /// <summary>The open places of the bag. What comes without a chest is kept beyond them.</summary>
    public int cells;

    /// <summary>An id is given once in an account and never again.</summary>
    public int lastId;

    /// <summary>Everybody has a fox. Who opened the chest of the stage that leads to the pets before they came finds its foxes here.</summary>
    public void Begin(Turn turn)
    {
        cells = turn.Constants.startPackageCellNum;
        var foxes = turn.Of<Stages>().records.GetValueOrDefault(GameParam.UnLockChapter_Pet)?.chests.Count > 0 ? 3 : 1;
        turn.Ledger.Grant([new Item(FirstPet, foxes), new Item(PetShards.Id, FirstShards)]);
    }

    public int Held(Turn turn, int id) => Items.KindOf(id) == ItemKind.PetPiece ? shards : 0;

    public void Add(Turn turn, int id, int number)
    {
        if (Items.KindOf(id) == ItemKind.PetPiece)
        {
            shards = Balances.Add(shards, number);
            return;
        }
        var row = turn.Tables._petConfig.GetInfo(id) ?? throw new Refusal(Code.UnknownId);
        for (var i = 0; i < number; i++)
        {
            var pet = new OwnedPet { id = ++lastId, petId = id };
            owned.Add(pet);
            Learn(turn, pet, row.skillNum);
        }
    }

    public bool HasPetForm(Turn turn, int formId) =>
        turn.Of<Counts>().won.Any(id => Items.KindOf(id) == ItemKind.Pet && turn.Tables._petConfig.GetInfo(id)?.formId == formId);

    /// <summary>For chests, boxes and eggs that may hold pets: refuses unless each opening has a free place.</summary>
    public void NeedRoom(Turn turn, int openings) => turn.Need(cells - owned.Count >= openings, Code.NoRoom);

    [Operation(Op.GetPetData)]
    public PetsReply List(Turn turn) => new(fighting, shards, cells, owned.ConvertAll(pet => Entry(turn, pet)));

    /// <param name="id">0 for none.</param>
    [Operation(Op.PetFightChange)]
    public Reply Fight(Turn turn, int id)
    {
        fighting = id == 0 ? 0 : Owned(id).id;
        return Reply.Done;
    }

    [Operation(Op.PetLockedChange)]
    public Reply Lock(Turn turn, int id, int isLock)
    {
        turn.Need(isLock is 0 or 1, Code.NotUnderstood);
        Owned(id).isLocked = isLock == 1;
        return Reply.Done;
    }

    [Operation(Op.PetLevelUp)]
    public PetLevelReply RaiseLevel(Turn turn, int petId)
    {
        var pet = Owned(petId);
        turn.Need(pet.level < RowOf(turn, pet).lvLimit, Code.ConditionNotMet);
        var paid = turn.Ledger.Pay(PetShards.Id, turn.Tables._petLevelConfig[++pet.level].pieceValue);
        turn.Count(Enums.TaskOverAllType.PetLvUp);
        return new(pet.level, shards, [paid]);
    }

    [Operation(Op.PetResetting)]
    public PetResetReply Reset(Turn turn, int petId)
    {
        var pet = Owned(petId);
        turn.Need(pet.level > 1 && !pet.isLocked, Code.ConditionNotMet);
        var back = Refund(turn, [pet]);
        pet.level = 1;
        return new(back);
    }

    [Operation(Op.PetDecompose)]
    public ItemsReply Decompose(Turn turn, List<int> petIds)
    {
        turn.Need(petIds.Count > 0 && petIds.Distinct().Count() == petIds.Count, Code.NotUnderstood);
        var spent = petIds.ConvertAll(Owned);
        turn.Need(spent.TrueForAll(IsFree), Code.ConditionNotMet);
        owned.RemoveAll(spent.Contains);
        return new([turn.Ledger.Grant(PetShards.Id, spent.Sum(pet => RowOf(turn, pet).decomposePiece + SpentOn(turn, pet)))]);
    }

    [Operation(Op.OpenPetCell)]
    public PetCellReply OpenCell(Turn turn)
    {
        turn.Need(cells < turn.Constants.limitPackageCellNum, Code.ConditionNotMet);
        cells++;
        return new(turn.Ledger.Pay([turn.Constants.lockCellPrice]));
    }

    private static PetInfo RowOf(Turn turn, OwnedPet pet) => turn.Tables._petConfig[pet.petId];

    private static int SpentOn(Turn turn, OwnedPet pet) => turn.Tables._petLevelConfig.Spent(pet.level);

    private static PetEntry Entry(Turn turn, OwnedPet pet)
    {
        var row = RowOf(turn, pet);
        return new(pet.id, pet.petId, pet.level, SpentOn(turn, pet), pet.isLocked ? 1 : 0, (int)row.quality, row.childQua, pet.skills);
    }

    /// <summary>Returns the shards that their levels have cost.</summary>
    private static int Refund(Turn turn, List<OwnedPet> spent)
    {
        var back = spent.Sum(pet => SpentOn(turn, pet));
        turn.Ledger.Grant(PetShards.Id, back);
        return back;
    }

    private OwnedPet Owned(int id) => owned.Find(pet => pet.id == id) ?? throw new Refusal(Code.UnknownId);

    /// <summary>It may be used up.</summary>
    private bool IsFree(OwnedPet pet) => !pet.isLocked && pet.id != fighting;
}
