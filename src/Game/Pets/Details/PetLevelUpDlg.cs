/*
 * Shows one owned pet and offers to level, reset, lock, refine or field it. Requests book their
 * result in PetDataMgr, whose two events call RefreshInfo, and that sets all buttons and texts
 * from the record. The dialog keeps only the id, so it hides as soon as the record is gone.
 * Actions that wait for an answer copy the id first or wrap their follow-up in IfSame, since m_Id
 * may point to another pet by then.
 */
namespace Tovik.Game;

/// <summary>One owned pet, and what can be done with it. The argument is its unique id.</summary>
public sealed class PetLevelUpDlg : UIScreen<int>
{
    public UIPetCard card = null!;
    public Node lockedGo_Open = null!;
    public Node lockedGo_Close = null!;
    public Node btnGo_FightUp = null!;
    public Node btnGo_FightDown = null!;
    public Node levelUpGo = null!;
    public Node levelUpGradeGo = null!;
    public Node levelFullGo = null!;
    public Text levelUpPieceText = null!;
    public Node decomposeImage = null!;
    public Flourish effectGo = null!;
    public Clip levelUpClip = null!;

    private int m_Id;

    private static PetDataMgr Pets => PetDataMgr.Instance;

    private static TAStatisticsControl Analytics => TAStatisticsControl.Instance;

    public void Btn_OnCloseClick()
    {
        Hide();
        // Fight also closes through this method, so the guide's step is handled here for both ways
        // out.
        NoviceGuideDataMgr.Instance.ChangeGuide(Enums.GuideStepEnum.PetInfo_FightUp, _ => NoviceGuideDataMgr.Instance.GoOn());
    }

    public void Btn_OnFightUpClick() => Fight(m_Id);

    /// <summary>
    /// Id 0 stands for no pet, so the same request takes the fighting one off.
    /// </summary>
    public void Btn_OnFightDownClick() => Fight(0);

    /// <summary>Who lacks shards is led to where they grow.</summary>
    public void Btn_OnLevelUpClick()
    {
        if (Pets.GetPetRecord(m_Id) is not { } pet)
            return;
        if (!Pets.CanLevelUp(pet))
        {
            UIMgr.Instance.ShowDlg(UIDlgId.Tree);
            return;
        }
        var id = m_Id;
        // Ask books the new level under the copied id. Sound, flourish and greeting concern only
        // this dialog and its present pet, hence they stand apart in Then.
        ServerSystem.PetLevelUp(id).Tagged("PetLevelUp").Ask(reply =>
        {
            Pets.LevelUp(id, reply.lv);
            Analytics.DoStatistics_PetLevelUp($"{id}", $"{reply.lv}");
        }).Then(this, IfSame(() =>
        {
            SoundSys.Instance?.PlayerSoundEffect(levelUpClip);
            effectGo.Play();
            card.head.figure.Greet();
            // Only a player who is at the level-up step is pointed onwards; otherwise each level
            // would start the guide's next hint.
            if (NoviceGuideDataMgr.Instance.CurGuideStep == Enums.GuideStepEnum.PetInfo_LevelUp)
                NoviceGuideDataMgr.Point(Enums.GuideStepEnum.PetInfo_FightUp);
        }));
    }

    /// <summary>Back to level 1.</summary>
    public void Btn_OnDecomposeClick()
    {
        if (Pets.GetPetRecord(m_Id) is not { } pet)
            return;
        // At level 1 nothing has been spent that could come back. RefreshInfo hides the button
        // under the same two conditions.
        if (pet.isLocked || pet.lv < 2)
        {
            Debugger.Log(pet.isLocked ? "已上锁 - 不能重置" : "未升级 - 不能重置");
            return;
        }
        Debugger.Log("重置");
        UIMgr.Instance.ShowTip(UITipId.PetDecomposeCheck, m_Id);
    }

    public void Btn_OnLockedClick() => Lock(true);

    public void Btn_OnOpenLockedClick() => Lock(false);

    public void Btn_OnLevelUpGradeClick()
    {
        Btn_OnCloseClick();
        UIMgr.Instance.ShowDlg(UIDlgId.PetCompose);
    }

    public void Btn_OnRefiningClick() => UIMgr.Instance.ShowDlg(UIDlgId.Refining, m_Id);

    public void Btn_OnRuleClick() => UIMgr.Instance.ShowTip(UITipId.PetRule, PetRuleTip.LevelUp);

    protected override void OnEnable()
    {
        Pets.OnPetInfoRefreshAction += RefreshInfo;
        // The price text shows the shards owned, so it has to follow them as well as the pet.
        Pets.OnPetPieceRefreshAction += RefreshInfo;
    }

    protected override void OnDisable()
    {
        Pets.OnPetInfoRefreshAction -= RefreshInfo;
        Pets.OnPetPieceRefreshAction -= RefreshInfo;
    }

    protected override void SetParams(int id)
    {
        // The id must be set first, because RefreshInfo reads it.
        m_Id = id;
        RefreshInfo();
    }

    private void RefreshInfo()
    {
        // No pet is set yet; without this, an event that comes before SetParams would hide the
        // dialog.
        if (m_Id == 0)
            return;
        // A merge or a list has taken it away.
        if (Pets.GetPetRecord(m_Id) is not { Row: { } row } pet)
        {
            Hide();
            return;
        }
        card.Show(pet);
        // Each lock node shows the present state, so exactly one of the two is on.
        lockedGo_Open.On = !pet.isLocked;
        lockedGo_Close.On = pet.isLocked;
        decomposeImage.On = pet.lv > 1 && !pet.isLocked;
        btnGo_FightDown.On = pet.id == Pets.curFightId;
        btnGo_FightUp.On = !btnGo_FightDown.On;
        // Exactly one of the three nodes below is on. With a lvLimit of 20, level 19 offers the
        // level-up; level 20 offers the merge if there is a next row, and else says that the pet
        // is full.
        var (isAtCap, isLast) = (pet.lv >= row.lvLimit, ConfigAssetsMgr.Instance._petConfig.NextOf(row) == null);
        levelUpGo.On = !isAtCap;
        levelUpGradeGo.On = isAtCap && !isLast;
        levelFullGo.On = isAtCap && isLast;
        // A merge takes no shards.
        levelUpPieceText.Node.Parent!.On = !isAtCap;
        // The price of a level stands in the row of the level to be reached. Without such a row
        // the text stays as it was.
        if (ConfigAssetsMgr.Instance._petLevelConfig.GetInfo(pet.lv + 1) is { } next)
            levelUpPieceText.text = Common.CurrencyShow(Pets.petPieceNum, next.pieceValue);
    }

    private void Fight(int id)
    {
        Debugger.Log(id == 0 ? "下阵" : "出战");
        // The change is booked only after the server has agreed, and then the dialog closes if it
        // still shows the same pet.
        ServerSystem.PetFightChange(id).Ask(() => Pets.FightUp(id)).Then(this, IfSame(Btn_OnCloseClick));
    }

    private void Lock(bool isLocked)
    {
        Debugger.Log("锁");
        // The reply must book the lock for the pet that was sent, even if the dialog has moved on
        // to another.
        var id = m_Id;
        // A reset that is pressed meanwhile would be refused.
        ServerSystem.PetLockedChange(id, isLocked ? 1 : 0).Ask(() => Pets.LockedPet(id, isLocked)).Locking(decomposeImage.Get<Button>()!);
    }
}
