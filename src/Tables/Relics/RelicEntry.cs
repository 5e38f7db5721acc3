namespace Tovik.Tables;

/// <summary>The perks of relics and altar. How much each gives is its value in the table of perks.</summary>
public static class RelicEntry
{
    public const int WaterFromCrates = 17002;
    public const int EnergyFromBosses = 17004;
    public const int DamageAfterRelease = 17008;
    public const int Thorns = 17713;
    public const int SharperThorns = 17715;
    public const int DoubleHealing = 17725;
    public const int RoarSlows = 17733;
    public const int RoarStuns = 17735;
    public const int ChargeSpeed = 17742;
    public const int MoreChargeSpeed = 17744;
    public const int BoltsPierce = 17753;
    public const int BatHeals = 17763;
    public const int BatHealsMore = 17765;
    public const int LightStays = 17773;
    public const int LightBurnsMore = 17775;
    public const int FreeBlock = 17783;
    public const int BlockHeals = 17785;
    public const int MorningDew = 17793;
    public const int LongMorningDew = 17795;
    public const int Surge = 17803;
    public const int SmallSurge = 17805;
    public const int EnergyFromKills = 17813;
    public const int AgainstElites = 17815;
    public const int GemsAtArena = 17823;
    public const int AllGems = 17825;
    public const int GoldFromCriticalKills = 17833;

    /// <summary>These two serve the axe and the orb alike.</summary>
    public const int HalfHpOrSpeed = 17843;
    public const int QuarterHpOrHalfEnergy = 17845;

    public static readonly IReadOnlyList<int> CriticalDamage = [17831, 17834, 17835];

    /// <summary>Perks that add up, each kind with a hundred numbers of its own.</summary>
    public enum Sum { Attack = 171, Hp, AttackPercent, HpPercent, EnergyLimit, EnergyAMinute }

    /// <summary>Those count for whoever owns the relic; all others only while he wears it.</summary>
    public static bool CountsUnworn(int entryId) => Enum.IsDefined((Sum)(entryId / 100));

    /// <summary>Each perk counts as often as it stands in the list.</summary>
    public static int Total(this EntryConfig table, IEnumerable<int> entries, Sum kind) => entries.Where(id => id / 100 == (int)kind).Sum(id => table[id].value);
}
