namespace Tovik.Game;

/// <summary>All that a player brings into a run: the ids of his perks, and his pet with its skills.</summary>
public sealed record Loadout(IReadOnlyCollection<int> Entries, IReadOnlyList<int> PetSkills, int PetLevel = 0, int PetLevelLimit = 0, bool IsPrivileged = false)
{
    private const int SpellHero = 402;

    private static readonly int[] Spells = [7021, 7022, 7023];

    /// <summary>What he wears and owns, as far as it counts in this kind of stage.</summary>
    public static Loadout Owned(Enums.StageType stage)
    {
        var profile = PlayerDataMgr.Instance;
        HashSet<int> entries =
        [
            .. EquipmentDataMgr.Instance.GetOnWearEntryList(), .. profile.GetHeroEntryList(), .. profile.GetMainTalentTypeList(),
            .. RuneDataMgr.Instance.GetRuneEntryList(),
        ];
        if (entries.Contains(Perks.LearnsSpells))
            entries.UnionWith(profile.GetHeroEntryListByHeroId(SpellHero).Intersect(Spells));
        if (stage == Enums.StageType.DailyChallenge)
            entries.UnionWith(GameInsideData.Instance.DayEntries);
        var pet = PetDataMgr.Instance.GetFightingPet();
        var limit = pet == null ? 0 : ConfigAssetsMgr.Instance._petConfig.GetInfo(pet.petId)?.lvLimit ?? 0;
        var isPrivileged = stage == Enums.StageType.BoxStage && BoxStageDataMgr.Instance.priRecord.isOpen;
        return new(entries, PetDataMgr.Instance.GetFightingPetSkillList(), pet?.lv ?? 0, limit, isPrivileged);
    }
}
