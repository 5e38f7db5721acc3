namespace Tovik.Tables;

/// <summary>A level of a weapon.</summary>
public sealed record WeaponSkillInfo : ILevelledRow<WeaponSkillInfo, Enums.WeaponType>
{
    /// <summary>The level of the last form.</summary>
    public const int RedLevel = 6;

    public const int LastPlainLevel = RedLevel - 1;

    public int index;
    public Enums.WeaponType type;
    public int level;
    public int nameId;
    public string name = "";
    public int attactPower; // 100: one attack of the hero
    public float duration;
    public int num;
    public float size;
    public float cd;
    public float speed;
    public int penetrate; // enemies that a shot passes through
    public int desId;
    public string des = "";
    public string spriteName = "";
    public float repelCoefficent;
    public int redMust; // the attribute that the last form needs
    public float limitCd; // what reductions leave of it
    public float attackInterval; // seconds between hits of what stays on the field
    public int exclusivesTab; // 1: belongs to a hero

    public Enums.WeaponType Type => type;
    public int Level => level;

    public bool IsLastForm => IsLastFormAt(level);

    /// <summary>It enters a run only as what the hero carries, and so is never offered as a new one.</summary>
    public bool IsCarried => (int)type is 4 or 9 or (>= 12 and <= 15) or 18 or (>= 22 and <= 24);

    public bool IsOfHero => exclusivesTab == 1;

    public static bool IsLastFormAt(int level) => level >= RedLevel;

    public static WeaponSkillInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        type = (Enums.WeaponType)c.Int(1),
        level = c.Int(2),
        nameId = c.Int(3),
        name = c.Text(4),
        attactPower = c.Int(5),
        duration = c.Float(6),
        num = c.Int(7),
        size = c.Float(8),
        cd = c.Float(9),
        speed = c.Float(10),
        penetrate = c.Int(11),
        desId = c.Int(12),
        des = c.Text(13),
        spriteName = c.Text(14),
        repelCoefficent = c.Float(15),
        redMust = c.Int(16),
        limitCd = c.Float(17),
        attackInterval = c.Float(18),
        exclusivesTab = c.Int(19),
    };
}
