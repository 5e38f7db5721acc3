/*
 * Switches the loading screen between a running bar and a halt that waits for the player. Every
 * halt goes through Stop, which hides the bar and then turns on the nodes that explain it, so
 * IsStopped can read the state from the bar alone. ShowProgress ends a halt, but it turns off only
 * the failure text, the buttons and the register field, not the update dialogs or the bulletins.
 */
namespace Tovik.Game;

// What the screen shows: the bar, or what has stopped it.
public sealed partial class LoadingPanel
{
    public const int NoAnswerText = 9502001;
    public const int NoDownloadText = 9502003;
    public const int NoAccountText = 9502004;
    public const int NoLoginText = 9502005;

    /// <summary>One for each <see cref="Obstacle"/>.</summary>
    [Series(5)] public const int NoServerText = 9502026;

    public LoadingCurtain curtain = null!;
    public Text versionText = null!;
    public Node failureGo = null!;
    public Text failureText = null!;
    public Text detailText = null!;

    /// <summary>The first begins again at the notices, the second at the login.</summary>
    public Node reLogInBtn = null!;
    public Node logInBtn = null!;
    public Node registerGo = null!;
    public Node registerField = null!;
    public DlgAction forceUpdatePanel = null!;
    public DlgAction smallUpdatePanel = null!;
    public Bulletin maintenanceBulletin = null!;
    public Bulletin openBulletin = null!;

    /// <summary>Buttons that are there only when their link is.</summary>
    public List<Node> storeBtnList = [];
    public List<Node> callMeBtnList = [];

    /// <summary>It goes no further without the player.</summary>
    public bool IsStopped => !curtain.barGo.On;

    public void ShowVersion() => versionText.text = VersionLabel.Text;

    public void ShowFailure(int textId, string detail, Node button)
    {
        Stop(failureGo, button);
        (failureText.text, detailText.text) = (LanguageMgr.GetMessageByTextId(textId), detail);
    }

    public void ShowRegister() => Stop(registerGo, logInBtn);

    public void ShowUpdate(StoreUpdate update) => Stop((update == StoreUpdate.Forced ? forceUpdatePanel : smallUpdatePanel).Node);

    public Bulletin ShowNotice(Bulletin bulletin, Dictionary<string, string> texts)
    {
        Stop(bulletin.Node);
        // Language ids count from 1, so id 1 takes entry 0. An id outside the list gives no key,
        // and a missing key or translation shows an empty text instead of failing.
        var key = Notices.Languages.ElementAtOrDefault((int)LanguageMgr.Instance.languageId - 1);
        bulletin.ShowData(texts.GetValueOrDefault(key ?? "", ""));
        return bulletin;
    }

    protected override void OnWake()
    {
        foreach (var button in storeBtnList)
            button.On = CommonParam.AppStoreURL_Android != "";
        foreach (var button in callMeBtnList)
            button.On = CommonParam.CallMeURL != "";
    }

    private void ShowProgress()
    {
        failureGo.On = reLogInBtn.On = logInBtn.On = registerGo.On = false;
        curtain.ShowBar(true);
    }

    /// <summary>
    /// Only turns nodes on. Without ShowProgress in between, a second halt would appear on top of
    /// the first, with the buttons of both.
    /// </summary>
    private void Stop(params ReadOnlySpan<Node> reasons)
    {
        curtain.ShowBar(false);
        foreach (var node in reasons)
            node.On = true;
    }
}
