namespace Tovik.Server;

/// <summary>The role's level and experience.</summary>
[Keeps(ItemKind.Experience)]
public sealed class Role : IKeeper, IInLogin
{
    public int level = 1;
    public int experience;

    /// <summary>The last level-up, whose diamonds a video may still double.</summary>
    public bool mayDouble;

    /// <summary>1 once the questionnaire was opened.</summary>
    public int survey;

    public int Held(Turn turn, int id) => experience;

    public void Add(Turn turn, int id, int number) => experience = Balances.Add(experience, number);

    public void Fill(Turn turn, LoginReply login) => (login.lv, login.expr, login.survey) = (level, experience, survey);

    /// <summary>One level at a time: the game shows each with its own reward.</summary>
    [Operation(Op.RoleLevelUp)]
    public LevelUpReply LevelUp(Turn turn)
    {
        var levels = turn.Tables._levelConfig;
        if (levels.GetInfo(level + 1) is null || experience < levels[level].exp)
            return new([], addLv: 0);
        var left = levels[level];
        experience -= left.exp;
        level++;
        mayDouble = true;
        turn.Count(Enums.TaskOverAllType.RoleLv, level);
        return Reward(turn, left.passAward);
    }

    [Operation(Op.GetLevelUpDoubleDiamond)]
    public LevelUpReply DoubleDiamonds(Turn turn)
    {
        turn.Need(level > 1, Code.ConditionNotMet);
        turn.Need(mayDouble, Code.AlreadyTaken);
        mayDouble = false;
        return Reward(turn, turn.Tables._levelConfig[level - 1].passAward.Where(award => award.itemId == Ledger.Diamond));
    }

    /// <summary>The player went to the questionnaire.</summary>
    [Operation(Op.QuestionIntervest)]
    public Reply OpenSurvey(Turn turn)
    {
        survey = 1;
        return Reply.Done;
    }

    private static LevelUpReply Reward(Turn turn, IEnumerable<AwardClassInfo> award) =>
        new(turn.Ledger.Grant(award).ConvertAll(item => new LevelReward(item.id, item.num)), addLv: 1);
}
