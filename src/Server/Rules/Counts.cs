using static Tovik.Tables.Enums.TaskOverAllType;

namespace Tovik.Server;

/// <summary>All that an account has ever done, kept from its first day so that later goals start from the truth.</summary>
public sealed class Counts : ICounting
{
    public Dictionary<Enums.TaskOverAllType, long> totals = [];

    /// <summary>Each item that was ever granted.</summary>
    public HashSet<int> won = [];

    /// <summary>These report where one stands, not what was added: the highest counts.</summary>
    public static bool IsRecord(Enums.TaskOverAllType what) =>
        what is LevelPass_Main or RoleLv or Equipment_LvMax or WearUp_Total or TovikSkill_Region or TovikSkill_Rune or TovikSkill_Sword;

    public long Total(Enums.TaskOverAllType what) => totals.GetValueOrDefault(what);

    public void Count(Turn turn, Enums.TaskOverAllType what, int number) => totals[what] = IsRecord(what) ? Math.Max(Total(what), number) : Total(what) + number;
}
