/*
 * Runs the dialog of one time box that is not yet ready. SetParams finds the record by its
 * instance id and Init paints the whole dialog from it. The buttons go through Send, directly or
 * after a video, and when that gets no answer the record is looked up again. A refreshed list or a
 * change of language paints anew. All methods share m_tb, which may be null, so they check it
 * before they use it.
 */
namespace Tovik.Game;

/// <summary>A time box in the hourglass that counts its time, with all that can be done with it until it is ready.</summary>
public sealed class TimeBoxShowDlg : UIScreen<string>
{
    private const int LeftText = 1012012;
    private const int UsedUpText = 1012016;
    private const int TakesText = 6000025;
    private const int ReadyInText = 6000026;

    public Text nameText = null!;
    public Text mesText = null!;
    public Image iconImage = null!;

    /// <summary>One for each box, from the first up.</summary>
    public List<Picture> boxList = [];
    public Text cdHeadText = null!;
    public UICountdown cdText = null!;
    public TimeBoxOdds odds = null!;

    /// <summary>Its time runs.</summary>
    public Node effectGo = null!;

    /// <summary>It was raised.</summary>
    public Node levelEffectGo = null!;

    /// <summary>Another box takes the place.</summary>
    public Node warningGo = null!;
    public Text vipAddText = null!;
    public Node btnGo_startLocked = null!;
    public Node btnGo_openNow = null!;
    public Text openNowDiamondText = null!;
    public Text discountText = null!;
    public Node btnGo_levelUp = null!;
    public Text levelUpTimesText = null!;
    public Node btnGo_addSpeed = null!;
    public Text addSpeedTimesText = null!;
    public Node closeGo = null!;

    /// <summary>
    /// Null until SetParams finds a box, and again after closing. A refreshed list brings new
    /// record objects, so a box is found again by boxInsId, not by reference.
    /// </summary>
    private TimeBoxRecord? m_tb;

    private static BoxStageDataMgr Data => BoxStageDataMgr.Instance;

    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    /// <summary>
    /// The configured limit less the raises already used. Callers test for zero or below, not for
    /// zero alone.
    /// </summary>
    private static int RaisesLeft => Tables.GetCommonParam().boxUpgradeTime - Data.boxLevelUpNum;

    private static int HastensLeft => Tables.GetCommonParam().boxAccelerateTime - Data.boxAddUpNum;

    /// <summary>
    /// A box rises only if it has not been raised before and is not yet of the highest kind.
    /// Without a record the pattern fails first, so true also means that m_tb is set.
    /// </summary>
    private bool CanRise => m_tb is { levellUpTimes: <= 0 } && m_tb.boxId < Tables._petBoxConfig.GetMaxBoxId();

    public void Btn_OnStartClick() => Operate(BoxOperation.Unlock, IfSame(Hide));

    public void Btn_OnOpenNowClick()
    {
        if (m_tb == null)
            return;
        // Diamonds are checked before free cells: a player who lacks both sees only the refusal,
        // and the dialog stays open. Full cells close it.
        if (ProbabilityDropMgr.Held((int)Enums.CurrencyType.Diamond) < m_tb.Price)
            Toast.Refuse(CurrencyMgr.NoDiamondsText);
        else if (PetDataMgr.Instance.ResidueCellNum() <= 0)
        {
            UIMgr.Instance.ShowTip(UITipId.PetCellResidue);
            Hide();
        }
        else
            Operate(BoxOperation.OpenAtOnce, IfSame(Hide));
    }

    public void Btn_OnLevelUpClick()
    {
        // The used-up limit comes first because it alone gets a message. A box that can't rise is
        // passed over silently.
        if (RaisesLeft <= 0)
            Toast.Refuse(UsedUpText);
        else if (CanRise)
            AskAfterVideo(AdLocation.TimeBoxLevelUp, m_tb!, BoxOperation.Raise, IfSame(ShowRaised));
    }

    public void Btn_OnAddSpeedClick()
    {
        if (HastensLeft <= 0)
            Toast.Refuse(UsedUpText);
        else if (m_tb != null)
            AskAfterVideo(AdLocation.TimeBoxCutCD, m_tb, BoxOperation.Hasten);
    }

    public void Btn_OnDetailsClick()
    {
        if (m_tb != null)
            UIMgr.Instance.ShowTip(UITipId.TimeBoxDetails, m_tb.boxId);
    }

    protected override void OnEnable()
    {
        // Both events can arrive before SetParams has found a record. Init then returns without
        // painting.
        Data.OnTimeBoxRefreshAction += LookAgain;
        LanguageMgr.Instance.RefreshTextEvent += Init;
    }

    protected override void OnDisable()
    {
        Data.OnTimeBoxRefreshAction -= LookAgain;
        LanguageMgr.Instance.RefreshTextEvent -= Init;
        m_tb = null;
    }

    protected override void SetParams(string boxInsId)
    {
        m_tb = Data.GetTimeBoxRecordByBoxId(boxInsId);
        // Must come before the checks below, which read the buttons that Init switches on or off.
        Init();
        // Whoever opens one ready box after another with Enter pays for none that isn't.
        if (btnGo_openNow.On)
            World.Current.Keys.LeadTo(closeGo);
        // Reported here and not in Init, which runs again with each refresh, so repainting doesn't
        // count the same offer twice.
        if (btnGo_levelUp.On)
            TAStatisticsControl.Instance.DoStatistics_ADShow(nameof(AdLocation.TimeBoxLevelUp), nameof(UIDlgId.TimeBoxShow));
        if (btnGo_addSpeed.On)
            TAStatisticsControl.Instance.DoStatistics_ADShow(nameof(AdLocation.TimeBoxCutCD), nameof(UIDlgId.TimeBoxShow));
    }

    /// <summary>The dialog may have closed during the video, as when the box has ripened meanwhile.</summary>
    private void AskAfterVideo(AdLocation place, TimeBoxRecord box, BoxOperation what, Action? then = null) =>
        WindowNodeControl.Instance!.AskAfterVideo(place, () => Send(box, what, then));

    /// <summary>
    /// Takes the box that shows now. AskAfterVideo is handed its box instead, since m_tb may be
    /// null by the time the video ends.
    /// </summary>
    private void Operate(BoxOperation what, Action then)
    {
        if (m_tb != null)
            Send(m_tb, what, then);
    }

    /// <summary>When no answer came, the list tells what has become of the box.</summary>
    private Request Send(TimeBoxRecord box, BoxOperation what, Action? then) => Data.Operate(this, box, what, then).Else(this, IfSame(() =>
    {
        // Searches by the box that was sent, because m_tb may have changed while the request was
        // under way. No record means that the box is gone, and the dialog closes.
        m_tb = Data.GetTimeBoxRecordByBoxId(box.boxInsId);
        if (m_tb == null)
            Hide();
        else
            Init();
    }));

    /// <summary>A new list has new records. One that was just opened is in none, and its dialog closes with the answer.</summary>
    private void LookAgain()
    {
        m_tb = m_tb == null ? null : Data.GetTimeBoxRecordByBoxId(m_tb.boxInsId) ?? m_tb;
        Init();
    }

    /// <summary>
    /// Sets every part on each call, since the box may have changed state since the last one. It
    /// also serves as the callback of the countdown.
    /// </summary>
    private void Init()
    {
        if (m_tb == null)
            return;
        // What is ready is opened on the page, and costs nothing there.
        if (m_tb.state == BoxState.Ready)
        {
            Hide();
            return;
        }
        var (box, isLocked) = (m_tb.Row, m_tb.state == BoxState.Locked);
        var isWaiting = isLocked && Data.IsCheckTimeBoxCd();
        // Each repaint ends the effect of a raise. ShowRaised must therefore run after the Init
        // that paints the raised box.
        levelEffectGo.On = false;
        nameText.Show(box.nameLanguageId);
        mesText.Show(box.mesId);
        // The first kind takes picture 0, and kinds beyond the list take the last one: with 5
        // pictures, an offset of 7 becomes 4. The list needs at least one picture.
        iconImage.picture = boxList[Math.Clamp(box.boxId - PetBoxInfo.First, 0, boxList.Count - 1)];
        odds.Show(box);
        cdHeadText.Show(isLocked ? TakesText : ReadyInText);
        if (m_tb.readyAt is { } moment)
            cdText.Until(moment, Init);
        else
        {
            // Stops a countdown left from an earlier paint, which could otherwise write over the
            // fixed waiting time below.
            cdText.Stop();
            cdText.showText!.text = UICountdown.InWords(m_tb.Wait);
        }
        effectGo.On = !isLocked;
        warningGo.On = isWaiting;
        // A locked box with nothing in its way can be started. A locked box that must wait, or one
        // whose time runs, offers opening at once instead.
        btnGo_startLocked.On = isLocked && !isWaiting;
        btnGo_openNow.On = !btnGo_startLocked.On;
        // Shows FullPrice with the discount beside it, while Btn_OnOpenNowClick compares the
        // diamonds with Price.
        openNowDiamondText.text = $"{m_tb.FullPrice}";
        var discount = Tables.PerkOf(BoxPerk.Discount, Data.priRecord.isOpen);
        discountText.text = discount > 0 ? $"-{discount}%" : "";
        // Raising is offered only before the start and hastening only after it, so these two
        // buttons never show together.
        btnGo_levelUp.On = isLocked && CanRise && RaisesLeft > 0;
        btnGo_addSpeed.On = !isLocked && HastensLeft > 0;
        var left = LanguageMgr.GetMessageByTextId(LeftText);
        (levelUpTimesText.text, addSpeedTimesText.text) = (left + RaisesLeft, left + HastensLeft);
        var shorter = VipDataMgr.Instance.GetVIPAddValue(BoxRules.ShorterWait);
        vipAddText.Node.On = isLocked && shorter >= 1;
        vipAddText.text = $"-{shorter}%";
    }

    private void ShowRaised()
    {
        levelEffectGo.On = true;
        SoundSys.Instance?.PlaySoundByType(SoundType.OpenBox);
    }
}
