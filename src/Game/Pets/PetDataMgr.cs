namespace Tovik.Game;

/// <summary>The player's pets. None of them fights yet.</summary>
public sealed partial class PetDataMgr
{
    public int curFightId;

    public static PetDataMgr Instance => Mirror.Of<PetDataMgr>();

    public List<int> GetFightingPetSkillList() => [];
}
