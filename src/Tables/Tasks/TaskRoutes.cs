using System.Collections.Frozen;
using static Tovik.Tables.Enums.TaskOverAllType;

namespace Tovik.Tables;

/// <summary>Which tasks count what the player does. Game and server both go by it.</summary>
public static class TaskRoutes
{
    // A column for each TaskList; 0 stands where that list doesn't count it.
    private static readonly FrozenDictionary<Enums.TaskOverAllType, int[]> Numbers = new Dictionary<Enums.TaskOverAllType, int[]>
    {
        [LogIn] = [0, 1, 0, 0, 0, 0], // the server's alone, which knows the days
        [PowCut] = [2, 0, 11, 0, 0, 0],
        [EnemyKill] = [3, 15, 13, 0, 12, 5],
        [EnemyKill_Boss] = [0, 16, 0, 0, 0, 0],
        [OpenBox] = [4, 8, 5, 5, 6, 0],
        [OpenBox_High] = [0, 9, 0, 0, 0, 0],
        [Result_Main] = [0, 2, 1, 0, 0, 0],
        [Result_Challenge] = [0, 0, 2, 0, 0, 0],
        [Result_Success] = [0, 0, 12, 0, 0, 0],
        [LevelPass_Main] = [0, 0, 0, 0, 2, 0],
        [MainLevel_Start] = [0, 0, 0, 0, 20, 3],
        [RoleLv] = [0, 0, 0, 0, 3, 0],
        [ShopBuy_Daily] = [0, 3, 3, 0, 0, 0],
        [Equipment_LvUp] = [0, 0, 4, 0, 18, 0],
        [Equipment_LvMax] = [0, 4, 0, 0, 11, 0],
        [Equipment_Compose] = [0, 5, 0, 0, 19, 0],
        [NewEquipment_Qua2] = [0, 0, 0, 0, 8, 0],
        [NewEquipment_Qua3] = [0, 0, 0, 0, 9, 0],
        [NewEquipment_Qua4] = [0, 0, 0, 0, 10, 0],
        [NewEquipment_Big4] = [0, 6, 0, 0, 0, 0],
        [NewEquipment_Big5] = [0, 7, 0, 0, 0, 0],
        [OffLine_Normal] = [0, 10, 6, 0, 0, 0],
        [OffLine_Fast] = [0, 11, 7, 3, 7, 0],
        [OffLine_TotalTime] = [0, 0, 0, 0, 17, 0],
        [Talent_LvUp] = [0, 12, 8, 0, 0, 0],
        [Talent_LvUp_Normal] = [0, 0, 0, 0, 4, 0],
        [Talent_LvUp_High] = [0, 0, 0, 0, 5, 0],
        [Video] = [0, 13, 9, 4, 0, 0],
        [PayTimes] = [0, 14, 0, 0, 0, 0],
        [OpenPetBox] = [0, 0, 0, 2, 28, 0],
        [RaffleNum] = [0, 0, 0, 6, 0, 0],
        [TovikSkill_Region] = [0, 0, 0, 0, 13, 0],
        [TovikSkill_Rune] = [0, 0, 0, 0, 14, 0],
        [TovikSkill_Sword] = [0, 0, 0, 0, 15, 0],
        [WearUp_Total] = [0, 0, 0, 0, 16, 0],
        [DiamondCut] = [0, 0, 10, 0, 21, 0],
        [PetLvUp] = [0, 0, 14, 0, 0, 0],
        [PetRafining] = [0, 0, 15, 0, 0, 0],
        [WaterTree] = [0, 0, 16, 0, 22, 0],
        [DailyTaskScore] = [0, 0, 0, 0, 0, 4],
        [SeasonGameTimes] = [0, 0, 0, 0, 25, 0],
        [PowerCut2048] = [0, 0, 0, 0, 23, 0],
        [ScoreAdd2048] = [0, 0, 0, 0, 24, 0],
        [AltarLevelUp] = [0, 0, 0, 0, 26, 0],
        [HeroLevelUp] = [0, 0, 0, 0, 27, 0],
    }.ToFrozenDictionary();

    private static readonly FrozenDictionary<(TaskList List, int Number), Enums.TaskOverAllType> Events = Numbers
        .SelectMany(row => Of(row.Key), (row, route) => (route, row.Key))
        .ToDictionary(pair => pair.route, pair => pair.Key)
        .ToFrozenDictionary();

    /// <summary>The lists that count it, and under which number.</summary>
    public static IEnumerable<(TaskList List, int Number)> Of(Enums.TaskOverAllType what) =>
        Numbers.GetValueOrDefault(what, []).Index().Where(column => column.Item > 0).Select(column => ((TaskList)column.Index, column.Item));

    /// <summary>What a list counts under a number; null when nothing feeds such a task.</summary>
    public static Enums.TaskOverAllType? EventOf(TaskList list, int number) => Events.TryGetValue((list, number), out var what) ? what : null;

    /// <summary>All that a list counts.</summary>
    public static IEnumerable<Enums.TaskOverAllType> EventsOf(TaskList list) => Numbers.Keys.Where(what => Numbers[what][(int)list] > 0);

    /// <summary>These report where one stands, not what was added: the highest counts.</summary>
    public static bool IsRecord(Enums.TaskOverAllType what) =>
        what is LevelPass_Main or RoleLv or Equipment_LvMax or WearUp_Total or TovikSkill_Region or TovikSkill_Rune or TovikSkill_Sword;

    /// <summary>A total after one more report.</summary>
    public static long Add(Enums.TaskOverAllType what, long total, long number) => IsRecord(what) ? Math.Max(total, number) : total + number;
}
