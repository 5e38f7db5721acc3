namespace Tovik.Samples;

/// <summary>All samples: those that the features have written, and a plain one for each screen that needs no argument.</summary>
public static class Tour
{
    private const float Frame = 1 / 60f;
    private const float Prelude = 3;

    public static IReadOnlyList<Sample> Samples()
    {
        var samples = typeof(Tour).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(FeatureSamples)) && !type.IsAbstract)
            .SelectMany(type => ((FeatureSamples)Activator.CreateInstance(type)!).All).ToList();
        foreach (var screen in Library.Group("screens"))
            if (!samples.Exists(sample => IsOf(sample, screen.Name)))
                samples.Add(new(screen.Name, () => Open(screen)));
        return [.. samples.OrderBy(sample => sample.Name, StringComparer.Ordinal)];
    }

    /// <summary>One sample of each screen.</summary>
    public static List<Sample> Pages() => [.. Samples().DistinctBy(sample => sample.Name.Split('-')[0])];

    /// <summary>The sample of that name, or the first one of that screen.</summary>
    public static Sample? Find(string name) => Samples().FirstOrDefault(sample => IsOf(sample, name));

    /// <summary>Sets the stage on which every sample opens: a new account in a battle that has just begun, with all screens closed.</summary>
    public static void Prepare(World world)
    {
        SampleAccount.LogIn();
        ClosePlatform(world);
        Launch.Instance.Stage = 1;
        world.Load("Game");
        Live(world, Prelude);
        UIMgr.Instance.HideAllDlgAndTip();
        UIMgr.Instance.ChangeWindow(UIWindowID.None);
    }

    /// <summary>Ends the last sample and shows the main menu.</summary>
    public static void Leave()
    {
        foreach (var screen in UIMgr.Instance.Node.FindAll<Loose>().ToArray())
            screen.Node.Destroy();
        ClosePlatform(World.Current);
        foreach (var bench in UIMgr.Instance.Node.FindAll<TestBench>().ToArray())
            bench.Btn_OnCloseClick();
        // The start stands beside all managers.
        foreach (var start in World.Current.Scene.Components().OfType<LoadingPanel>().ToArray())
            start.Node.Destroy();
        SampleMenu.Open();
    }

    /// <summary>Videos and orders lie over every scene.</summary>
    private static void ClosePlatform(World world)
    {
        foreach (var screen in world.Lasting.Components().OfType<PlatformScreen>().ToArray())
            screen.Node.Parent!.Destroy();
    }

    internal static void Live(World world, float seconds)
    {
        for (var time = 0f; time < seconds; time += Frame)
            world.Tick(Frame);
    }

    private static bool IsOf(Sample sample, string name) => sample.Name == name || sample.Name.StartsWith(name + "-", StringComparison.Ordinal);

    private static void Open(Template screen)
    {
        switch (screen.Model.Get<AbstractUIWindow>())
        {
            case NewUIWindow window:
                UIMgr.Instance.ChangeWindow(window.window);
                break;
            case NewUIDlg dlg:
                UIMgr.Instance.ShowDlg(dlg.dlg);
                break;
            case NewUITip tip:
                UIMgr.Instance.ShowTip(tip.tip);
                break;
            case null when screen.Model.Get<UIPanelType>() is { } page:
                SampleMenu.Open(page.m_Type, ConfigAssetsMgr.Instance._stageConfig.MaxStageNum());
                break;
            case null when screen.Model.Get<UIRolePage>() is { } page:
                SampleRole.Open(page.m_Type, ConfigAssetsMgr.Instance._stageConfig.MaxStageNum());
                break;
            case null when screen.Model.Get<UIMenuPanel>() is { } panel:
                SampleMenu.Open();
                MainWindow.Instance!.ShowPanel(panel.m_Type);
                break;
            default:
                screen.Make(UIMgr.Instance.Node).Add<Loose>();
                break;
        }
    }

    /// <summary>Marks a screen that no manager knows, and so none would close.</summary>
    private sealed class Loose : Component;
}
