/*
 * Keeps the shop page in step with ShopDataMgr and scrolls it to the section that the guide, an
 * event or an offer asks for. On enabling it fetches the lists, subscribes, refreshes which
 * sections are on, and only then scrolls and announces a chest, since both depend on that refresh.
 * Every request to scroll ends in SetGroupAncheored. The pieces of laterList are switched on
 * afterwards by a routine.
 */
namespace Tovik.Game;

/// <summary>The page of the shop: one tall house through which the player walks.</summary>
public sealed class UIShopPanel : Component
{
    private const int GoldId = 2;
    private const int TrialFrom = 10;

    /// <summary>The awning hides so much of the page's upper edge.</summary>
    private const float Hidden = 262;

    public ScrollView scroll = null!;
    public Column parentRect = null!;
    public UICountdown dailyCountDownText = null!;

    /// <summary>Where the guide and other screens lead.</summary>
    public Node golds_Title = null!;
    public Node smallBox_Title = null!;
    public Node pet_Item = null!;

    /// <summary>The chests that come and go.</summary>
    public List<UIShopChestItem_Activity> chestList = [];
    public Node tryEquipment_Group = null!;

    /// <summary>What nobody sees before he scrolls. It comes after the page's first picture, one piece a frame.</summary>
    public List<Node> laterList = [];

    /// <summary>
    /// Set only when the popup has really been shown, so an opening during the guide or without an
    /// active chest doesn't use it up.
    /// </summary>
    private bool isShowActivityBox;

    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    /// <summary>Scrolls until a section stands below the awning.</summary>
    public void SetGroupAncheored(Node childTrans)
    {
        // Sections may just have been switched on or off, so the column is laid out before any
        // position is read.
        parentRect.Arrange();
        var (page, section) = (parentRect.Node.Area!, childTrans.Area!);
        // Distance from the page's upper edge down to the section's, with Y growing upwards. A
        // page with middle 0 and height 3000 has its edge at 1500; a section with middle 200 and
        // height 100 has it at 250, which gives 1250.
        var above = page.Middle.Y + page.Extent.Y / 2 - section.Middle.Y - section.Extent.Y / 2;
        // The scroll value is a share of the range: (1250 - 262) / 2000 = 0.494. The minimum of 1
        // avoids a division by zero when the page has nothing to scroll.
        scroll.Value = (above - Hidden) / Math.Max(1, scroll.Range);
    }

    public void SetGroupPos(Enums.GuideStepEnum step)
    {
        var target = step switch
        {
            Enums.GuideStepEnum.Shop_OpenSilverBox => smallBox_Title,
            Enums.GuideStepEnum.OpenPetBox_Button => pet_Item,
            _ => null,
        };
        // During the two steps that point at a section the player can't scroll away from it; any
        // other step gives scrolling back.
        scroll.scrolls = target == null;
        if (target != null)
            SetGroupAncheored(target);
    }

    public void ShowPanelAction(int id)
    {
        // Only ids 1 and 2 lead to the gold; others leave the page where it is.
        if (id is > 0 and <= GoldId)
            SetGroupAncheored(golds_Title);
    }

    protected override void OnEnable()
    {
        foreach (var list in (ReadOnlySpan<Op>)[Op.ChestList, Op.ShopDailyInfoList, Op.DiamondDataList, Op.GoldDataList])
            Loads.Instance.Fetch(list);
        Shop.OnShopChange += Refresh;
        NoviceGuideDataMgr.Instance.OnGruideStepEnterAction += SetGroupPos;
        EventManager.Instance.OnGoToShopPanelEvent += ShowPanelAction;
        Shop.OnShowPropAction += ShowFair;
        Refresh();
        SetGroupPos(NoviceGuideDataMgr.Instance.CurGuideStep);
        AnnounceFair();
        Run(Furnish());
    }

    protected override void OnDisable()
    {
        Shop.OnShopChange -= Refresh;
        NoviceGuideDataMgr.Instance.OnGruideStepEnterAction -= SetGroupPos;
        EventManager.Instance.OnGoToShopPanelEvent -= ShowPanelAction;
        Shop.OnShowPropAction -= ShowFair;
    }

    private IEnumerator<Wait> Furnish()
    {
        yield return Wait.FrameEnd;
        foreach (var piece in laterList)
        {
            yield return Wait.Frame;
            piece.On = true;
        }
    }

    private void Refresh()
    {
        // A chest's node doubles as the record that its activity is open: AnnounceFair picks the
        // first one that is on.
        foreach (var chest in chestList)
            chest.Node.On = Shop.CheckActivityBoxOpen(chest.boxId);
        pet_Item.On = UIMenuBar.Has(UIMenuBar.MenuType.Pet) && NoviceGuideDataMgr.Instance.IsCheckGuidePassState(Enums.GuideStep.UnlockedPet);
        tryEquipment_Group.On = Unlocking.Reached >= TrialFrom;
        // Until a refresh time is known there is nothing to count down to. At its end the daily
        // list is fetched again.
        if (Shop.refreshAt != default)
            dailyCountDownText.Until(Shop.refreshAt, () => Loads.Instance.Fetch(Op.ShopDailyInfoList));
    }

    private void ShowFair(int boxId)
    {
        if (chestList.Find(chest => chest.boxId == boxId) is { } fair)
            SetGroupAncheored(fair.Node);
    }

    /// <summary>Once, and not while the guide leads.</summary>
    private void AnnounceFair()
    {
        if (isShowActivityBox || NoviceGuideDataMgr.Instance.CurGuideStep != Enums.GuideStepEnum.Empty)
            return;
        if (chestList.Find(chest => chest.Node.On) is not { } fair)
            return;
        isShowActivityBox = true;
        UIMgr.Instance.ShowTip(UITipId.Popup, fair.boxId);
    }
}
