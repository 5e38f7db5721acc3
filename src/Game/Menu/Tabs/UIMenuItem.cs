/*
 * Draws one tab button of the menu bar and handles its tap. A tap is checked against the tab's
 * MenuTab rules and ends in Refuse or Choose; Choose switches the page through the bar, whose
 * OnMenuChange comes back to Select here and resizes the button. The lock is redrawn separately,
 * whenever the markers have been refreshed. The bar is looked up in OnWake, since OnEnable already
 * subscribes to it.
 */
namespace Tovik.Game;

/// <summary>One of the five tabs. The chosen one is half as wide again.</summary>
public sealed class UIMenuItem : Component
{
    /// <summary>
    /// Four plain tabs and one of 1.5 make 5.5 shares of 1080: about 196 each and 295 for the
    /// chosen one. A change to Grown needs a new divisor.
    /// </summary>
    private const float Width = 1080 / 5.5f;
    private const float Grown = 1.5f;
    private const float Seconds = 0.3f;
    private const float IconRests = 22;
    private const float IconRises = 50;

    public UIMenuBar.MenuType m_Type;
    public Node selectGo = null!;

    /// <summary>The name as the chosen tab shows it, and as the others do.</summary>
    public Node wordsGo = null!;
    public Text nameText = null!;

    public Node iconTrans = null!;
    public Node iconGo = null!;
    public Node lockGo = null!;

    private UIMenuBar bar = null!;
    private Tween m_Sequence;

    public void RefreshLocked()
    {
        // A tab without a page shows the lock even when its rule is met.
        iconGo.On = UIMenuBar.Has(m_Type) && MenuTab.Of(m_Type).IsUnlocked();
        lockGo.On = !iconGo.On;
        nameText.color = Color.White with { A = iconGo.On ? 1 : 0.55f };
    }

    public void Select(UIMenuBar.MenuType type) => Select(type == m_Type, Seconds);

    public void Btn_OnSelectPanelClick()
    {
        var rules = MenuTab.Of(m_Type);
        // Opens can differ from IsUnlocked: Equipment opens after stage 1, though its lock stays
        // until its guide step is passed. The rule is asked before the page, so a tab that fails
        // both gives its own reason.
        if (!rules.Opens())
            Refuse(rules.Refuse);
        else if (!UIMenuBar.Has(m_Type))
            Refuse(Unlocking.SayComingSoon);
        else
            Choose();
    }

    protected override void OnWake() => bar = Node.Up<UIMenuBar>()!;

    protected override void OnEnable()
    {
        bar.OnMenuChange += Select;
        Markers.Instance.Refreshed += RefreshLocked;
        RefreshLocked();
        // Takes Shown, not curMenuType, because a shortcut changes only the former. Zero seconds
        // puts the button in place without a visible growth.
        Select(bar.Shown == m_Type, 0);
    }

    protected override void OnDisable()
    {
        bar.OnMenuChange -= Select;
        Markers.Instance.Refreshed -= RefreshLocked;
    }

    private void Select(bool isChosen, float seconds)
    {
        // A quick second tap would otherwise leave two motions pulling at the same size.
        m_Sequence.Stop();
        selectGo.On = wordsGo.On = isChosen;
        nameText.Node.On = !isChosen;
        // Escape leads home from the other tabs, after it has closed the pages there.
        Get<Button>()!.home = m_Type == UIMenuBar.MenuType.Level && !isChosen;
        var scale = isChosen ? Grown : 1;
        m_Sequence = Node.Motion().Real().SizeTo(Node.Area!.Size with { X = Width * scale }, seconds)
            .With().For(iconTrans).ScaleTo(scale, seconds).Ease(Ease.OutBack)
            .With().OffsetYTo(isChosen ? IconRises : IconRests, seconds);
    }

    private void Choose()
    {
        bar.OnChangePanel(m_Type);
        var isGuided = GuideOn();
        TAStatisticsControl.Instance.DoStatistics_WindowOrButtonClick("Panel_" + m_Type);
        if (m_Type != UIMenuBar.MenuType.Level)
            return;
        // Coming home lets waiting popups go on, unless the tap has just moved the guide to its
        // next step.
        if (!isGuided)
            WindowNodeControl.Instance?.OnDequeueActionInvoke();
        EventManager.Instance.OnLevelPanelClickEvent.Raise(Enums.LevelPanelType.Normal);
    }

    /// <summary>
    /// True if the tap was the one the current guide step waited for, whichever branch then carries
    /// the guide on.
    /// </summary>
    private bool GuideOn()
    {
        if (MenuTab.NextStep(m_Type, NoviceGuideDataMgr.Instance.CurGuideStep) is not { } step)
            return false;
        var toCollection = step == Enums.GuideStepEnum.Other_SkillRewardGet;
        if (toCollection)
            bar.TalentPageSelect();
        // New skills are announced first, and their tip takes the guide up again.
        if (toCollection && PlayerDataMgr.Instance.tobeSkillList.Count > 0)
            UIMgr.Instance.HideTip(UITipId.ForceGuide);
        else
            NoviceGuideDataMgr.Point(step);
        return true;
    }

    private void Refuse(Action say)
    {
        say();
        lockGo.Shake();
    }
}
