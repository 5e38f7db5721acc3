/*
 * Runs the start as a chain in which each link may stop and wait for the player. OnStart copies
 * the switches to CommonParam and registers the SDK handlers; after a short delay Begin runs
 * Checks, which goes through server, bulletin and version file in that order. UpdateTables then
 * hands over to HotUpdate, TablesUpdated starts the SDK, and the handlers set in OnStart take the
 * login from there. The version file has to be read before UpdateTables, which needs published.
 */
namespace Tovik.Game;

/// <summary>
/// The first screen: waits for the server, reads notices and versions, fetches newer tables, logs in and leads to the game.
/// A step that fails says so and leaves a button that tries again.
/// </summary>
public sealed partial class LoadingPanel : Component
{
    private const float BulletinAfter = 0.1f;

    // The switches of this build.
    public bool isOpenTA;
    public int m_TAMode = 2;
    public PublisherData m_PublisherData = new();
    public bool isOpenDebug = true;

    /// <summary>Waits for a tester's name instead of logging in by itself.</summary>
    public bool isOpenTest;
    public bool isOpenGuide = true;
    public int hotUpdateVersionId = Release.TablesVersion;
    public bool isCheckBulletin = true;

    /// <summary>A store is reviewing this version.</summary>
    public bool isAduit;

    /// <summary>
    /// Null until IsCurrent has found the entry of this channel. UpdateTables relies on it.
    /// </summary>
    private ChannelVersion published = null!;

    private string ContentBase => CommonParam.CDNURL[m_PublisherData.publishType].Of(m_PublisherData.cdnType);

    public void Btn_OnReLogInClick() => Run(Checks());

    /// <summary>The update can wait.</summary>
    public void Btn_OnNorSmallUpdateClick()
    {
        smallUpdatePanel.Hide(false);
        // The dialog is shown only after IsCurrent has set published, so the start goes on from
        // here without repeating the checks.
        UpdateTables();
    }

    public void Btn_OnGoShopUpdateClick() => World.Current.Browser.Open(CommonParam.AppStoreURL_Android);

    public void Btn_OnCallMeClick() => World.Current.Browser.Open(CommonParam.CallMeURL);

    public void Btn_OnQuitClick() => World.Current.End();

    protected override void OnStart()
    {
        // A change of account can come from a run that stood still.
        GameManager.Instance.SetTimeScale_Init(1);
        LanguageMgr.Instance.LocalLanguageCheck(Launch.Instance.Locale);
        SDKControl.Instance.OnLoadingUserNameAction = SDKInitFinishEvent;
        SDKControl.Instance.OnLoginFailedAction = () => ShowFailure(NoAccountText, "", reLogInBtn);
        Debugger.isDebug = isOpenDebug;
        (CommonParam.isOpenTAStatistics, CommonParam.taMode) = (isOpenTA, m_TAMode);
        (CommonParam.isOpenTest, CommonParam.isAudit, CommonParam.isOpenGuide) = (isOpenTest || Launch.Instance.Developer, isAduit, isOpenGuide);
        (CommonParam.m_PublisherType, CommonParam.m_CDNType) = (m_PublisherData.publishType, m_PublisherData.cdnType);
        (CommonParam.m_ServerType, CommonParam.m_ChannelType) = (m_PublisherData.m_UrlType, m_PublisherData.channelType);
        // Comes after the assignments above, because the label reads publisher, server type and
        // review flag from CommonParam.
        ShowVersion();
        Delay.DelayInvoke(this, Begin, BulletinAfter, true);
    }

    /// <summary>
    /// The handlers hold this panel, and SDKControl is shared. Left in place, a late answer would
    /// act on a screen that is gone.
    /// </summary>
    protected override void OnDestroy() => (SDKControl.Instance.OnLoadingUserNameAction, SDKControl.Instance.OnLoginFailedAction) = (null, null);

    protected override void OnAppPause(bool paused) => AppData.OnQuitSave();

    protected override void OnAppFocus(bool focused) => AppData.OnQuitSave();

    private void Begin()
    {
        LogInControl.Instance.OpenApp();
        Run(Checks());
    }

    private IEnumerator<Wait> Checks()
    {
        ShowProgress();
        var server = Launch.Instance.Server();
        // Looks once a frame instead of blocking, so the bar keeps moving meanwhile.
        while (!server.IsCompleted)
            yield return Wait.Frame;
        if (server.Exception?.GetBaseException() is { } why)
        {
            Debugger.LogError(why.Message);
            // The obstacle's number is added to the first text id: obstacle 2 gives 9502026 + 2 =
            // 9502028. An exception of another kind counts as 0 and shows the first text.
            ShowFailure(NoServerText + (int)((why as ServerException)?.Obstacle ?? 0), why.Message, reLogInBtn);
            yield break;
        }
        if (AppData.Reopen())
        {
            // It begins anew, in his language.
            World.Current.Load("Loading");
            yield break;
        }
        // The result is read only after the failure branch above, since reading it from a failed
        // task would throw.
        ServerSystem.Instance.Use(server.Result);
        Tuning.Instance.LoadPopupData(ContentBase);

        var request = Http.Begin(ContentBase + Addresses.Bulletin);
        yield return Wait.Until(request);
        // False means either that the file stops the start or that it could not be read. In both
        // cases the screen already shows why, so the run can simply end.
        if (!Read<BulletinFile>(request, file => IsOpen(file.android)))
            yield break;

        request = Http.Begin(ContentBase + Addresses.AssetVersion);
        yield return Wait.Until(request);
        if (Read<VersionFile>(request, IsCurrent))
            UpdateTables();
    }

    /// <summary>Whether the start goes on after a file of the content server.</summary>
    private bool Read<T>(WebRequest request, Func<T, bool> goesOn)
    {
        var error = request.Error;
        try
        {
            // A FormatException from the parser or from goesOn itself ends in the catch below, so
            // a file with unusable content is reported like a request that failed.
            if (error == null)
                return goesOn(Wire.Read<T>(request.Text));
        }
        catch (FormatException unreadable)
        {
            error = unreadable.Message;
        }
        Debugger.LogError($"{request.Url}: {error}");
        ShowFailure(NoAnswerText, error, reLogInBtn);
        return false;
    }

    private bool IsOpen(Notices notices)
    {
        if (!isCheckBulletin)
            return true;
        // The opening notice comes before maintenance, so with both set only the first is shown.
        // Maintenance lets one version through: with status "1" and a whitelist equal to
        // Release.AppVersion, the start goes on.
        if (notices.open_status != "0")
            ShowNotice(openBulletin, notices.open_info).TimeShowData(notices.open_status);
        else if (notices.status != "0" && notices.whitelist != Release.AppVersion)
            ShowNotice(maintenanceBulletin, notices.info);
        else
            return true;
        return false;
    }

    private bool IsCurrent(VersionFile file)
    {
        // The key is the name of the channel's enum member. A missing entry throws, and Read turns
        // that into the failure text with a retry button.
        published = file.android.GetValueOrDefault($"{m_PublisherData.channelType}") ?? throw new FormatException($"There is no version for {m_PublisherData.channelType}.");
        if (published.reviewVersionList.Contains(Release.AppVersion))
            CommonParam.isAudit = isAduit = true;
        // The review flag must be settled before these two calls, as both choose their address
        // with it. Once set it stays set for this panel, also when the checks run again.
        ServerSystem.Instance.SetServerURL(m_PublisherData.publishType, m_PublisherData.m_UrlType, isAduit, published.arraignmentUserName);
        HotUpdate.Instance.SetOSSURL(m_PublisherData.publishType, m_PublisherData.cdnType, isAduit);
        ShowVersion();
        // A small update also returns false and halts the checks; Btn_OnNorSmallUpdateClick then
        // carries on from the dialog.
        var update = StoreUpdates.Between(Release.AppVersion, published.appVersion);
        if (update != StoreUpdate.None)
            ShowUpdate(update);
        return update == StoreUpdate.None;
    }

    private void UpdateTables()
    {
        ShowProgress();
        HotUpdate.Instance.LoadAssets(TablesUpdated, published.version, hotUpdateVersionId, published.versionName);
    }

    private void TablesUpdated(bool complete)
    {
        // The label contains the version of the tables, which the update may have changed.
        ShowVersion();
        if (complete)
        {
            SDKControl.Instance.InitSDKData();
            return;
        }
        Debugger.Log("热更未完成...");
        ShowFailure(NoDownloadText, "", reLogInBtn);
    }
}
