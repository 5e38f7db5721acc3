/*
 * Draws the pet page from PetDataMgr. CreateItem is the full redraw: it sorts the pets, fills the
 * cells, then calls RefreshInfo for the fighting pet and RefreshRedPoint for the tree. It runs
 * when the page opens, when the sort order flips and on either pet event, while a tree change
 * touches only the tree's red point.
 */
namespace Tovik.Game;

/// <summary>The pet page: who fights, in his glade, and the bag.</summary>
public sealed class UIPetPackageNode : Component
{
    private const int LockedText = 9600110;
    private const int QualityText = 9512004;

    public CellList groupTrans = null!;
    public Text sortText = null!;
    public Node petNoneGo = null!;
    public Node petHaveGo = null!;
    public UIPetHead head = null!;
    public UIPetPower powerText = null!;
    public Node lockedGo = null!;
    public Text lvText = null!;
    public Image lvImage = null!;
    public Node levelUpHintGo = null!;
    public Node comopseRedPointGo = null!;
    public Node treeRedPointGo = null!;

    private List<PetRecord> shown = [];
    private int curSortId = PetOrder.Quality;

    private static PetDataMgr Pets => PetDataMgr.Instance;

    public void Btn_OnSortClick()
    {
        curSortId = curSortId == PetOrder.Quality ? PetOrder.Locked : PetOrder.Quality;
        groupTrans.ToTop();
        CreateItem();
    }

    public void Btn_OnFastDecomposeClick() => UIMgr.Instance.ShowDlg(UIDlgId.PetDecompose);

    public void Btn_OnRafilingClick() => UIMgr.Instance.ShowDlg(UIDlgId.Refining);

    public void Btn_OnComposeClick() => UIMgr.Instance.ShowDlg(UIDlgId.PetCompose);

    public void Btn_OnLevelUpClick()
    {
        // An id of 0 means that no pet fights, so there is nothing to level up.
        if (Pets.curFightId != 0)
            UIMgr.Instance.ShowDlg(UIDlgId.PetLevelUp, Pets.curFightId);
    }

    public void Btn_OnTreeClick()
    {
        UIMgr.Instance.ShowDlg(UIDlgId.Tree);
        if (NoviceGuideDataMgr.Instance.CurGuideStep == Enums.GuideStepEnum.Tree_Button)
            NoviceGuideDataMgr.Point(Enums.GuideStepEnum.Tree_Water);
    }

    protected override void OnEnable()
    {
        // OnDisable takes off these same three handlers; one left on would redraw a closed page,
        // and run twice after the next opening.
        Pets.OnPetInfoRefreshAction += CreateItem;
        Pets.OnPetPieceRefreshAction += CreateItem;
        Pets.OnTreeChangeAction += RefreshRedPoint;
        Pets.IsAddNewPet = false;
        // Shows the pets already held, without waiting for the fetch below.
        CreateItem();
        Loads.Instance.Fetch(Op.GetPetData);
    }

    protected override void OnDisable()
    {
        Pets.OnPetInfoRefreshAction -= CreateItem;
        Pets.OnPetPieceRefreshAction -= CreateItem;
        Pets.OnTreeChangeAction -= RefreshRedPoint;
    }

    private void CreateItem()
    {
        shown = PetOrder.Sort(Pets.petDic.Values, curSortId);
        sortText.Show(curSortId == PetOrder.Quality ? QualityText : LockedText);
        // The bag's size caps the pets shown: with 25 pets and a petCellNum of 20, cells 0 to 19
        // get one and later cells get null.
        groupTrans.Show(ConfigAssetsMgr.Instance.GetCommonParam().limitPackageCellNum, (cell, i) =>
            cell.Get<UIPetPackageItem>()!.InitData(i + 1, i < Math.Min(shown.Count, Pets.petCellNum) ? shown[i] : null));
        comopseRedPointGo.On = Pets.CheckEveryOneComposePet();
        RefreshInfo();
        RefreshRedPoint();
    }

    private void RefreshInfo()
    {
        var pet = Pets.GetFightingPet();
        petHaveGo.On = pet != null;
        petNoneGo.On = pet == null;
        powerText.Node.On = pet != null;
        // Without a Row there is no level limit to show or divide by.
        if (pet is not { Row: { } row })
            return;
        head.Show(row);
        powerText.Show();
        lockedGo.On = pet.isLocked;
        lvText.text = $"Lv.{pet.lv}/{row.lvLimit}";
        // The cast keeps the fraction: level 30 of 40 fills 0.75, where whole numbers would give
        // 0.
        lvImage.fill = (float)pet.lv / row.lvLimit;
        levelUpHintGo.On = Pets.CanLevelUp(pet);
    }

    private void RefreshRedPoint() => treeRedPointGo.On = Pets.TreeRedPoint();
}
