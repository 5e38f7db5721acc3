/*
 * Presents the first purchase's gift and shows one of three nodes, depending on
 * firstRechargeState. While enabled, it redraws the state on red point events and the hero on
 * language changes, as these two vary independently. Taking the gift goes through Claims, which is
 * given Hide to end with.
 */
namespace Tovik.Game;

/// <summary>What comes with the first purchase: a hero, and what he has in his hands.</summary>
public sealed class FirstGiftDlg : Component
{
    private const int Unpaid = 0;
    private const int Waits = 1;
    private const int Many = 100;

    public Text nameText = null!;
    public Image quaImage = null!;
    public List<Picture> plateList = [];
    public Text quaText = null!;
    public Image skillImage = null!;
    public Text skillNameText = null!;

    /// <summary>How many there are of all that comes with him.</summary>
    public List<Text> numberList = [];
    public Node goRechargeBtn = null!;
    public Node getBtn = null!;
    public Node puechasedGo = null!;

    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    public void Btn_OnGoShopPanelClick()
    {
        Hide();
        UIMenuBar.Instance!.OnChangePanel(UIMenuBar.MenuType.Shop);
    }

    public void Btn_OnGetAwardClick() => Claims.Take(this, ServerSystem.GetFirstRechargeReward(), "FirstRecharge", _ => Shop.GetFirstRechargeReward(), Hide);

    public void Btn_OnCloseClick()
    {
        // Unlike the way to the shop, closing also refreshes the module state and invokes the
        // dequeue action after hiding.
        WindowNodeControl.Instance?.RefreshState([5]);
        Hide();
        WindowNodeControl.Instance?.OnDequeueActionInvoke();
    }

    protected override void OnEnable()
    {
        Shop.IsFirstGiftSeen = true;
        EventManager.Instance.OnMainRedPointRefreshEvent += Refresh;
        LanguageMgr.Instance.RefreshTextEvent += ShowHero;
        ShowHero();
        Refresh();
    }

    protected override void OnDisable()
    {
        EventManager.Instance.OnMainRedPointRefreshEvent -= Refresh;
        LanguageMgr.Instance.RefreshTextEvent -= ShowHero;
    }

    private void Refresh()
    {
        // 0 offers the way to the shop, 1 the claim, and anything above 1 counts as claimed.
        var state = Shop.firstRechargeState;
        (goRechargeBtn.On, getBtn.On, puechasedGo.On) = (state == Unpaid, state == Waits, state > Waits);
    }

    private void ShowHero()
    {
        var tables = ConfigAssetsMgr.Instance;
        // The first entry is the hero, and its item id must be a key in both the item and the hero
        // table.
        var gift = tables.GetCommonParam().FristGift;
        var (item, hero) = (tables._itemConfig[gift[0].itemId], tables._heroConfig[gift[0].itemId]);
        nameText.Show(item.nameId);
        // Qualities count from 1 and the list from 0. With five plates, quality 7 gets the last
        // and quality 0 the first. The list needs at least one plate, or Clamp throws.
        quaImage.picture = plateList[Math.Clamp((int)item.quality, 1, plateList.Count) - 1];
        quaText.text = EquipmentDataMgr.GetEquipmentTitleName((int)item.quality, 0);
        skillImage.picture = tables._HeroOtherIconConfig.GetSprite(hero.skillIconName);
        skillNameText.Show(hero.skillNameId);
        // Entry 0 is the hero, so the gift needs one entry more than there are texts. 99 is
        // written as x99, while 100 goes through Price.Written.
        for (var i = 0; i < numberList.Count; i++)
            numberList[i].text = gift[i + 1].number < Many ? $"x{gift[i + 1].number}" : Price.Written(gift[i + 1].number);
    }

    private void Hide() => Get<NewUIDlg>()!.Hide();
}
