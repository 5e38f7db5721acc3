using Tovik.Server;

namespace Tovik.Samples;

// Pets: he picks the fruit of their tree, merges whatever can be merged, raises the best and takes it along.
public sealed partial class Spender
{
    /// <summary>A full tree grows nothing.</summary>
    public void PickFruit()
    {
        if (HasPassed(GameParam.UnLockChapter_Pet))
            Do(Op.GetPetTreeExpReward, new { num = -1 });
    }

    private List<(OwnedPet Pet, PetInfo Row)> BestPetsFirst() =>
        [.. me.Of<Pets>().owned.Select(pet => (Pet: pet, Row: pet.RowIn(tables))).OrderByDescending(own => (own.Row.qualityIndex, own.Pet.level))];

    private void RaisePets()
    {
        PickFruit();
        foreach (var type in (int[])[0, PetTree.ForVideo, PetTree.WithWater])
            Repeat(() => Do(Op.PetTreeWater, new { type }));
        Do(Op.PetFastCompose);
        Repeat(MergePets);
        if (BestPetsFirst() is not [var (best, row), .. var others])
            return;
        Do(Op.PetFightChange, new { best.id });
        // What he leaves at home gives back all that its levels have cost.
        foreach (var (pet, _) in others.Where(own => own.Pet.level > 1))
            Do(Op.PetResetting, new { petId = pet.id });
        // Beside an Epic one the small ones will never be needed.
        if (!row.IsFastComposed && others.FindAll(own => own.Row.IsFastComposed) is { Count: > 0 } small)
            Do(Op.PetDecompose, new { petIds = small.ConvertAll(own => own.Pet.id) });
        for (var level = best.level; level < row.lvLimit && Do(Op.PetLevelUp, new { petId = best.id }); level++)
        {
        }
    }

    private bool MergePets()
    {
        var pets = BestPetsFirst();
        foreach (var (master, row) in pets)
        {
            // A better one is no material for a lesser.
            var materials = pets.Where(other => other.Pet != master && other.Pet.IsFree && tables._petConfig.Fits(row, other.Row)).Reverse().Take(row.MaterialCount).Select(other => other.Pet.id).ToList();
            if (materials.Count == row.MaterialCount && Do(Op.PetCompose, new { mainPetId = master.id, mergePetIds = materials }))
                return true;
        }
        return false;
    }
}
