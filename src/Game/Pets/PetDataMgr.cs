namespace Tovik.Game;

/// <summary>The player's pets, and the one that fights with him. They come only with the server's list and with the answers to what is done with them.</summary>
public sealed partial class PetDataMgr
{
    /// <summary>By the unique id, in the order in which they were won.</summary>
    public OrderedDictionary<int, PetRecord> petDic = [];

    /// <summary>0 while none fights.</summary>
    public int curFightId;

    /// <summary>The open places of the bag.</summary>
    public int petCellNum = ConfigAssetsMgr.Instance.GetCommonParam().startPackageCellNum;

    /// <summary>The power of the pet that fights, as it was last shown and as it is.</summary>
    public (int before, int now) powRec;

    /// <summary>A pet has changed: its level, its lock, its skills, or who fights.</summary>
    public event Action? OnPetInfoRefreshAction;

    /// <summary>Another pet was picked to be refined.</summary>
    public event Action<int>? OnPetComposeSelectAction;

    public static PetDataMgr Instance => Mirror.Of<PetDataMgr>();

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    public PetRecord? GetFightingPet() => GetPetRecord(curFightId);

    public PetRecord? GetPetRecord(int id) => petDic.TryGetValue(id, out var pet) ? pet : null;

    public List<int> GetFightingPetSkillList() => GetFightingPet()?.skillList ?? [];

    /// <summary>The free places of the bag. Who opens a chest with pets needs one for each opening; below that there is a tip.</summary>
    public int ResidueCellNum() => petCellNum - petDic.Count - addPetNum;

    /// <summary>The highest level of a pet, at least 1.</summary>
    public int GetMaxLevel() => petDic.Values.Select(pet => pet.lv).Append(1).Max();

    /// <summary>The highest quality of a pet, at least 1.</summary>
    public int GetMaxQuality() => petDic.Values.Select(pet => (int)(pet.Row?.quality ?? Enums.PetQuality.White)).Append(1).Max();

    public void LoadingPetData(PetsReply reply)
    {
        petDic.Clear();
        foreach (var pet in reply.petBagList)
            petDic.TryAdd(pet.id, PetRecord.Of(pet));
        curFightId = reply.currentPet;
        petPieceNum = reply.petCoin;
        petCellNum = reply.packageCellNum;
        addPetNum = 0;
        CalculatePetPower();
        ResetPetPower();
        TAStatisticsControl.Instance.SetSuperProperties();
        OnPetPieceRefreshAction.Raise();
        Changed();
    }

    /// <param name="id">0 for none.</param>
    public void FightUp(int id)
    {
        if (id != 0 && !petDic.ContainsKey(id))
            return;
        curFightId = id;
        CalculatePetPower();
        Changed();
    }

    public void LockedPet(int id, bool isLocked)
    {
        if (GetPetRecord(id) is not { } pet)
            return;
        pet.isLocked = isLocked;
        Changed();
    }

    public void LevelUp(int id, int lv)
    {
        if (GetPetRecord(id) is not { } pet)
            return;
        TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.PetLvUp, lv - pet.lv);
        pet.lv = lv;
        CalculatePetPower();
        Changed();
    }

    public void ResettingPet(int id)
    {
        if (GetPetRecord(id) is not { } pet)
            return;
        pet.lv = 1;
        CalculatePetPower();
        Changed();
    }

    public void Reflining(int id, List<int> skills)
    {
        if (GetPetRecord(id) is not { } pet)
            return;
        pet.skillList = skills;
        Changed();
    }

    public void Decompose(IEnumerable<int> ids)
    {
        foreach (var id in ids)
            petDic.Remove(id);
        Changed();
    }

    /// <summary>Takes over the answer to a merge.</summary>
    public void Composed(IEnumerable<int> gone, IEnumerable<PetEntry> risen)
    {
        foreach (var id in gone)
            petDic.Remove(id);
        foreach (var pet in risen)
            petDic[pet.id] = PetRecord.Of(pet);
        CalculatePetPower();
        Changed();
    }

    public void LockedCell()
    {
        petCellNum++;
        Changed();
    }

    public void SelectForRefining(int id) => OnPetComposeSelectAction.Raise(id);

    /// <summary>The change was shown.</summary>
    public void ResetPetPower() => powRec.before = powRec.now;

    private void CalculatePetPower() => powRec.now = GetFightingPet()?.Power ?? 0;

    private void Changed()
    {
        OnPetInfoRefreshAction.Raise();
        EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
    }
}
