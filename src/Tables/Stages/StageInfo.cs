namespace Tovik.Tables;

/// <summary>A stage: its waves, ground, rewards and challenge.</summary>
public sealed record StageInfo : IKeyedRow<StageInfo>
{
    /// <summary>A challenge is fought in this many difficulties, one after the other.</summary>
    public const int ChallengeLevels = 3;

    public const int Handicaps = 4;

    /// <summary>The handicap that gives attack and HP of the enemies, in percent.</summary>
    public const int EnemyStrength = 2;

    /// <summary>The handicap of the last difficulty: how many more enemies there are, in percent, and how many of each boss.</summary>
    public const int EnemyNumber = 3;

    public int stageId;
    public int desId;
    public string decs = "";
    public int startWaveId; // the waves from here to endWaveId
    public int endWaveId;
    public float hpGrowp; // times the HP of its enemies
    public float powerGrowp;
    public List<AwardClassInfo> passAward = []; // for passing it
    public int goldMax;
    public string iconName = "";
    public string templateName = "";
    public int bounds_x; // 0: open on this axis
    public int bounds_z;
    public List<ChallengeParam> challengeInfoList = [];
    public List<AwardClassInfo> difficulityAward_1 = [];
    public List<AwardClassInfo> difficulityAward_2 = [];
    public List<AwardClassInfo> difficulityAward_3 = [];
    public string challengeIconName = "";
    public string fogColor = "";
    public int boxProbabilityId; // what its crates give
    public List<int> newSkillList = []; // weapons that runs offer from here on
    public bool isHaveChallenge;
    public int chapterId;
    public int unitId; // its place within the chapter
    public int boxStageDropId; // what a box stage gives

    public int Key => stageId;

    /// <summary>The gold that a victory pays, without what lies in the field.</summary>
    public int VictoryGold => passAward.Where(award => award.itemId == (int)Enums.CurrencyType.Gold).Sum(award => award.number);

    /// <summary>The box for a difficulty of its challenge; empty for one that doesn't exist.</summary>
    public List<AwardClassInfo> ChallengeAward(int difficulty) => difficulty switch
    {
        1 => difficulityAward_1,
        2 => difficulityAward_2,
        3 => difficulityAward_3,
        _ => [],
    };

    public static StageInfo Parse(Cells c) => new()
    {
        stageId = c.Int(0),
        desId = c.Int(1),
        decs = c.Text(2),
        startWaveId = c.Int(3),
        endWaveId = c.Int(4),
        hpGrowp = c.Percent(5),
        powerGrowp = c.Percent(6),
        passAward = c.GroupsOrZero<AwardClassInfo>(7),
        goldMax = c.Int(8),
        iconName = c.Text(9),
        templateName = c.Text(10),
        bounds_x = c.Int(11),
        bounds_z = c.Int(12),
        challengeInfoList = ParseProp(c, 13),
        difficulityAward_1 = c.Groups<AwardClassInfo>(14),
        difficulityAward_2 = c.Groups<AwardClassInfo>(15),
        difficulityAward_3 = c.Groups<AwardClassInfo>(16),
        challengeIconName = c.Text(17),
        fogColor = c.Text(18),
        boxProbabilityId = c.Int(19),
        newSkillList = c.IntsOrZero(20, ','),
        isHaveChallenge = c.Flag(21),
        chapterId = c.Int(22),
        unitId = c.Int(23),
        boxStageDropId = c.Has(24) ? c.Int(24) : 0,
    };

    /// <summary>A handicap as that difficulty has it. Behind all others stands how strong the enemies of the last one are.</summary>
    public ChallengeParam Handicap(int line, int difficulty) =>
        challengeInfoList[line == EnemyStrength && difficulty == ChallengeLevels && challengeInfoList.Count > Handicaps ? Handicaps : line];

    private static List<ChallengeParam> ParseProp(Cells c, int column)
    {
        var pairs = new List<ChallengeParam>();
        foreach (var group in c.Texts(column, '/'))
        {
            if (Common.ParseCommaStringToInt(group, ',') is [var x, var y, ..])
                pairs.Add(new ChallengeParam { param_x = x, param_y = y });
            else
                c.Warn(column, "数据错误！！！");
        }
        return pairs;
    }
}
