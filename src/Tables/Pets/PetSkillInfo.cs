/*
 * Holds one passive skill, which Parse fills from a table row by the position of its cells.
 */
namespace Tovik.Tables;

/// <summary>A passive skill of a pet.</summary>
public sealed record PetSkillInfo : IKeyedRow<PetSkillInfo>
{
    public int index;
    public int skillTypeId;
    public int skillQua;
    public int addValue;
    public string name = "";
    public int nameId;
    public string mes = "";
    public int mesId; // takes addValue
    public string iconName = "";
    public string loadIconName = "";
    public int weight;
    public int qualityNameId;

    /// <summary>
    /// PetSkillConfig.RandomSkill draws from 1 up to and including KeyCount; for each such number
    /// to find a row, the indexes must run from 1 without gaps.
    /// </summary>
    public int Key => index;

    public static PetSkillInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        skillTypeId = c.Int(1),
        skillQua = c.Int(2),
        addValue = c.Int(3),
        name = c.Text(4),
        nameId = c.Int(5),
        mes = c.Text(6),
        mesId = c.Int(7),
        iconName = c.Text(8),
        loadIconName = c.Text(9),
        weight = c.Int(10),
        qualityNameId = c.Int(11),
    };
}
