namespace Tovik.Tables;

/// <summary>A piece of equipment at one step of its quality.</summary>
public sealed record EquipmentInfo : IKeyedRow<EquipmentInfo>
{
    public int index;
    public int equipmentId;
    public Enums.EquipmentQuality quality;
    public int qualityLevel; // the step within the quality
    public int baseValue;
    public int upValue; // for each level
    public List<int> entryList = [];
    public int maxLevel;
    public int m_nameId;
    public string m_Name = "";
    public int m_desId;
    public string describe = "";
    public string iconName = "";
    public int price;
    public int tovikSkillId; // the weapon that a run begins with
    public bool isSuperEquipment;

    /// <summary>The id says it all: 101 12 03 is the third step of the twelfth weapon.</summary>
    public Enums.EquipmentType type;
    public int bodyIndex;
    public int qualityIndex;

    public int Key => equipmentId;

    /// <summary>Weapon, necklace and gloves add attack, the rest HP.</summary>
    public bool AddsPower => type <= Enums.EquipmentType.Glove;

    /// <summary>Three equal pieces below purple merge without a choice to make.</summary>
    public bool IsFastComposed => quality < Enums.EquipmentQuality.Purple;

    /// <summary>How many other pieces a merge uses up.</summary>
    public int MaterialCount => IsFastComposed ? 2 : 1;

    /// <summary>Any design of its slot may serve it as material; otherwise only its equals.</summary>
    public bool TakesAnyBody => (quality, qualityLevel) is (Enums.EquipmentQuality.Purple, < 2) or (Enums.EquipmentQuality.Orange, < 3) or (Enums.EquipmentQuality.Red, _);

    /// <summary>The same number for all designs of one slot at one step.</summary>
    public int Rank => (int)type * 100 + qualityIndex;

    /// <summary>What tasks count when it is won or merged.</summary>
    public IReadOnlyList<Enums.TaskOverAllType> TaskEvents => qualityIndex switch
    {
        2 => [Enums.TaskOverAllType.NewEquipment_Qua2],
        3 => [Enums.TaskOverAllType.NewEquipment_Qua3],
        4 => [Enums.TaskOverAllType.NewEquipment_Qua4, Enums.TaskOverAllType.NewEquipment_Big4],
        > 4 => [Enums.TaskOverAllType.NewEquipment_Big4, Enums.TaskOverAllType.NewEquipment_Big5],
        _ => [],
    };

    /// <summary>The attack or HP that it adds at a level.</summary>
    public int ValueAt(int level) => baseValue + upValue * (level - 1);

    /// <summary>Quick wear trades the levels of two pieces when the old one has more, since they cost the same on every piece of a slot.</summary>
    public bool TakesOver(int level, int worn) => worn > level && worn <= maxLevel;

    public static EquipmentInfo Parse(Cells c) => new()
    {
        index = c.Number,
        equipmentId = c.Int(1),
        type = (Enums.EquipmentType)Common.ParseInt(c.Text(1).AsSpan().Trim()[..3]),
        bodyIndex = Common.ParseInt(c.Text(1).AsSpan().Trim()[3..5]),
        qualityIndex = Common.ParseInt(c.Text(1).AsSpan().Trim()[5..]),
        quality = (Enums.EquipmentQuality)c.Int(2),
        qualityLevel = c.Int(3),
        baseValue = c.Int(4),
        upValue = c.Int(5),
        entryList = [.. c.IntsOrZero(6, ',').Take(c.Int(2) - 1)], // each quality above the first brings one more
        maxLevel = c.Int(7),
        m_nameId = c.Int(8),
        m_Name = c.Text(9),
        m_desId = c.Int(10),
        describe = c.Text(11),
        iconName = c.Text(12),
        price = c.Int(13),
        tovikSkillId = c.Int(14),
        isSuperEquipment = c.Flag(15),
    };
}
