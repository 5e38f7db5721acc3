namespace Tovik.Tests.Game.Battle;

/// <summary>The one place where tests dress a hero.</summary>
internal static class Outfit
{
    public const int PetLevel = 20;

    /// <summary>Gives the hero on the field these perks and no others.</summary>
    public static void Wear(params int[] ids) => Player.Instance.TakeUp(new(ids, []));

    /// <summary>Gives him a pet with one skill of that kind and strength, and these perks.</summary>
    public static void Pet(int kind, int value, params int[] ids)
    {
        ConfigAssetsMgr.Instance._petSkillConfig = new() { lists = [new() { index = 1, skillTypeId = kind, addValue = value }] };
        Player.Instance.TakeUp(new(ids, [1], PetLevel, 50));
    }

    /// <summary>The player wears these pieces, from the next run on.</summary>
    public static void Own(params int[] pieces) =>
        EquipmentDataMgr.Instance.LoadingData(new LoginReply { equipment = [.. pieces.Select((piece, i) => new EquipmentEntry(i + 1, piece, 1, true))] });

    /// <summary>The player wears the lowest runes that have these perks, from the next run on.</summary>
    public static void OwnRunes(params int[] perks)
    {
        var runes = RuneDataMgr.Instance;
        var rows = perks.Select(perk => ConfigAssetsMgr.Instance._RuneConfig.Rows.First(row => row.entryList.Contains(perk)));
        foreach (var row in rows.OrderByDescending(row => row.qualityIndex).DistinctBy(row => row.skillId))
            runes.AddRune(new() { onlyId = row.runeId, runeIndex = row.runeId, positionId = runes.GetNoneWearSlot(row.type) });
    }

    /// <summary>His own pet fights with these skills, from the next run on.</summary>
    public static void OwnPet(params int[] skills)
    {
        var pets = PetDataMgr.Instance;
        pets.petDic[pets.curFightId = 1] = new() { lv = PetLevel, skillList = [.. skills] };
    }
}
