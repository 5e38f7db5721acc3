namespace Tovik.Tables;

/// <summary>A hero: his grades, perks and growth.</summary>
public sealed record HeroInfo : IKeyedRow<HeroInfo>
{
    public const int AttributeGift = 1;
    public const int WeaponGift = 2;

    public int index;
    public int heroId;
    public List<int> heroGrade = []; // the grade that unlocks each perk of skillList
    public List<int> levelLimit = []; // the highest level in each grade; it also unlocks a perk of skillList_Lv
    public int pieceId;
    public List<int> costNum = []; // pieces: first to own him, then for each grade
    public List<int> skillList = [];
    public List<int> skillList_Lv = [];
    public int nameId;
    public int mesId;
    public Enums.HeroQuality qua;
    public string skillIconName = "";
    public int skillNameId;
    public int skillType; // the kind of his gift
    public int heroBasePower;
    public int heroBaseHp;
    public float growpPrecent; // how much of a level counts for him
    public int exclusiveWeaponId; // 0: none
    public int unlockeId;

    public int Key => heroId;

    public int TopGrade => heroGrade.Count;

    public int TopLevel => levelLimit[^1];

    /// <summary>The highest level that he can reach in a grade.</summary>
    public int LevelCap(int grade) => levelLimit[Math.Clamp(grade - 1, 0, levelLimit.Count - 1)];

    /// <summary>The crests that lead from a grade to the next; from grade 0 they unlock him. Null at the top.</summary>
    public int? GradePrice(int grade) => grade >= 0 && grade < TopGrade ? costNum[grade] : null;

    /// <summary>The perks that his grade has unlocked, then those of his level.</summary>
    public IEnumerable<int> PerksAt(int grade, int level) =>
        skillList.Where((_, i) => grade >= heroGrade[i]).Concat(skillList_Lv.Where((_, i) => level >= levelLimit[i]));

    /// <summary>Such a perk acts for whichever hero is played.</summary>
    public static bool IsSharedPerk(int entryId) => entryId is >= 7500 and <= 7999;

    public static HeroInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        heroId = c.Int(1),
        heroGrade = c.Ints(2, '/'),
        levelLimit = c.Ints(3, '/'),
        pieceId = c.Int(4),
        costNum = c.Ints(5, '/'),
        skillList = c.IntsOrZero(6, '/'),
        skillList_Lv = c.IntsOrZero(7, '/'),
        nameId = c.Int(8),
        mesId = c.Int(9),
        qua = (Enums.HeroQuality)c.Int(10),
        skillIconName = c.Text(11),
        skillNameId = c.Int(12),
        skillType = c.Int(13),
        heroBasePower = c.Int(14),
        heroBaseHp = c.Int(15),
        growpPrecent = c.Float(16),
        exclusiveWeaponId = c.Int(17),
        unlockeId = c.Int(18),
    };
}
