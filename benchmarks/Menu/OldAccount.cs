/*
 * Builds the replies of a server for a player who has finished and claimed everything, then
 * measures how long they take to read and how long his red points take to answer. Measure writes
 * the replies to the wire's form first, loads them again and again, clears the avatars and only
 * then asks. The replies are filled from the game's own tables, so they grow with them.
 * AskRedPoints depends on all of this: it throws as soon as one question finds something left to
 * do.
 */
using Tovik.Protocol;

namespace Tovik.Benchmarks;

/// <summary>A player who has everything and has claimed it all, so that no question about him ends early.</summary>
internal static class OldAccount
{
    /// <summary>
    /// An upper bound: a shorter item table simply gives fewer balances.
    /// </summary>
    private const int Balances = 400;

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    public static void Measure(Report report)
    {
        using var world = new World();
        // Written once and outside the measured action, so that the figure covers reading and
        // loading but not writing.
        var (login, heroes, daily) = (Wire.Write(Login()), Wire.Write(Heroes()), Wire.Write(Daily()));
        // Loads the same account 600 times into the same managers, so loading has to replace what
        // is there rather than add to it. The garbage is left out, as reading has to create
        // objects.
        var (reading, _) = Frames.Time(() =>
        {
            LoadingDataMgr.Instance.LogIn(Wire.Read<LoginReply>(login));
            PlayerDataMgr.Instance.LoadingHeroData(Wire.Read<HeroesReply>(heroes));
            PlayerDataMgr.Instance.LoadingDailyChallengeData(Wire.Read<DailyChallengeReply>(daily));
        });
        report.AtMost("an old account, read from its login", reading, 5, "ms");

        // Has to come before the questions, since an avatar with a red point would make them
        // throw.
        foreach (var avatar in Tables._PalyerIconConfig.Keys)
        {
            PlayerDataMgr.Instance.AddNewAvatarIdList(avatar);
            PlayerDataMgr.Instance.SetNewAvatarIdList(avatar);
        }
        var (asking, garbage) = Frames.Time(AskRedPoints);
        // Frames gives milliseconds: 0.05 becomes 50 µs.
        report.AtMost("all red points of his profile", asking * 1000, 100, "µs");
        report.AtMost("their garbage", garbage, 0, "bytes");
    }

    private static void AskRedPoints()
    {
        var profile = PlayerDataMgr.Instance;
        // The chain stops at the first true answer, so only a player with nothing to do makes it
        // ask everything. The exception keeps a shortened chain from passing as a fast one. The
        // last question is negated: there, false is what throws.
        if (profile.CheckTalentPanelRedPoint() || profile.IsLevelUpOrUnlockedRedPoint() || profile.CheckStrengthenRedPoint(profile.curHeroId)
            || profile.IsCkeckChapterBoxAward() || profile.IsCheckChallengeRedPoint() || profile.IsHaveChapterGift() || profile.IsDailyChallengeRedPoint()
            || profile.CheckAvatarRedPoint() || profile.CheckAvatarRedPointByType(Enums.AvatarType.AvatarFrame) || profile.IsLevelUpRole()
            || !ModuleDataMgr.Instance.CheckModuleVideoShow(Enums.GameModuleType.Call_Parts))
            throw new InvalidOperationException("The old account has something left to do.");
    }

    private static LoginReply Login()
    {
        var last = Tables._stageConfig.MaxStageNum();
        return new()
        {
            id = "1",
            lv = Tables._levelConfig.KeyCount,
            itemList = [.. Tables._itemConfig.Keys.Take(Balances).Select(id => new Item(id, 1_000_000))],
            stage = new(last, last, [.. Tables._stageConfig.Keys.Select(Finished)]),
            talent = [.. Tables._talentConfig.Keys],
            tujian = [.. Tables._skillCollectConfig.Rows.Select(row => new CollectionEntry(row.skillId, CollectState.Claimed, 0, CollectState.Claimed, CollectState.WholeClaimed))],
            moduleIdList = [.. Enum.GetValues<Enums.GameModuleType>().Cast<int>()],
        };
    }

    /// <summary>
    /// The chests come from the stage's own rewards, so a stage with three of them lists all three.
    /// </summary>
    private static StageEntry Finished(int stage) =>
        new(stage, 20, 900, 5000, Tables._stageRewardConfig.GetInfoList(stage).ConvertAll(chest => chest.indexId), StageInfo.ChallengeLevels, [1, 2, 3], true, true);

    private static HeroesReply Heroes() => new(Tables._heroConfig.Rows.ToDictionary(hero => hero.heroId, Perfect), [], HeroConfig.FirstHero, 0);

    /// <summary>
    /// The level cap depends on the grade, so it is asked for at the top grade. The skins are
    /// joined with commas, like "11,12,13", and the last is also passed alone; a hero without skins
    /// would throw there.
    /// </summary>
    private static HeroEntry Perfect(HeroInfo hero)
    {
        var skins = Tables._HeroSkinConfig.GetHeroSkinIdList(hero.heroId).ConvertAll(skin => skin.skinId);
        return new(hero.heroId, hero.TopGrade, hero.LevelCap(hero.TopGrade), "1", string.Join(',', skins), skins[^1]);
    }

    /// <summary>
    /// Lists each box of the table's first group as claimed, so that the daily question finds none
    /// left.
    /// </summary>
    private static DailyChallengeReply Daily() =>
        new(1, new(1, 600, true), 3600, 9001, 8001, Tables._dailyStageRewardConfig.GetInfoList(1).ConvertAll(box => new DailyBoxEntry(box.indexId, DailyBoxState.Claimed)));
}
