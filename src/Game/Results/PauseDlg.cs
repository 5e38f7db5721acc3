/*
 * Fills the pause view each time it is enabled, from the run's options, the day's entries and the
 * sound state. OnWake makes the cells once and OnEnable only refills them. Btn_OnContinueClick
 * takes back the time scale and the pause that OnEnable has set, so a stop added to one needs its
 * counterpart in the other.
 */
namespace Tovik.Game;

/// <summary>Stops the run for a moment and shows what the hero has gathered.</summary>
public sealed class PauseDlg : Component
{
    /// <summary>
    /// Cells per group; a seventh option would find no cell and stay unseen.
    /// </summary>
    private const int Most = 6;

    public Template itemGo = null!;
    public Node weaponGroup = null!;
    public Node attributeGroup = null!;
    public List<UIDailyBuffShowItem> dailyBuffList = [];

    /// <summary>Shown while there is no sound.</summary>
    public Node voiceCloseGo = null!;

    private readonly List<UIHorseLampShowItem> weaponList = [];
    private readonly List<UIHorseLampShowItem> attributeList = [];
    /// <summary>
    /// True only while effects and music are both on. ShowVoice sets it, and the sound button
    /// compares against it.
    /// </summary>
    private bool isOpen;

    protected override void OnWake()
    {
        for (var i = 0; i < Most; i++)
        {
            weaponList.Add(itemGo.Make(weaponGroup).Get<UIHorseLampShowItem>()!);
            attributeList.Add(itemGo.Make(attributeGroup).Get<UIHorseLampShowItem>()!);
        }
    }

    protected override void OnEnable()
    {
        GameInsideData.Instance.KeepRun();
        GameManager.Instance.PauseGame();
        GameManager.Instance.SetTimeScale_Force(0);
        // With a perk, looking at the spell draws it anew.
        if (TovikOptionsMgr.Instance.HoldsSpell)
            TovikOptionsMgr.Instance.GetCurWandmasterSkillLevel(0);
        Show(weaponList, TovikOptionsMgr.Instance.GetTovikOptionStrList_Weapon());
        Show(attributeList, TovikOptionsMgr.Instance.GetTovikOptionStrList_Attribute());
        ShowDailyBuffs();
        ShowVoice();
    }

    public void Btn_OnContinueClick()
    {
        if (TovikOptionsMgr.Instance.HoldsSpell)
            WeaponSys.Instance.RefreshLauncher(default);
        GameManager.Instance.SetTimeScale_Recover();
        GameManager.Instance.ContinueGame();
        Get<NewUIDlg>()!.Hide();
    }

    /// <summary>Gives the run up: nothing is reported and nothing won.</summary>
    public void Btn_OnReturnMainClick() => RunGate.Instance!.Leave(PropTriggerType.Pause);

    /// <summary>Switches effects and music together.</summary>
    public void Btn_OnVoiceClick()
    {
        var sound = SoundManager.Instance;
        // A channel is switched only if it agrees with isOpen, which brings both to the same side.
        // With effects on and music off isOpen is false: effects stay and music goes on. With both
        // on, both go off.
        if (sound.GetCurVoiceState() == isOpen)
            sound.SetSoundEffectStatus();
        if (sound.GetCurBgMusicState() == isOpen)
            sound.SetBgMusicStatus();
        ShowVoice();
    }

    private static void Show(List<UIHorseLampShowItem> cells, List<TovikOptionStr> options)
    {
        // Runs over the cells, not the options, so that cells filled by an earlier show are
        // emptied.
        for (var i = 0; i < cells.Count; i++)
        {
            var option = i < options.Count ? options[i] : null;
            cells[i].InitData(option != null, option == null ? null : OptionPicture.Of(option.type, option.level), option?.level ?? 0);
        }
    }

    private void ShowDailyBuffs()
    {
        // Outside the daily challenge the list is empty, which turns the items off.
        var entries = GameInsideData.Instance.GetCurStageType == Enums.StageType.DailyChallenge ? GameInsideData.Instance.DayEntries : [];
        for (var i = 0; i < dailyBuffList.Count; i++)
            if (dailyBuffList[i].Node.On = i < entries.Count)
                dailyBuffList[i].InitData(entries[i]);
    }

    private void ShowVoice()
    {
        isOpen = SoundManager.Instance.GetCurVoiceState() && SoundManager.Instance.GetCurBgMusicState();
        voiceCloseGo.On = !isOpen;
    }
}
