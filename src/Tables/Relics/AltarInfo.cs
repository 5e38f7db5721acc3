namespace Tovik.Tables;

/// <summary>A level of the altar that holds the relics.</summary>
public sealed record AltarInfo : IKeyedRow<AltarInfo>
{
    /// <summary>The energy with which every run begins.</summary>
    public const int FirstEnergy = 40;

    public int lv;
    public int power;
    public int hp;
    public int bluePower;
    public int grow; // energy a minute
    public List<AwardClassInfo> matersList = []; // for the next level
    public List<int> entryList = [];
    public List<int> slotList = []; // active and passive relics

    public int Key => lv;

    public static AltarInfo Parse(Cells c) => new()
    {
        lv = c.Int(0),
        power = c.Int(1),
        hp = c.Int(2),
        bluePower = c.Int(3),
        grow = c.Int(4),
        matersList = c.Groups<AwardClassInfo>(5),
        entryList = c.IntsOrZero(6, ','),
        slotList = c.Ints(7, ','),
    };
}
