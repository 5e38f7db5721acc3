/*
 * Shows the choice of options at a level-up, the wheel and the grade-up tip for a hero with a
 * given set of options. Cards, Wheel and GradeUp each start with Own, which sets the stage, loads
 * the skill and option managers and then chooses the options one level at a time. Wheel returns
 * the open dialog so that an entry can press its buttons.
 */
namespace Tovik.Samples;

internal sealed class WeaponsSamples : FeatureSamples
{
    private static readonly (int Option, int Level)[] Grown = [(18, 5), (101, 2), (2, 4), (5, 2), (110, 3), (3, 5), (103, 4), (104, 1)];

    public override IEnumerable<Sample> All =>
    [
        new("TovikOptionsScreen-first", () => Cards([(18, 1)], 1)),
        new("TovikOptionsScreen-late", () => Cards(Grown, 30)),
        new("TovikOptionsScreen-last", () => Cards([(18, 6), (2, 6), (3, 6), (4, 6), (5, 6), (7, 6), (101, 5), (102, 5), (103, 5), (104, 5), (105, 5), (110, 5)], 30)),
        new("RunHorseLampScreen-before", () => Wheel(3)),
        new("RunHorseLampScreen-spinning", () => Wheel(5).Btn_OnStartRunClick(), 5.2f),
        new("RunHorseLampScreen-stopped", () => Wheel(3).Btn_OnStartRunClick(), 6),
        new("RunHorseLampScreen-won", () => Wheel(5).Btn_OnSkipClick(), 4),
        new("TovikGradeUpScreen-lastForm", () => GradeUp(3, 500)),
        new("TovikGradeUpScreen-poor", () => GradeUp(5, 20)),
    ];

    private static void GradeUp(int weapon, int diamonds)
    {
        Own(Grown, 30);
        CurrencyMgr.Instance.SetCurrencyByType(Enums.CurrencyType.Diamond, diamonds);
        GameManager.Instance.SetTimeScale_Force(0);
        var now = TovikOptionsMgr.Instance.GetTovikOptionStr(weapon);
        // The weapon has to be among those in Grown: 3 stands there at level 5, so the tip gets
        // levels 5 and 6; weapon 5 gets 2 and 3.
        Tip(UITipId.TovikGradeUp, new List<TovikOptionStr> { now, TovikOptionsMgr.Instance.TovikOptionStrInit(weapon, now.level + 1) });
    }

    private static RunHorseLampDlg Wheel(int upgrades)
    {
        Own(Grown, 30);
        UI.ShowDlg(UIDlgId.RunHorseLamp, upgrades);
        return UI.Node.Find<RunHorseLampDlg>()!;
    }

    /// <summary>A level-up of a hero who owns these options and has reached that stage.</summary>
    private static void Cards((int Option, int Level)[] owned, int stage)
    {
        Own(owned, stage);
        // Takes the number of different options, not the sum of their levels: Grown gives 8, not
        // 26.
        Player.Instance.LevelUpPlayerInfo(owned.Length);
    }

    private static void Own((int Option, int Level)[] owned, int stage)
    {
        var profile = PlayerDataMgr.Instance;
        (profile.curChapterId, profile.insideVedioLayerId, GameInsideData.Instance.TovikAllowRandomTimes) = (stage, stage, stage == 1 ? 0 : 2);
        WeaponSkillManager.Instance.Loading();
        AttributeSkillMgr.Instance.LoadingData();
        TovikOptionsMgr.Instance.LoadingData();
        // One call for each level: (18, 5) chooses option 18 five times.
        foreach (var (option, level) in owned)
            for (var i = 0; i < level; i++)
                TovikOptionsMgr.Instance.ChooseTovikOption(option);
    }
}
