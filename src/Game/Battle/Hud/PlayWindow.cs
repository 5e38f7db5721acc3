namespace Tovik.Game;

/// <summary>The screen of a run. Each group of it is shown only when the run has something for it.</summary>
public sealed partial class PlayWindow : Component
{
    private const string Down = "PlayWindowTopMoveDown_R";
    private const string Up = "PlayWindowTopMoveUp_R";

    /// <summary>The bars and counters above the field, and the buttons below it.</summary>
    public Animator playAni = null!;
    public Node buttonsGo = null!;
    public Text goldText = null!;
    public Text enemyNumberText = null!;

    /// <summary>For testers: pass the stage, open the choice of weapons.</summary>
    public Node fastPassGo = null!;
    public Node fastTovikGo = null!;

    /// <summary>The relics' buttons and their energy.</summary>
    public Node rsGroup = null!;

    /// <summary>Items that a video gives.</summary>
    public Node insidePropGo = null!;

    public Node mushroomGo = null!;
    public Text mushoomText = null!;

    /// <summary>Shows a beginner what lies around him.</summary>
    public Node eatExpHintTrans = null!;

    private GameInsideData run = null!;
    private bool isUpdateEatHintPos;

    /// <summary>Nothing can be stopped any more between the end of a run and its result, nor need it be under an offer.</summary>
    public static bool IsFieldMoving => GameManager.Instance.IsRunOn && !Player.Instance.IsDie && !EnemySpawnerMgr.Instance.IsWon;

    /// <summary>Between which heights nothing lies over the field.</summary>
    public (float Low, float High) OpenField =>
        (buttonsGo.Area!.Place.Y + buttonsGo.Area.High.Y, playAni.Node.Area!.Place.Y + playAni.Node.Area.Low.Y);

    public static PlayWindow? Instance
    {
        get => Global<PlayWindow>.Value;
        private set => Global<PlayWindow>.Value = value;
    }

    protected override void OnWake()
    {
        Instance = this;
        (filled, levelTaken) = (Filled, RefreshLevel);
    }

    protected override void OnEnable()
    {
        run = GameInsideData.Instance;
        RefreshLevel(1);
        isLevelUp = false;
        ShowBars(false);
        InitSpeed();
        run.OnAddGameGoldEvent += ShowGold;
        run.OnAddKillEnemyNumber += ShowKills;
        run.OnBossFillAmountEvent += OnRefreshBossHp;
        // A resumed run brings its gold and kills along.
        ShowGold(run.GameGold);
        ShowKills(run.KillEnemyNumber);
        SoundSys.Instance?.PlayBGMusic(BgMusicType.Chapter1);
        fastPassGo.On = fastTovikGo.On = CommonParam.isOpenTest;
        SetEatExpHintActive(false);
        boxGroupGo.On = false;
        rsGroup.On = RelicsSkillSys.Instance.HasActiveSkills;
        InitSeason();
        Delay.DelayInvoke(this, ShowStage, 0.1f, false);
        Run(ShowDailyBuffs());
        InitPetData();
        AnimationPlay(true);
        insidePropGo.On = CommonParam.isOpenPlatformMode || PlayerDataMgr.Instance.insideVedioLayerId > 0;
        Run(FollowHero());
    }

    protected override void OnDisable()
    {
        run.OnAddGameGoldEvent -= ShowGold;
        run.OnAddKillEnemyNumber -= ShowKills;
        run.OnBossFillAmountEvent -= OnRefreshBossHp;
    }

    /// <summary>Lets the upper bar come down, or takes it out of the way of a boss.</summary>
    public void AnimationPlay(bool isDown) => playAni.Play(isDown ? Down : Up);

    public void SetEatExpHintActive(bool isActive) => isUpdateEatHintPos = eatExpHintTrans.On = isActive;

    public void RefreshMushroomText()
    {
        Span<char> text = stackalloc char[Common.LongestNumber + 1];
        text[0] = 'x';
        mushoomText.Write(text[..(1 + Common.WriteNumber(Player.Instance.m_SpecialStruct.poison_mushroomNum, text[1..]))]);
    }

    public void Btn_OnPauseDlgClick()
    {
        if (IsFieldMoving)
            UIMgr.Instance.ShowDlg(UIDlgId.Pause);
    }

    public void Btn_OnFastPassClick() => EnemySpawnerMgr.Instance.FastPass();

    public void Btn_OnTovikDlg() => UIMgr.Instance.ShowDlg(UIDlgId.TovikOptions, 1);

    private void ShowGold(int total) => Show(goldText, total);

    private void ShowKills(int total) => Show(enemyNumberText, total);

    /// <summary>What is known only once the waves are set up.</summary>
    private void ShowStage()
    {
        totalTargetTime = EnemySpawnerMgr.Instance.GetPlayTargetTime();
        // A story, banners or a pause can keep the run from beginning.
        ShowClock();
        ShowBoxes();
        if (mushroomGo.On = Player.Instance.m_SpecialStruct.poison_mushroomFlag)
            RefreshMushroomText();
    }

    private IEnumerator<Wait> FollowHero()
    {
        while (true)
        {
            yield return Wait.FrameEnd;
            if (isUpdateEatHintPos)
                eatExpHintTrans.Area!.Place = UIDynamicEffectMgr.Instance.WorldToScreen(Player.Instance.Node);
        }
    }

    private static void Show(Text label, long number)
    {
        Span<char> text = stackalloc char[Common.LongestNumber];
        label.Write(text[..Common.WriteNumber(number, text)]);
    }
}
