/*
 * Draws one VIP level and starts what can be done there: claiming its reward, buying its gift or
 * going to the shop. Init is given the config row, builds the awards and privileges from it and
 * ends in Refresh. Refresh can run again at will and touches only what depends on the player's
 * points, the price, the language and the level's record. The buttons change nothing on the card
 * themselves; the dialog calls Refresh when VipDataMgr announces new records.
 */
namespace Tovik.Game;

/// <summary>The page of a VIP level: its badge, its privileges, its reward and the gift that is sold there.</summary>
public sealed class VipItem : Component
{
    private const int MissingText = 7100001;
    private const int GiftText = 7100003;
    private const int LockedText = 7100006;
    private const int ClaimedText = 9010020;
    private const int BoughtText = 1019011;
    private const int Reward = 0;
    private const float WideStep = 124;
    private const float Step = 112;
    private const float Aside = 173;

    public Image vipIcon = null!;
    public Node wingsGo = null!;
    public List<Picture> vipSpriteList = [];
    public Text vipIndex = null!;

    public Text expHint = null!;
    public Image expFill = null!;
    public Text expText = null!;

    /// <summary>One row over the whole width, for an odd number of privileges, and half a row.</summary>
    public Template wideItem = null!;
    public Template perkItem = null!;
    public Node tqBParent = null!;

    public Template awardItem = null!;
    public Node tqjlItemList = null!;
    public Node tqjlGetBtn = null!;
    public Text tqjlLabel = null!;
    public Node tqItemList = null!;
    public Text tqTitle = null!;
    public Node tqBuyBtn = null!;
    public Text tqPrice = null!;
    public Text tqLabel = null!;

    private VIPLevelInfo level = null!;

    /// <summary>He is past it, and its reward doesn't wait for him any more.</summary>
    public bool IsBehind => Data.vipData.currentExp > level.f_exp && Record?.expPickupStatus != VipGiftState.Open;

    public Node BarNode => expText.Node;

    private static VipDataMgr Data => VipDataMgr.Instance;

    /// <summary>
    /// With exactly the points needed he is neither ahead nor behind: at 100 of 100 the badge is
    /// coloured, and the dialog may still open on this page.
    /// </summary>
    private bool IsAhead => Data.vipData.currentExp < level.f_exp;

    /// <summary>
    /// Null as long as the list has no entry for this level; the card then counts as locked.
    /// </summary>
    private VipLevelEntry? Record => Data.vipData.pickedRecordsData.Find(record => record.level == level.f_viplv);

    /// <summary>
    /// Meant for one call on each card: the cells and rows are added to their parents, and older
    /// ones are not removed.
    /// </summary>
    public void Init(VIPLevelInfo row)
    {
        level = row;
        // Levels count from 1, pictures from 0.
        vipIcon.picture = vipSpriteList[row.f_viplv - 1];
        vipIndex.Write(row.f_viplv);
        Fill(tqjlItemList, row.f_reward.Select(reward => new PropItem { itemId = reward.id, number = reward.num }));
        Fill(tqItemList, ConfigAssetsMgr.Instance._payConfig[row.f_gift_id].awardList.Select(award => award.ConversionPropItem()));
        ShowPrivileges();
        Refresh();
    }

    public void Refresh()
    {
        var exp = Data.vipData.currentExp;
        vipIcon.grey = IsAhead;
        wingsGo.On = !IsAhead;
        expHint.text = IsAhead ? LanguageMgr.Format(MissingText, Price.Written(level.f_exp - exp)) : "";
        // The cast keeps the fraction, which int division would lose. With 150 points for a level
        // of 100, the bar stops at 1 and the text below at 100 of 100.
        expFill.fill = Math.Min(1, (float)exp / level.f_exp);
        expText.text = $"{Price.Written(Math.Min(exp, level.f_exp))}/{Price.Written(level.f_exp)}";
        tqTitle.text = LanguageMgr.Format(GiftText, level.f_viplv);
        tqPrice.text = ShopDataMgr.Instance.GetShopPopupPrice(level.f_gift_id);
        Show(Record?.expPickupStatus, tqjlGetBtn, tqjlLabel, ClaimedText);
        Show(Record?.giftPickupStatus, tqBuyBtn, tqLabel, BoughtText);

        // Button and label exclude each other. Anything but Open or Taken, a missing record
        // included, reads as locked.
        static void Show(VipGiftState? state, Node button, Text label, int takenText)
        {
            button.On = state == VipGiftState.Open;
            label.Node.On = !button.On;
            label.Show(state == VipGiftState.Taken ? takenText : LockedText);
        }
    }

    public void Btn_OnGetClick()
    {
        TAStatisticsControl.Instance.DoStatistics_VipRewardGet($"{level.f_viplv}", "1");
        // BuyVipDataBack puts the new records in place and raises the event on which the open
        // dialog redraws its cards.
        Claims.Take(this, ServerSystem.BuyVipData(level.f_viplv, Reward), nameof(VipDlg), Data.BuyVipDataBack);
    }

    /// <summary>The payment itself brings the gift; the list that follows it knows that it is bought.</summary>
    public void Btn_OnBuyClick()
    {
        TAStatisticsControl.Instance.DoStatistics_VipRewardGet($"{level.f_viplv}", "2");
        WindowNodeControl.Instance!.Buy(level.f_gift_id, nameof(VipDlg));
    }

    /// <summary>To where points come from.</summary>
    public void Btn_OnShopClick()
    {
        TAStatisticsControl.Instance.DoStatistics_VipGoPay($"{level.f_viplv}");
        UIMgr.Instance.HideDlg(UIDlgId.VipDlg);
        UIMenuBar.Instance!.OnChangePanel(UIMenuBar.MenuType.Shop);
    }

    private void Fill(Node group, IEnumerable<PropItem> items)
    {
        foreach (var item in items)
        {
            var cell = awardItem.Make(group);
            cell.Area!.Size = new(146);
            cell.Get<UIAwardItem>()!.InitData(item);
        }
    }

    /// <summary>New ones on top, then the better ones, then the rest.</summary>
    private void ShowPrivileges()
    {
        var levels = ConfigAssetsMgr.Instance.vipLevelConfig;
        // The value on the level before decides the order: 0 before is new, 5 before and 10 now is
        // better, 10 and 10 is the rest. OrderBy is stable, so within a group the order of the
        // config remains.
        var perks = level.f_privilege
            .Select(perk => (Perk: perk, Before: levels.Privilege(level.f_viplv - 1, perk.id)))
            .OrderBy(perk => perk.Before == 0 ? 0 : perk.Before < perk.Perk.num ? 1 : 2).ToList();
        // An odd count gives the first privilege the wide row, so that the others pair up.
        var isWide = perks.Count % 2 == 1;
        // Few or many, they stand in the middle of the banner.
        var y = ((isWide ? WideStep : 0) + perks.Count / 2 * Step - (isWide ? WideStep : Step)) / 2;
        // Four privileges start at y = (2 * 112 - 112) / 2 = 56, and their rows stand at 56 and
        // -56. Five start at (124 + 2 * 112 - 124) / 2 = 112, with the wide row there and the
        // pairs at -12 and -124.
        for (var at = 0; at < perks.Count; at++)
        {
            var isFirst = isWide && at == 0;
            var row = (isFirst ? wideItem : perkItem).Make(tqBParent);
            // Without a wide row the odd places go right; with one, the even places from 2 on do,
            // as place 0 is taken.
            var isRight = (at % 2 == 1) != isWide;
            row.Area!.Offset = new(isFirst ? 0 : isRight ? Aside : -Aside, y);
            row.Get<TQBItem>()!.Init(perks[at].Perk, perks[at].Before, level.f_viplv > 1);
            // Only a full row moves y down: the left one of a pair leaves it for its neighbour.
            if (isFirst || isRight)
                y -= isFirst ? WideStep : Step;
        }
    }
}
