namespace Tovik.Game;

/// <summary>The player's pets, and the one that fights with him.</summary>
public sealed partial class PetDataMgr
{
    public Dictionary<int, PetRecord> petDic = [];
    public int curFightId;

    public static PetDataMgr Instance => Mirror.Of<PetDataMgr>();

    public PetRecord? GetFightingPet() => petDic.GetValueOrDefault(curFightId);

    public List<int> GetFightingPetSkillList() => GetFightingPet()?.skillList ?? [];
}
