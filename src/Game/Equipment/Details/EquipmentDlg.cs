/*
 * Shows one owned piece and offers to level it, reset it or change whether it is worn. SetParams
 * stores the unique id, and InitInfo redraws from EquipmentDataMgr, at opening and at each
 * OnRefreshEquipmentAction between OnEnable and OnDisable. Levelling and resetting change the
 * piece in the callback of a server request, whereas wearing changes it at once and is reported
 * afterwards. The callbacks work with a copied id, because m_OnlyId may name another piece by
 * then.
 */
namespace Tovik.Game;

/// <summary>One owned piece, by its unique id: level it, reset it, put it on or take it off.</summary>
public sealed class EquipmentDlg : UIScreen<int>
{
    private const int MergeFirstText = 9521002;
    private const int AtTheTopText = 9515028;
    private const float GlowSeconds = 0.5f;

    public UIEquipmentCard card = null!;
    public Node wearUpGo = null!;
    public Node wearDownGo = null!;
    public Node decomposeGo = null!;
    public Node levelUpEffectGo = null!;
    public List<Image> levelUpImages = [];
    public UICurrencyPayShow drawingPrice = null!;
    public UICurrencyPayShow goldPrice = null!;
    public Clip levelUpClip = null!;
    public Clip WearUpClip = null!;

    private int m_OnlyId;

    private static EquipmentDataMgr Gear => EquipmentDataMgr.Instance;

    /// <summary>
    /// Owns is asked first because GetEquipmentData logs an error for an id that is gone. A piece
    /// whose row is missing closes the dialog as well.
    /// </summary>
    public void InitInfo()
    {
        // A list may have taken it away meanwhile.
        if (!Gear.Owns(m_OnlyId) || Gear.GetEquipmentData(m_OnlyId) is not { Row: { } row } piece)
        {
            Node.On = false;
            return;
        }
        card.Show(row, piece.level);
        wearUpGo.On = !piece.isWear;
        wearDownGo.On = piece.isWear;
        // A reset brings the piece back to level 1, so there is nothing to offer at that level.
        decomposeGo.On = piece.level > 1;
        levelUpImages.ForEach(button => button.grey = !Gear.CanLevelUp(piece));
        var cost = ConfigAssetsMgr.Instance._equipmentGradeConfig[piece.level];
        drawingPrice.Show((int)row.type, cost.drawingNum);
        goldPrice.Show((int)Enums.CurrencyType.Gold, cost.goldNum);
    }

    public void Btn_OnLevelUpClick() => LevelUpClick(LevelChange.One);

    public void Btn_OnLevelUpMaxClick() => LevelUpClick(LevelChange.All);

    public void Btn_OnDecomposeClick()
    {
        // The old level is copied out before the request: Decompose overwrites it with 1, and the
        // statistics still need it, for example 12.
        if (Gear.GetEquipmentData(m_OnlyId) is not { id: var id, equipmentIndex: var equipmentIndex, level: var oldLevel })
            return;
        Claims.Take(this, ServerSystem.Equipment_LevelUpOrDecompose(LevelChange.Reset, id), "DeCompose", _ =>
        {
            Gear.Decompose(id);
            ChangeRefresh();
            TAStatisticsControl.Instance.DoStatistics_EquipmentDecompose($"{equipmentIndex}", $"{oldLevel}");
        }, IfSame(() => Node.On = false));
    }

    public void Btn_OnWearUpClick()
    {
        Gear.OnWearUp(m_OnlyId);
        WearClick();
    }

    public void Btn_OnWearDownClick()
    {
        Gear.OnWearDown(m_OnlyId);
        WearClick();
    }

    public void Btn_OnCloseClick()
    {
        Node.On = false;
        Gear.OnRefreshEquipmentAction.Raise();
    }

    protected override void SetParams(int onlyId)
    {
        // The id must be set before InitInfo reads it, and a glow left from the piece shown before
        // is put out.
        m_OnlyId = onlyId;
        levelUpEffectGo.On = false;
        InitInfo();
    }

    protected override void OnEnable() => Gear.OnRefreshEquipmentAction += InitInfo;

    protected override void OnDisable() => Gear.OnRefreshEquipmentAction -= InitInfo;

    /// <summary>
    /// Gear.LevelUp and Gear.Decompose don't raise the refresh action themselves, so this has to
    /// follow them or the screens keep the old numbers.
    /// </summary>
    private static void ChangeRefresh()
    {
        Gear.OnRefreshEquipmentAction.Raise();
        PlayerDataMgr.Instance.PowerAndHpTAStatistics();
    }

    /// <summary>
    /// Works by the id passed in, so the levels are booked even if the dialog shows another piece
    /// by now. A reply with addLv 5 raises the level by 5 but reports 1 to the levelling task.
    /// </summary>
    private static void ApplyLevelUp(int onlyId, PieceLevelReply reply)
    {
        Gear.LevelUp(onlyId, reply.addLv);
        ChangeRefresh();
        TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.Equipment_LvUp, 1);
        if (Gear.Owns(onlyId))
            TAStatisticsControl.Instance.DoStatistics_EquipmentLevelUp(reply.addLv, $"{Gear.GetEquipmentData(onlyId)!.level}");
    }

    private void LevelUpClick(int levelType)
    {
        if (Gear.GetEquipmentData(m_OnlyId) is not { id: var id, Row: { } row } piece || !AllowsLevel(row, piece.level))
        {
            Debugger.Log("条件不足");
            return;
        }
        SoundSys.Instance?.PlayerSoundEffect(levelUpClip);
        var request = ServerSystem.Equipment_LevelUpOrDecompose(levelType, id).Tagged("EquipmentLevelUp").Ask(reply =>
        {
            ApplyLevelUp(id, reply);
            // The glow belongs to the piece that was levelled, so it is left out if the dialog has
            // moved on or no level was gained.
            if (Running && m_OnlyId == id && reply.addLv > 0)
                Glow();
        });
        // What one of them pays is no longer there for the other.
        levelUpImages.ForEach(image => request.Locking(image.Node.Get<Button>()!));
    }

    /// <summary>
    /// With a maxLevel of 20, level 19 goes on to the price check, while level 20 shakes the label
    /// and refuses. The refusal asks for a merge if the table has a next row, and otherwise says
    /// that this is the top.
    /// </summary>
    private bool AllowsLevel(EquipmentInfo row, int level)
    {
        if (level < row.maxLevel)
            return UICurrencyPayShow.Allow([drawingPrice, goldPrice]);
        card.lvText.Node.Shake();
        Toast.Refuse(ConfigAssetsMgr.Instance._equipmentConfig.Next(row) == null ? AtTheTopText : MergeFirstText);
        return false;
    }

    private void Glow()
    {
        // An earlier glow's routines are stopped first, lest its delayed switch-off cut this one
        // short. Switching the node off and on starts the effect afresh.
        StopRoutines();
        levelUpEffectGo.On = false;
        levelUpEffectGo.On = true;
        Delay.DelayInvoke(this, () => levelUpEffectGo.On = false, GlowSeconds, false);
        card.head.numberText.Motion().Real().ScaleTo(1.25f, 0.08f).ScaleTo(1, 0.18f);
    }

    /// <summary>
    /// Comes after Gear has changed the piece, because ReportWorn takes down the worn ids at the
    /// moment of the call.
    /// </summary>
    private void WearClick()
    {
        Node.On = false;
        ChangeRefresh();
        Gear.ReportWorn();
        SoundSys.Instance?.PlayerSoundEffect(WearUpClip);
    }
}
