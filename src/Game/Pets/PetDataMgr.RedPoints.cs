namespace Tovik.Game;

// What the player could do with his pets. The menu asks at every change, so they are counted, never compared in pairs.
public sealed partial class PetDataMgr
{
    /// <summary>By row: how many there are, and how many of them may be used up.</summary>
    private readonly Dictionary<int, (int Held, int Free)> heldOfRow = [];

    /// <summary>May the second pet serve the first as material? The master itself is not ruled out.</summary>
    public bool IsCheckCompose(int mainOnlyId, int checkOnlyId) =>
        GetPetRecord(mainOnlyId)?.Row is { } master && GetPetRecord(checkOnlyId) is { Row: { } material } pet && IsFree(pet) && Tables._petConfig.Fits(master, material);

    /// <summary>There are materials enough for this pet.</summary>
    public bool IsCheckPetCompose(int onlyIndex)
    {
        if (GetPetRecord(onlyIndex) is not { Row: { } row } master || Tables._petConfig.NextOf(row) == null)
            return false;
        var missing = row.MaterialCount;
        foreach (var pet in petDic.Values)
            if (pet != master && IsFree(pet) && pet.Row is { } material && Tables._petConfig.Fits(row, material) && --missing == 0)
                return true;
        return false;
    }

    /// <summary>Something can be merged now.</summary>
    public bool CheckEveryOneComposePet()
    {
        Count();
        foreach (var (petId, (held, _)) in heldOfRow)
        {
            var row = Tables._petConfig[petId];
            if (Tables._petConfig.NextOf(row) == null)
                continue;
            // Whoever is no material himself leaves all of them to be used; else he is one of them.
            var (all, free) = (0, 0);
            foreach (var (otherId, other) in heldOfRow)
                if (Tables._petConfig.Fits(row, Tables._petConfig[otherId]))
                    (all, free) = (all + other.Held, free + other.Free);
            var isAmongThem = Tables._petConfig.Fits(row, row);
            if (free >= row.MaterialCount && (!isAmongThem || heldOfRow[petId].Free < held || free > row.MaterialCount))
                return true;
        }
        return false;
    }

    /// <summary>Three equal pets are there of which two may be used up.</summary>
    public bool IsCheckFastCompose()
    {
        Count();
        foreach (var (petId, (held, free)) in heldOfRow)
            if (Tables._petConfig.CanFastCompose(Tables._petConfig[petId], held, free))
                return true;
        return false;
    }

    /// <summary>He has the shards for its next level, and it may rise.</summary>
    public bool CanLevelUp(PetRecord pet) =>
        pet.lv < pet.Row?.lvLimit && Tables._petLevelConfig.GetInfo(pet.lv + 1) is { } next && petPieceNum >= next.pieceValue;

    /// <summary>This pet is finer than the one that fights.</summary>
    public bool CheckHighPetWearUp(int onlyId) =>
        GetPetRecord(onlyId) is { } pet && (GetFightingPet() is not { } fighting || pet.Row?.qualityIndex > fighting.Row?.qualityIndex);

    public bool CheckPetRedPoint()
    {
        if (GetFightingPet() is not { } fighting)
            return petDic.Count > 0;
        if (CanLevelUp(fighting))
            return true;
        foreach (var pet in petDic.Values)
            if (pet.Row?.qualityIndex > fighting.Row?.qualityIndex)
                return true;
        return CheckEveryOneComposePet();
    }

    /// <summary>It may be used up.</summary>
    public bool IsFree(PetRecord pet) => !pet.isLocked && pet.id != curFightId;

    private void Count()
    {
        heldOfRow.Clear();
        foreach (var pet in petDic.Values)
        {
            if (pet.Row == null)
                continue;
            var (held, free) = heldOfRow.GetValueOrDefault(pet.petId);
            heldOfRow[pet.petId] = (held + 1, IsFree(pet) ? free + 1 : free);
        }
    }
}
