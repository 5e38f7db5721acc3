namespace Tovik.Game;

// Which steps are done. The server keeps the list, and gets all of it after every change.
public sealed partial class NoviceGuideDataMgr
{
    /// <summary>In place of the list: everything is done.</summary>
    public const string OldUser = "OLDUSER";

    private readonly List<int> guideList = [];
    private readonly List<Enums.GuideStepEnum> guideStepList = [];
    private bool isUploading;

    /// <summary>The last upload got no answer.</summary>
    private bool isLost;

    /// <summary>The steps that are done, as the server keeps them.</summary>
    public string Progress => Written(guideList.Concat(guideStepList.Cast<int>()));

    /// <summary>The step that finishes a step's group.</summary>
    public static Enums.GuideStepEnum LastOf(Enums.GuideStepEnum step) => ForcedGuide.Of(step)?.Last ?? step;

    /// <summary>The steps that lie behind whoever first comes to a stage, as the server keeps them.</summary>
    public static string ProgressAt(int stage)
    {
        var ahead = UnlockGuide.All.Where(guide => guide.After >= stage).Select(guide => guide.Step).ToHashSet();
        return Written(Enum.GetValues<Enums.GuideStep>().Skip(1).Except(ahead).Cast<int>()
            .Concat(Enum.GetValues<Enums.GuideStepEnum>().Skip(1).Where(step => ForcedGuide.Of(step)?.Feature is not { } feature || !ahead.Contains(feature)).Cast<int>()));
    }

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

    /// <summary>A feature without a screen is not announced and not recorded, and holds nothing up.</summary>
    public bool IsCheckGuidePassState(Enums.GuideStep step) => guideList.Contains((int)step) || UnlockGuide.Of(step) is { } guide && !guide.Exists() && guide.IsDue();

    /// <summary>The same for steps that lead through a missing screen.</summary>
    public bool IsOverGuideStep(Enums.GuideStepEnum step) => guideStepList.Contains(step) || ForcedGuide.Of(step) is { Exists: false };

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

    /// <summary>The step could not be shown after all.</summary>
    public void Forget(Enums.GuideStepEnum step)
    {
        if (guideStepList.Remove(step))
            SendGuideData();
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
        ServerSystem.SendGuideData(sent).Send(host, resultCb: (_, flag) =>
        {
            (isUploading, isLost) = (false, flag == Outcome.Failed);
            if (Progress != sent)
                SendGuideData();
        });
    }

    /// <summary>The line is back.</summary>
    public void SendLost()
    {
        if (isLost)
            SendGuideData();
    }

    private static string Written(IEnumerable<int> steps) => string.Concat(steps.Select(step => $"{step},"));
}
