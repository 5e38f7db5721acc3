/*
 * Draws one cell of the pet bag and answers its click. InitData sets the cell's state from its
 * number, the count of open cells and the pet, if any. The click reads that state back from the
 * nodes, so InitData has to run first.
 */
namespace Tovik.Game;

/// <summary>A place in the bag: with a pet, empty, for sale, or closed.</summary>
public sealed class UIPetPackageItem : Component
{
    public UIPetItem m_PetItem = null!;
    public Node lockedGo = null!;
    public Node fightGo = null!;
    public Node redPointGo = null!;

    /// <summary>The next place that can be bought, and its price.</summary>
    public Node buyGo = null!;
    public Text priceText = null!;
    public Node cellLockedGo = null!;

    /// <summary>Counts the places from 1.</summary>
    public int Number { get; private set; }

    private static PetDataMgr Pets => PetDataMgr.Instance;

    public void InitData(int cellId, PetRecord? pet)
    {
        Number = cellId;
        m_PetItem.Node.On = pet != null;
        // With petCellNum at 20, cell 20 is open, 21 is for sale and 22 onwards are closed.
        buyGo.On = cellId == Pets.petCellNum + 1;
        // An open cell without a pet, or a closed one, takes no click.
        Get<Button>()!.usable = pet != null || buyGo.On;
        cellLockedGo.On = cellId > Pets.petCellNum + 1;
        lockedGo.On = pet?.isLocked == true;
        fightGo.On = pet != null && pet.id == Pets.curFightId;
        redPointGo.On = pet != null && Pets.CheckHighPetWearUp(pet.id);
        if (pet != null)
            m_PetItem.InitData(pet.id);
        priceText.Write(ConfigAssetsMgr.Instance.GetCommonParam().lockCellPrice.number);
        Get<UIGuideDriver>()!.Serve(cellId == 1 && pet != null ? Enums.GuideStepEnum.PetInfo_PetItemSelect : null);
    }

    public void Btn_OnSelecClick()
    {
        if (buyGo.On)
            UIMgr.Instance.ShowTip(UITipId.UnlockedPetCell);
        // A cell for sale normally ends here, as its pet node is off. The record is looked up
        // afresh, so a pet that is gone by now opens nothing.
        if (!m_PetItem.Node.On || Pets.GetPetRecord(m_PetItem.m_OnlyId) is not { } pet)
            return;
        UIMgr.Instance.ShowDlg(UIDlgId.PetLevelUp, pet.id);
        if (NoviceGuideDataMgr.Instance.CurGuideStep == Enums.GuideStepEnum.PetInfo_PetItemSelect)
            NoviceGuideDataMgr.Point(Pets.CanLevelUp(pet) ? Enums.GuideStepEnum.PetInfo_LevelUp : Enums.GuideStepEnum.PetInfo_FightUp);
    }
}
