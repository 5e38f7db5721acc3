/*
 * Offers a bag place for diamonds: the click compares the player's diamonds with the price from
 * the table, and the answer to the claim adds the place through PetDataMgr.LockedCell.
 */
namespace Tovik.Game;

/// <summary>Sells one more place in the bag.</summary>
public sealed class UnlockedPetCellTip : Component
{
    public Text priceText = null!;

    private static int Price => ConfigAssetsMgr.Instance.GetCommonParam().lockCellPrice.number;

    public void Btn_OnLockClick()
    {
        if (CurrencyMgr.Instance.GetCurrencyByType(Enums.CurrencyType.Diamond) < Price)
            Toast.Refuse(CurrencyMgr.NoDiamondsText);
        else
            Claims.Take(this, ServerSystem.OpenPetCell(), "OpenPetCell", _ => PetDataMgr.Instance.LockedCell(), Btn_OnCloseClick);
    }

    public void Btn_OnCloseClick() => UIMgr.Instance.HideTip(UITipId.UnlockedPetCell);

    /// <summary>
    /// Written at each opening, from the same Price that the click checks.
    /// </summary>
    protected override void OnEnable() => priceText.Write(Price);
}
