/*
 * Shows the loading screen at several stops, such as a failed login, a forced update or a
 * maintenance notice. Each entry gives Loading a suffix for the name and an action; Loading makes
 * a panel from the template, disables it, fills in the version and runs the action last, so the
 * action decides what is finally seen.
 */
namespace Tovik.Samples;

internal sealed class LoadingSamples : FeatureSamples
{
    public override IEnumerable<Sample> All =>
    [
        Loading("", _ => { }, 4),
        Loading("-failed", panel => panel.ShowFailure(LoadingPanel.NoLoginText, "PlayerID : 100482 Error : Connection refused (127.0.0.1:40213)", panel.logInBtn)),
        Loading("-tester", panel => panel.ShowRegister()),
        Loading("-update", panel => panel.ShowUpdate(StoreUpdate.Optional)),
        Loading("-outdated", panel => panel.ShowUpdate(StoreUpdate.Forced)),
        Loading("-maintenance", panel => panel.ShowNotice(panel.maintenanceBulletin, Notices.info)),
        Loading("-soon", panel => panel.ShowNotice(panel.openBulletin, Notices.open_info).TimeShowData($"{new DateTimeOffset(World.Current.Clock.Utc()).AddHours(30).ToUnixTimeSeconds()}")),
    ];

    /// <summary>
    /// Reads and parses the bulletin file again at each use, and takes only its android part.
    /// </summary>
    private static Notices Notices => Wire.Read<BulletinFile>(File.ReadAllText(Path.Combine(Library.Folder, "server", "Bulletin.json"))).android;

    /// <summary>The screen at one of its stops, with every link set and no start running behind it.</summary>
    private static Sample Loading(string variant, Action<LoadingPanel> stop, float after = 1.2f) => new("LoadingScreen" + variant, () =>
    {
        CommonParam.AppStoreURL_Android = CommonParam.CallMeURL = "https://example.org";
        var panel = Library.Template("LoadingScreen").Make().Get<LoadingPanel>()!;
        // Disabled before anything is shown, so that the panel's own updates don't run on over the
        // chosen stop.
        panel.Enabled = false;
        panel.ShowVersion();
        stop(panel);
    }, after);
}
