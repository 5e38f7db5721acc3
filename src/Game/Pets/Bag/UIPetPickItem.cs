/*
 * Fills one cell from a PetRecord and hands a tap to the IPetPicker above it.
 */
namespace Tovik.Game;

/// <summary>A cell with a pet that can be picked.</summary>
public sealed class UIPetPickItem : Component
{
    public UIPetItem m_PetItem = null!;
    public Node lockedGo = null!;
    public Node fightGo = null!;
    public Node selectGo = null!;

    public void Show(PetRecord pet, bool isPicked)
    {
        m_PetItem.InitData(pet.id);
        lockedGo.On = pet.isLocked;
        fightGo.On = pet.id == PetDataMgr.Instance.curFightId;
        // A tap leaves this mark alone; it follows isPicked at the next Show.
        selectGo.On = isPicked;
    }

    public void Btn_OnSelectClick() => Node.Up<IPetPicker>()!.Pick(m_PetItem.m_OnlyId);
}
