using System.Numerics;

namespace Tovik.Game;

/// <summary>The pass: a way through the clouds, a stone for each level, with free gifts on its left and golden ones on its right.</summary>
public sealed class LoopPassDlg : Component
{
    private const int FreeCall = 0;
    private const int GoldCall = 1;
    private const int BoxCall = 2;
    private const int ContentsText = 1014004;
    private const int WithLevelsText = 9621076;
    private const int NewLookText = 9621074;
    private const int KnownLookText = 9621079;
    private const float ShowcaseSize = 138;
    private const float Beat = 0.07f;

    /// <summary>The hero stands so far above the middle of his stone's place.</summary>
    private const float Foot = 40;

    public CellList list = null!;
    public Text lvText = null!;
    public Image lvFillImage = null!;
    public Text lvExpFillText = null!;
    public UICountdown timeText = null!;

    /// <summary>The same beside the offers, which cover the first.</summary>
    public UICountdown timeText_2 = null!;

    /// <summary>He stands on his level, beside the price of the next.</summary>
    public Node standing = null!;
    public Image heroImage = null!;
    public Node diamondLevelUpGo = null!;
    public Text diamondText = null!;

    /// <summary>The box for each level beyond the last. With the golden track it holds more, and looks like it.</summary>
    public Node boxTrans = null!;
    public Image boxImage = null!;
    public Picture freeBox = null!;
    public Picture goldBox = null!;
    public Node boxRedPoint = null!;
    public Text boxNumText = null!;

    /// <summary>The way to the golden track, and what stands there once it is bought.</summary>
    public Node gotoActivityGo = null!;
    public Node inActivityGo = null!;
    public Text cardPriceText = null!;

    /// <summary>What the golden track brings, wherever it is sold.</summary>
    public List<Text> promiseTextList = [];

    public Node buyPanelGo = null!;
    public Text priceText_1 = null!;
    public Text priceText_2 = null!;
    public Text levelsText = null!;
    public Node showGroupTrans = null!;
    public Template showItemGo = null!;

    private int curActivityId;
    private int diamondNum;

    public PassRecord Record => Passes.GetPassRecord(curActivityId);

    private static PassDataMgr Passes => PassDataMgr.Instance;
    private static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    private static int Top => Passes.freeMaxLevel;

    /// <summary>Shows a pass where the player stands; without one that runs there is nothing to show.</summary>
    public void SelectPanel(int activityId)
    {
        if (activityId <= 0)
        {
            Btn_OnCloseClick();
            return;
        }
        curActivityId = activityId;
        list.Show(Top, Fill);
        ScrollTo(Math.Clamp(Record.lv, 1, Top));
        timeText.Until(Record.closeTime, Btn_OnCloseClick);
        timeText_2.Until(Record.closeTime);
        buyPanelGo.On = false;
        RefreshShow();
    }

    /// <summary>Takes all that waits on a track.</summary>
    internal void Claim(bool isGold)
    {
        var (activity, index, level) = (curActivityId, Record.index, Math.Min(Top, Record.lv));
        var from = isGold ? Record.goldRewardIndex : Record.freeRewardIndex;
        Claims.Take(this, ServerSystem.GetPassReward(level, isGold ? GoldCall : FreeCall, index), "PassAward",
            _ => Passes.GetRewardByType(isGold ? PassDataMgr.GoldTrack : PassDataMgr.FreeTrack, activity, level), null, won => Claims.Present(this, won, Wave(isGold, from, level, won)));
    }

    public void Btn_OnBoxClick()
    {
        var (activity, index, level) = (curActivityId, Record.index, Record.lv);
        if (level > Top && Record.boxRewardIndex < level)
        {
            Claims.Take(this, ServerSystem.GetPassReward(level, BoxCall, index), "PassAward", _ => Passes.GetBoxReward(activity, level));
            return;
        }
        UIMgr.Instance.ShowTip(UITipId.ShowAward, new ScoreAwardClass
        {
            titleId = ContentsText,
            boxTrans = boxTrans,
            itemList = Tables._PassConfig.Boxes(activity, 1, Record.isGoldPass).ConvertAll(award => new PropItem { itemId = award.itemId, number = award.number }),
        });
    }

    public void Btn_OnLevelUpClick()
    {
        if (CurrencyMgr.Instance.GetCurrencyByType(Enums.CurrencyType.Diamond) < diamondNum)
        {
            UIMgr.Instance.ShowTip(UITipId.DiamondBuy, "LoopPass");
            return;
        }
        var activity = curActivityId;
        Claims.Take(this, ServerSystem.PassLevelUp(Record.index), "PassLevelUp", _ => Passes.LevelUpDiamond(activity));
    }

    public void Btn_OnShowBuyPanelClick()
    {
        if (Record.isGoldPass)
            return;
        ShowOffers();
        buyPanelGo.On = true;
    }

    public void Btn_OnCloseBuyPanelClick() => buyPanelGo.On = false;

    public void Btn_OnBuyClick(int payDan) => WindowNodeControl.Instance!.Buy(Tables._PassPayConfig.GetInfo(curActivityId, payDan)!.payId, "LoopPass");

    public void Btn_OnCloseClick() => Get<NewUIDlg>()!.Hide();

    protected override void OnEnable()
    {
        Passes.OnPassRefreshAction += RefreshShow;
        if (Pictures.Find($"figures/Skin_{PlayerDataMgr.Instance.CurSkinId}") is { } hero)
            heroImage.picture = hero;
        SelectPanel(Passes.GetOneActivityPass());
    }

    protected override void OnDisable() => Passes.OnPassRefreshAction -= RefreshShow;

    protected override void OnLateFrame()
    {
        var level = Math.Clamp(Record.lv, 1, Top);
        standing.Area!.Offset = new(UIPassLevelItem.SideOf(level), list.groupTrans.Area!.Offset.Y - MiddleOf(level) + Foot);
    }

    private float MiddleOf(int level) => list.margin + (Top - level + 0.5f) * list.step.Y;

    private void ScrollTo(int level)
    {
        var scroll = list.scroll;
        scroll.Value = (MiddleOf(level) - scroll.Node.Area!.Extent.Y / 2) / Math.Max(1, scroll.Range);
    }

    private void Fill(Node cell, int place) => cell.Get<UIPassLevelItem>()!.InitData(Tables._PassConfig.GetInfo(PassInfo.Level, Top - place, curActivityId)!, this);

    private void RefreshShow()
    {
        var (pass, unitExp) = (Record, Tables.GetCommonParam().PassLvExp);
        lvText.Write(pass.lv);
        (lvFillImage.fill, lvExpFillText.text) = (pass.curExp / (float)unitExp, $"{pass.curExp}/{unitExp}");
        (gotoActivityGo.On, inActivityGo.On) = (!pass.isGoldPass, pass.isGoldPass);
        var isBought = buyPanelGo.On && pass.isGoldPass;
        buyPanelGo.On &= !isBought;
        boxImage.picture = pass.isGoldPass ? goldBox : freeBox;
        var boxes = pass.lv > Top ? pass.lv - pass.boxRewardIndex : 0;
        (boxRedPoint.On, boxNumText.text) = (boxes > 0, boxes > 0 ? $"x{boxes}" : $"{Top}");
        diamondLevelUpGo.On = pass.lv > 0 && pass.lv < Top;
        diamondLevelUpGo.Area!.Offset = new Vector2(MathF.Abs(diamondLevelUpGo.Area.Offset.X) * -MathF.Sign(UIPassLevelItem.SideOf(pass.lv)), diamondLevelUpGo.Area.Offset.Y);
        diamondText.text = Common.ConvertIntToString(diamondNum = Tables.GetCommonParam().PassLevelPrice(pass.curExp));
        foreach (var cell in list.groupTrans.Children)
            cell.Get<UIPassLevelItem>()!.Refresh();
        var level = Math.Clamp(pass.lv, 1, Top);
        if (isBought)
            LeadToGold(level);
        // Whoever buys levels with keys climbs along with the hero.
        else if (World.Current.Keys.Highlighted == diamondLevelUpGo)
            ScrollTo(level);
        cardPriceText.text = PriceOf(PassPayInfo.Plain);
        ShowPromise();
    }

    /// <summary>Whoever has bought it with keys goes on to its gifts, and not to the price of the next level.</summary>
    private void LeadToGold(int level)
    {
        if (World.Current.Keys.LeadTo(list.CellOf(Top - level).Get<UIPassLevelItem>()!.gold.claimGo))
            ScrollTo(level);
    }

    /// <summary>The last level brings a new look, or what that turns into for whoever wears it.</summary>
    private void ShowPromise()
    {
        var last = Tables._PassConfig.GetInfo(PassInfo.Level, Top, curActivityId)!.goldList[0];
        var real = PlayerDataMgr.Instance.Received(last);
        foreach (var text in promiseTextList)
            text.text = real == last ? LanguageMgr.GetMessageByTextId(NewLookText) : LanguageMgr.Format(KnownLookText, real.number);
    }

    private string PriceOf(int payDan) => ShopDataMgr.Instance.GetShopPopupPrice(Tables._PassPayConfig.GetInfo(curActivityId, payDan)!.payId);

    private void ShowOffers()
    {
        (priceText_1.text, priceText_2.text) = (PriceOf(PassPayInfo.Plain), PriceOf(PassPayInfo.WithLevels));
        levelsText.text = LanguageMgr.Format(WithLevelsText, Tables.GetCommonParam().SuperPassLvUp);
        showItemGo.Fill(showGroupTrans, Tables._PassConfig.Awards(curActivityId, 0, Top, isGold: true).ConvertAll(PlayerDataMgr.Instance.Received), ShowcaseSize);
    }

    /// <summary>What was taken jumps from the lowest level up, and then lies in the reward tip.</summary>
    private IEnumerator<Wait> Wave(bool isGold, int above, int upTo, List<PropItem> won)
    {
        var taken = list.groupTrans.Children.Where(cell => cell.On).Select(cell => cell.Get<UIPassLevelItem>()!).Where(cell => cell.Level > above && cell.Level <= upTo).OrderBy(cell => cell.Level).ToList();
        for (var i = 0; i < taken.Count; i++)
            taken[i].Jump(isGold, i * Beat);
        yield return Wait.Real(taken.Count * Beat + Beat);
        Claims.Celebrate(won);
    }
}
