/*
 * Shows what is worn, the blueprints, the sorted bag and the red points, and leads on to merging,
 * the collection, heroes and pets. InitData redraws the whole page, once in OnEnable and then at
 * each OnRefreshEquipmentAction until OnDisable. The pieces themselves live in EquipmentDataMgr:
 * quick wear changes them there first, and then the page redraws, reports to the server and tells
 * the player.
 */
namespace Tovik.Game;

/// <summary>The first page of the role panel: what is worn, and the bag with all the rest.</summary>
public sealed class UIEquipmentPanel : Component
{
    /// <summary>The names of the three orders follow it.</summary>
    [Series(EquipmentOrder.Level)] private const int FirstOrderText = 9512004;
    private const int NothingBetterText = 9512016;
    private const int NothingText = 9512026;
    private const int BetterText = 9512024;
    private const int LevelsTakenText = 9512025;

    /// <summary>Merging is taught after this stage.</summary>
    private const int ComposeGuideStage = 2;

    public UIRoleGroup roleGroup = null!;
    public CellList equipmentGroup = null!;
    public UIDrawingGroup drawingGroup = null!;
    public Text sortText = null!;
    public Node wearRedPointGo = null!;
    public Node composeRedPointGo = null!;
    public Node collectionRedPointGo = null!;
    public Node heroRedPoint = null!;
    public Node petRedPoint = null!;
    public Node collectionPanelGo = null!;
    public Clip WearUpClip = null!;

    private static EquipmentDataMgr Gear => EquipmentDataMgr.Instance;
    private static NoviceGuideDataMgr Guide => NoviceGuideDataMgr.Instance;
    private static MenuTab PetTab => MenuTab.Of(UIMenuBar.MenuType.Pet);

    public void InitData()
    {
        roleGroup.RefreshRoleInfo();
        RefreshEquipmentInfo();
        drawingGroup.RefreshDrawingInfo();
        wearRedPointGo.On = Gear.IsCheckFastWear();
        composeRedPointGo.On = Gear.IsCheckCompose();
        collectionRedPointGo.On = PlayerDataMgr.Instance.HasCollectionReward;
        heroRedPoint.On = RoleTab.Of(UIRolePanel.RolePageType.Hero).IsLit;
        petRedPoint.On = PetTab.Opens() && PetDataMgr.Instance.IsAddNewPet;
        TeachCompose();
    }

    public void Btn_OnSortClick()
    {
        // The orders go round, 1, 2, 3 and back to 1, and the choice is saved. Only the bag
        // depends on it, so the rest of the page isn't redrawn.
        Gear.SetSortId(EquipmentOrder.After(Gear.GetSortId()));
        equipmentGroup.ToTop();
        RefreshEquipmentInfo();
    }

    public void Btn_OnComposeClick()
    {
        UIMgr.Instance.ShowDlg(UIDlgId.Compose);
        // The guide is pointed onward only if it was waiting for this very tap; otherwise the
        // dialog just opens.
        if (Guide.CurGuideStep == Enums.GuideStepEnum.Compose_BtnClick)
            NoviceGuideDataMgr.Point(Enums.GuideStepEnum.Compose_FastBtn);
    }

    public void Btn_OnCollectionClick() => collectionPanelGo.On = true;

    public void Btn_OnHeroPanelClick() => UIRolePanel.Instance!.Open(UIRolePanel.RolePageType.Hero);

    public void Btn_OnPetPanelClick()
    {
        if (!PetTab.Opens())
        {
            PetTab.Refuse();
            return;
        }
        UIMenuBar.Instance!.OnChangePanel(UIMenuBar.MenuType.Pet);
    }

    public void Btn_OnFastWearUpClick()
    {
        if (Gear.FastWearUp() is { } done)
        {
            // FastWearUp doesn't raise the refresh action, so the page is redrawn by hand.
            InitData();
            Gear.ReportWorn(isFast: true);
            Toast.Tell(done == FastWear.WithLevels ? LevelsTakenText : BetterText);
            SoundSys.Instance?.PlayerSoundEffect(WearUpClip);
        }
        else
            Toast.Tell(Gear.Pieces.Count > 0 ? NothingBetterText : NothingText);
        // Reached whether or not anything was put on, so that the guide doesn't get stuck on a
        // player who has nothing better.
        Guide.ChangeGuide(Enums.GuideStepEnum.Equipment_WearUp, _ => Guide.GoOn());
    }

    protected override void OnEnable()
    {
        Gear.OnRefreshEquipmentAction += InitData;
        // The collection lies over the page and is closed here, so the page doesn't come back with
        // it open.
        collectionPanelGo.On = false;
        InitData();
        WindowNodeControl.Instance?.EquiipmentData();
    }

    protected override void OnDisable() => Gear.OnRefreshEquipmentAction -= InitData;

    private static void TeachCompose()
    {
        // Points at the merge button only if the step is still to be taught, its stage is passed,
        // a quick merge is possible and no dialog or tip is open.
        const Enums.GuideStepEnum step = Enums.GuideStepEnum.Compose_BtnClick;
        // The page is drawn many times; a step that is under way must not begin again.
        if (Guide.IsFullGuideStep(step) && Unlocking.Passed(ComposeGuideStage) && Gear.IsCheckFastCompose() && !UIMgr.Instance.IsHaveDlgOrTip())
            NoviceGuideDataMgr.Point(step);
    }

    private void RefreshEquipmentInfo()
    {
        // A saved order outside 1 to 3 is brought into range, so 0 becomes 1. Order 2 then reads
        // its name from text 9512005.
        var sortId = Math.Clamp(Gear.GetSortId(), EquipmentOrder.Quality, EquipmentOrder.Level);
        sortText.Show(FirstOrderText + sortId - EquipmentOrder.Quality);
        // Sort leaves out pieces without a row, so the number of cells must come from this list
        // and not from Gear.Pieces.
        var bag = EquipmentOrder.Sort(Gear.Pieces.Where(piece => !piece.isWear), sortId).ToList();
        equipmentGroup.Show(bag.Count, (cell, i) => cell.Get<UIEquipmentItem>()!.InitData(bag[i].id));
    }
}
