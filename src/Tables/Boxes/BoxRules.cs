namespace Tovik.Tables;

/// <summary>What game and server must agree on about the time boxes.</summary>
public static class BoxRules
{
    /// <summary>The product that is the privilege, and the box that it brings each day.</summary>
    public const int Privilege = 207;
    public const int DailyBox = 503;

    /// <summary>The VIP privilege by which boxes take less time, in percent.</summary>
    public const int ShorterWait = 9;

    /// <summary>The value of a perk; 0 without the privilege.</summary>
    public static int PerkOf(this ConfigTables tables, BoxPerk perk, bool isPrivileged) =>
        isPrivileged ? tables._PetPrivilegeConfig.GetInfo((int)perk)?.value ?? 0 : 0;

    /// <summary>How many boxes may ripen or wait to be opened before another can begin.</summary>
    public static int BoxesAtOnce(this ConfigTables tables, bool isPrivileged) => Math.Max(1, tables.PerkOf(BoxPerk.BoxesAtOnce, isPrivileged));

    /// <summary>How many a day there are of each kind.</summary>
    public static int MopUpsOf(this ConfigTables tables, MopUp kind, bool isPrivileged) => kind switch
    {
        MopUp.Free => 1 + tables.PerkOf(BoxPerk.MopUps, isPrivileged),
        MopUp.Video => 1,
        _ => tables.GetCommonParam().mopUpTime,
    };

    /// <param name="used">Those of today that were paid with diamonds.</param>
    public static int MopUpPrice(this ConfigTables tables, int used) => tables.GetCommonParam().mopUpCost + used * tables.GetCommonParam().mopUpCostUp;

    /// <summary>What a box costs at once, after the discount.</summary>
    /// <param name="fullPrice">That of <see cref="PetBoxInfo.PriceAtOnce"/>.</param>
    public static int Discounted(this ConfigTables tables, int fullPrice, bool isPrivileged) =>
        (int)Math.Round(fullPrice * (100 - tables.PerkOf(BoxPerk.Discount, isPrivileged)) / 100m);

    /// <summary>The boxes that a run can bring: one for each group of bosses.</summary>
    public static int BoxesIn(this ConfigTables tables, StageInfo stage) => tables._waveEnemyConfig.WavesOf(stage).Count(wave => wave.HasBosses);

    /// <summary>When the last of so many comes, in seconds of the run.</summary>
    public static float SecondsTo(this ConfigTables tables, StageInfo stage, int boxes) =>
        tables._waveEnemyConfig.WavesOf(stage).Where(wave => wave.HasBosses).Take(boxes).LastOrDefault()?.startRunTime ?? 0;

    /// <summary>The pets that a box may hold: how likely each quality is, and who has it.</summary>
    public static List<(int Percent, List<int> Ids)> PetsIn(this ConfigTables tables, PetBoxInfo box) =>
        [.. box.showProbabilyList_Pet.Select((percent, at) => (Common.ParseInt(percent), tables._petConfig.GetInfoList(Enums.PetQuality.Green + at, 0)))];

    /// <summary>The same for its equipment. The super pieces are left to the shop's chests.</summary>
    public static List<(int Percent, List<int> Ids)> PiecesIn(this ConfigTables tables, PetBoxInfo box) =>
        [.. box.showProbabilyList_Eq.Select((percent, at) => (Common.ParseInt(percent), tables._equipmentConfig.GetInfoList(Enums.EquipmentQuality.White + at)
            .FindAll(id => !tables._equipmentConfig[id].isSuperEquipment)))];

    /// <summary>The pets of which the golden egg holds one.</summary>
    public static List<int> PetsInEgg(this ConfigTables tables) => tables._petConfig.GetInfoList(Enums.PetQuality.Orange, 0);
}
