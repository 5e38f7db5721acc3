namespace Tovik.Tables;

/// <summary>A level of an attack that a fighting pet knows.</summary>
public sealed record PetAtkSkillInfo : IKeyedRow<PetAtkSkillInfo>
{
    public int index;
    public int skillId;
    public Enums.PetSkillType type;
    public int lv;
    public int m_nameId;
    public string m_Name = "";
    public int m_desId;
    public string describe = "";
    public int attactPower; // percent of an attack at the hero's first level
    public float duration;
    public int num;
    public float size;
    public float cd;
    public float speed;
    public int penetrate;
    public float repelCoefficent;
    public float upValue; // added for each level
    public int moveType;
    public int rotateType;
    public string iconName = "";

    public int Key => skillId;

    /// <summary>Hundredths of the pet's power that a hit deals when the hero has reached a level in the run.</summary>
    public int PercentAt(int heroLevel) => (int)MathF.Round(upValue * (heroLevel - 1) + attactPower);

    public static PetAtkSkillInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        skillId = c.Int(1),
        type = (Enums.PetSkillType)c.Int(2),
        lv = c.Int(3),
        m_nameId = c.Int(4),
        m_Name = c.Text(5),
        m_desId = c.Int(6),
        describe = c.Text(7),
        attactPower = c.Int(8),
        duration = c.Float(9),
        num = c.Int(10),
        size = c.Float(11),
        cd = c.Float(12),
        speed = c.Float(13),
        penetrate = c.Int(14),
        repelCoefficent = c.Float(15),
        upValue = c.Float(16),
        moveType = c.Int(17),
        rotateType = c.Int(18),
        iconName = c.Text(19),
    };
}
