namespace Tovik.Game;

// Which steps are done. The server keeps the list, and gets all of it after every change.
public sealed partial class NoviceGuideDataMgr
{
    private const string OldUser = "OLDUSER";

    /// <summary>The first and the last step of each group of forced steps. Any other step is a group of its own.</summary>
    private static readonly (int First, int Last)[] Groups =
    [
        (888004, 888005), (888006, 888009), (888011, 888012), (888021, 888022), (888025, 888026), (888031, 888032),
        (888051, 888052), (888061, 888063), (888071, 888072), (888081, 888084), (888091, 888093),
    ];

    private readonly List<int> guideList = [];
    private readonly List<Enums.GuideStepEnum> guideStepList = [];
    private bool isUploading;

    /// <summary>The steps that are done, as the server keeps them.</summary>
    public string Progress => string.Concat(guideList.Concat(guideStepList.Cast<int>()).Select(step => $"{step},"));

    /// <summary>The step that finishes a step's group.</summary>
    public static Enums.GuideStepEnum LastOf(Enums.GuideStepEnum step) =>
        Array.Find(Groups, group => (int)step >= group.First && (int)step <= group.Last) is { Last: > 0 and var last } ? (Enums.GuideStepEnum)last : step;

    /// <summary>Whether the player has come far enough for a feature to be announced.</summary>
    public static bool IsDue(Enums.GuideStep step) => step switch
    {
        Enums.GuideStep.UnlockedTalent => Unlocking.Passed(1) || PlayerDataMgr.Instance.IsStudySkillMoreThanOne(),
        Enums.GuideStep.UnlockedEquipment => Unlocking.Passed(1),
        Enums.GuideStep.UnlockedOffLine => Unlocking.Passed(2),
        Enums.GuideStep.UnlockedChallenge => Unlocking.Passed(GameParam.UnLockChapter_Challenge),
        Enums.GuideStep.UnlockedDialChallenge => Unlocking.Passed(GameParam.UnLockChapter_DailyStage),
        Enums.GuideStep.UnlockedBoxStage or Enums.GuideStep.UnlockedPet => Unlocking.Passed(GameParam.UnLockChapter_Pet),
        Enums.GuideStep.UnlockedHero => Unlocking.Passed(GameParam.UnLockChapter_Hero),
        Enums.GuideStep.UnlockedRune => Unlocking.Passed(GameParam.UnLockChapter_Rune),
        Enums.GuideStep.UnlockedRelics => Unlocking.Passed(GameParam.UnLockChapter_Relics),
        Enums.GuideStep.Unlocked2048Game => Unlocking.Passed(GameParam.UnLockChapter_2048Game),
        Enums.GuideStep.UnlockedSeasonGame => Unlocking.Passed(GameParam.UnLockChapter_SeasonRank),
        _ => false,
    };

    public void LoadingServerData(string text)
    {
        guideList.Clear();
        guideStepList.Clear();
        var steps = !CommonParam.isOpenGuide || text.Equals(OldUser, StringComparison.OrdinalIgnoreCase)
            ? Enum.GetValues<Enums.GuideStep>().Skip(1).Cast<int>().Concat(Enum.GetValues<Enums.GuideStepEnum>().Skip(1).Cast<int>())
            : text.Split(',').Select(word => int.TryParse(word, out var step) ? step : 0);
        foreach (var step in steps.Distinct())
            if (step is >= 777000 and < 778000)
                guideList.Add(step);
            else if (step is >= 888000 and <= 899999)
                guideStepList.Add((Enums.GuideStepEnum)step);
    }

    /// <summary>Without the tip that announces them, features open as soon as they are due.</summary>
    public bool IsCheckGuidePassState(Enums.GuideStep step) => guideList.Contains((int)step) || UIMgr.Instance?.Has(UITipId.NoviceGuide) != true && IsDue(step);

    /// <summary>Without the tip that points, no step is left to do.</summary>
    public bool IsOverGuideStep(Enums.GuideStepEnum step) => guideStepList.Contains(step) || UIMgr.Instance?.Has(UITipId.ForceGuide) != true;

    /// <summary>The step's group is still to be shown.</summary>
    public bool IsFullGuideStep(Enums.GuideStepEnum step) => step != Enums.GuideStepEnum.Empty && !IsOverGuideStep(LastOf(step));

    public void AddGuideStepNormal(Enums.GuideStep step)
    {
        if (guideList.Contains((int)step))
            return;
        guideList.Add((int)step);
        SendGuideData();
    }

    public void AddGuideStep(Enums.GuideStepEnum step)
    {
        if (guideStepList.Contains(step))
            return;
        guideStepList.Add(step);
        TAStatisticsControl.Instance.DoStatistics_OverGuideStep("Force", (int)step);
        SendGuideData();
        if (step == Enums.GuideStepEnum.FastOffLine_Vedio)
            FireBaseTrigger.Instance.Trigger_Guide(step.ToString());
    }

    /// <summary>Ends the step that the finger points at. The callback learns whether another one waits.</summary>
    public void ChangeGuide(Enums.GuideStepEnum step, Action<bool>? cb)
    {
        if (step != CurGuideStep)
            return;
        AddGuideStep(step);
        ResetGuideStep();
        cb?.Invoke(m_ForceGuideQueue.Count > 0);
    }

    /// <summary>One upload at a time, so that an older list never overtakes a newer one.</summary>
    public void SendGuideData()
    {
        if (isUploading || WindowNodeControl.Instance is not { Running: true } host)
            return;
        isUploading = true;
        var sent = Progress;
        ServerSystem.SendGuideData(sent).Send(host, resultCb: (_, _) =>
        {
            isUploading = false;
            if (Progress != sent)
                SendGuideData();
        });
    }
}
