namespace Tovik.Samples;

internal sealed class WeaponsSamples : FeatureSamples
{
    public override IEnumerable<Sample> All =>
    [
        new("TovikOptionsScreen-first", () => Cards([(18, 1)], 1)),
        new("TovikOptionsScreen-late", () => Cards([(18, 5), (101, 2), (2, 4), (5, 2), (110, 3), (3, 5), (103, 4), (104, 1)], 30)),
        new("TovikOptionsScreen-last", () => Cards([(18, 6), (2, 6), (3, 6), (4, 6), (5, 6), (7, 6), (101, 5), (102, 5), (103, 5), (104, 5), (105, 5), (110, 5)], 30)),
    ];

    /// <summary>A level-up of a hero who owns these options and has reached that stage.</summary>
    private static void Cards((int Option, int Level)[] owned, int stage)
    {
        var profile = PlayerDataMgr.Instance;
        (profile.curChapterId, profile.insideVedioLayerId, GameInsideData.Instance.TovikAllowRandomTimes) = (stage, stage, stage == 1 ? 0 : 2);
        WeaponSkillManager.Instance.Loading();
        AttributeSkillMgr.Instance.LoadingData();
        TovikOptionsMgr.Instance.LoadingData();
        foreach (var (option, level) in owned)
            for (var i = 0; i < level; i++)
                TovikOptionsMgr.Instance.ChooseTovikOption(option);
        Player.Instance.LevelUpPlayerInfo(owned.Length);
    }
}
