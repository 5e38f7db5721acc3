/*
 * Shows the switches for vibration, effects and music, the player's id and the version, and opens
 * further tips, the language panel and web pages. The state of the switches lives in SoundManager:
 * a click goes through Flip, which passes on the matching setter, and ShowSwitches reads the state
 * back. OnEnable sets everything up again at each opening.
 */
namespace Tovik.Game;

/// <summary>What the device keeps: sound, vibration and language. And who is playing, on which version.</summary>
public sealed class SettingTip : Component
{
    public SwitchUI voiceSwitch = null!;
    public SwitchUI voiceBgSwitch = null!;
    public SwitchUI vibrateSwitch = null!;
    public Node redeemBtnGo = null!;
    public Text idText = null!;
    public Text versionText = null!;
    public Node languagePanel = null!;

    /// <summary>Each is shown only if the build has an address for it.</summary>
    public Node fanPageGo = null!;
    public Node chatGroupGo = null!;
    public Node termsGo = null!;
    public Node privacyGo = null!;

    private static SoundManager Sound => SoundManager.Instance;

    public void Btn_OnVibrateSwitchClick() => Flip(vibrateSwitch, Sound.SetVibrateStatus);

    public void Btn_OnVoiceSwitchClick() => Flip(voiceSwitch, Sound.SetSoundEffectStatus);

    public void Btn_OnVoiceBgSwitchClick() => Flip(voiceBgSwitch, Sound.SetBgMusicStatus);

    public void Btn_OnExitClick() => UIMgr.Instance.HideTip(UITipId.Setting);

    public void Btn_OnRedeemClick() => UIMgr.Instance.ShowTip(UITipId.RedeemCode);

    public void Btn_OnSetLanguageClick() => languagePanel.On = true;

    public void Btn_OnBindOpenClick() => UIMgr.Instance.ShowTip(UITipId.Bind);

    /// <summary>
    /// The four page buttons open their address without testing it; they rely on OnEnable to hide
    /// those whose address is empty.
    /// </summary>
    public void Btn_OpenFaceBook() => World.Current.Browser.Open(CommonParam.FanPageURL);

    public void Btn_OpenDiscord() => World.Current.Browser.Open(CommonParam.ChatGroupURL);

    public void Btn_TermsOfService() => World.Current.Browser.Open(CommonParam.TermsOfServiceURL);

    public void Btn_PrivacyPolicy() => World.Current.Browser.Open(CommonParam.PrivacyPolicyURL);

    protected override void OnEnable()
    {
        // The tuple after this also shuts the language panel, so the tip opens without it even if
        // it was hidden with the panel open.
        ShowSwitches();
        (idText.text, versionText.text, languagePanel.On) = ($"{AppData.Instance.roleID}", VersionLabel.Text, false);
        // Needs the feature on and isAudit off; under audit the button stays hidden whatever the
        // feature says.
        redeemBtnGo.On = CommonParam.isOpenRedeemCode && !CommonParam.isAudit;
        (fanPageGo.On, chatGroupGo.On) = (CommonParam.FanPageURL != "", CommonParam.ChatGroupURL != "");
        (termsGo.On, privacyGo.On) = (CommonParam.TermsOfServiceURL != "", CommonParam.PrivacyPolicyURL != "");
    }

    /// <summary>
    /// The setter is handed to the widget, not called here. Reading back afterwards makes the
    /// switches show what SoundManager holds, so the order of the two steps matters.
    /// </summary>
    private void Flip(SwitchUI widget, Action store)
    {
        widget.OnHandleClick(store);
        ShowSwitches();
    }

    private void ShowSwitches()
    {
        vibrateSwitch.InitData(Sound.GetCurVibrateState());
        voiceSwitch.InitData(Sound.GetCurVoiceState());
        voiceBgSwitch.InitData(Sound.GetCurBgMusicState());
    }
}
