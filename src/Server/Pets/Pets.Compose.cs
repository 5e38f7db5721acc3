/*
 * Merges pets into the next row, either with the materials a player names or, in FastCompose,
 * group by group for as long as NextEquals finds one. Both ways end in Merge, which raises the
 * master and removes the materials, and then refund the shards spent on the removed pets.
 */
namespace Tovik.Server;

// Merging: the master keeps its id, its level and its skills, and becomes the next row.
public sealed partial class Pets
{
    [Operation(Op.PetCompose)]
    public PetComposeReply Compose(Turn turn, int mainPetId, List<int> mergePetIds)
    {
        var pet = Owned(mainPetId);
        var row = RowOf(turn, pet);
        // The master's id is counted in, so neither a repeated material nor the master itself
        // passes: master 5 with [5, 7] has 2 distinct ids where 3 are needed.
        turn.Need(mergePetIds.Count == row.MaterialCount && mergePetIds.Append(mainPetId).Distinct().Count() == mergePetIds.Count + 1, Code.ConditionNotMet);
        var used = mergePetIds.ConvertAll(Owned);
        turn.Need(used.TrueForAll(material => IsFree(material) && turn.Tables._petConfig.Fits(row, RowOf(turn, material))), Code.ConditionNotMet);
        Merge(turn, pet, used);
        return new(Refund(turn, used), Entry(turn, pet));
    }

    [Operation(Op.PetFastCompose)]
    public PetFastComposeReply FastCompose(Turn turn)
    {
        List<OwnedPet> risen = [], gone = [];
        // A risen master counts among the equals of its new row, so it can rise again or be used
        // up in a later round.
        while (NextEquals(turn) is [var master, .. var materials])
        {
            Merge(turn, master, materials);
            risen.Add(master);
            gone.AddRange(materials);
        }
        turn.Need(gone.Count > 0, Code.ConditionNotMet);
        // Except leaves out masters that were used up later, and also repeats, so a pet that rose
        // twice is sent once, in its final state.
        return new(Refund(turn, gone), gone.ConvertAll(pet => pet.id), [.. risen.Except(gone).Select(pet => Entry(turn, pet))]);
    }

    /// <summary>Enough equal pets for one merge, of the lowest step that has them: first the one that is most worth keeping, then the least trained.</summary>
    private List<OwnedPet>? NextEquals(Turn turn) => owned
        .GroupBy(pet => pet.petId, (id, same) => (Row: turn.Tables._petConfig[id], Same: same.OrderByDescending(pet => (pet.id == fighting, pet.isLocked, pet.level)).ToList()))
        .Where(equal => turn.Tables._petConfig.CanFastCompose(equal.Row, equal.Same.Count, equal.Same.Count(IsFree)))
        .OrderBy(equal => equal.Row.qualityIndex)
        .Select(equal => (List<OwnedPet>)[equal.Same[0], .. equal.Same[^equal.Row.MaterialCount..]])
        .FirstOrDefault();

    private void Merge(Turn turn, OwnedPet master, List<OwnedPet> materials)
    {
        // The row must change before Learn, which fills the slots of the new one.
        master.petId = turn.Tables._petConfig.NextOf(RowOf(turn, master))!.petId;
        master.skillsBefore = [];
        Learn(turn, master, RowOf(turn, master).skillNum);
        owned.RemoveAll(materials.Contains);
    }
}
