namespace Tovik.Tables;

/// <summary>A pet at one step of its quality.</summary>
public sealed record PetInfo : IKeyedRow<PetInfo>
{
    public int index;
    public int petId;
    public int formId; // the pet; each step of its quality is a row
    public Enums.PetQuality quality;
    public int childQua; // the step within the quality
    public string name = "";
    public int nameId;
    public int lvLimit;
    public int baseValue;
    public int upValue; // power for each level
    public int audioSkillId;
    public int skillNum; // passive skills
    public List<int> composeMats = []; // what a composition takes: 1 any of that quality, 2 the same pet; how many
    public int decomposePiece;

    /// <summary>The rank of this step among those of the pet: the id's last digits.</summary>
    public int qualityIndex;

    public int Key => petId;

    /// <summary>Quick merges stop where a pet becomes dear.</summary>
    public bool IsFastComposed => quality < Enums.PetQuality.Purple;

    public int MaterialCount => composeMats[1];

    public int Power(int level) => baseValue + upValue * (level - 1);

    public static PetInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        petId = c.Int(1),
        qualityIndex = Common.ParseInt(c.Text(1).AsSpan().Trim()[3..]),
        formId = c.Int(2),
        quality = (Enums.PetQuality)c.Int(3),
        childQua = c.Int(4),
        name = c.Text(5),
        nameId = c.Int(6),
        lvLimit = c.Int(7),
        baseValue = c.Int(8),
        upValue = c.Int(9),
        audioSkillId = c.Int(10),
        skillNum = c.Int(11),
        composeMats = c.Ints(12, '/'),
        decomposePiece = c.Int(13),
    };
}
