namespace Tovik.Tables;

/// <summary>A perk, as equipment, runes, heroes, relics and daily runs carry it.</summary>
public sealed record EntryInfo : IKeyedRow<EntryInfo>
{
    /// <summary>A hero's perk that raises the gold of a stage's award.</summary>
    public const int VictoryGold = 7513;

    /// <summary>A daily buff with which each level-up brings so many skills.</summary>
    public const int TwoPicks = 8003;

    /// <summary>A daily buff that brings so many weapons in their last form.</summary>
    public const int RedWeapons = 8004;

    public int index;
    public int entryId;
    public Enums.EntryType type;
    public int value; // most perks are known to the code by their number alone
    public int desId;
    public string destribe = "";

    public int Key => entryId;

    public static EntryInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        entryId = c.Int(1),
        type = (Enums.EntryType)c.Int(2),
        value = c.Int(3),
        desId = c.Int(4),
        destribe = c.Text(5),
    };
}
