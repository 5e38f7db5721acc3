/*
 * Shows one plan of a page as bought, for sale or closed, and starts its purchase. InitData takes
 * the price and payment type from the plan's row for day 1, and the state from InvestDataMgr. A
 * press starts a payment for money, or a request that spends diamonds and then marks the plan as
 * bought.
 */
namespace Tovik.Game;

/// <summary>A safe with its price.</summary>
public sealed class UIInvestBuyItem : Component
{
    // Those of the first plan; the others follow.
    [Series(3)] private const int TotalText = 7210006;
    [Series(3)] private const int AtOnceText = 7210013;

    public Node purchaseGo = null!;
    public Node closedGo = null!;
    public UIPriceButton price = null!;

    /// <summary>What it brings, on a badge.</summary>
    public Node probalityGo = null!;
    public Text probalityText = null!;

    /// <summary>What he gets in all, or, on a later day, at once for the days that have passed.</summary>
    public Text btnMesText = null!;

    private InvestInfo m_Info = null!;

    private static InvestDataMgr Data => InvestDataMgr.Instance;

    private bool IsBuy => Data.GetInvestItemData(m_Info.pageId, m_Info.blockId) is { isBuy: true };

    public void InitData(int pageId, int blockId)
    {
        m_Info = ConfigAssetsMgr.Instance._InvestConfig.GetInfo(pageId, blockId, 1)!;
        price.Show(m_Info.payType == InvestInfo.ForMoney ? Price.Money(m_Info.price) : Price.Of((int)Enums.CurrencyType.Diamond, m_Info.price));
        purchaseGo.On = IsBuy;
        // The -1 before the page's first plan counts as open; only 0 closes the sale.
        price.Node.On = !IsBuy && Data.GetInvestBlockCDTime(pageId) != 0;
        closedGo.On = !IsBuy && !price.Node.On;
        probalityGo.On = btnMesText.Node.On = price.Node.On;
        probalityText.Show(m_Info.languageId);
        var (plans, passed) = (ConfigAssetsMgr.Instance._InvestConfig, Data.GetDueDay(pageId));
        // The plans' texts are numbered in a row: for plan 2 AtOnceText gives 7210013 + 2 - 1 =
        // 7210014.
        btnMesText.text = LanguageMgr.Format((passed == 0 ? TotalText : AtOnceText) + blockId - 1, plans.Payout(pageId, blockId, 0, passed == 0 ? plans.GetMaxDay(pageId) : passed));
    }

    public void Btn_OnBuyClick()
    {
        // Held here because InitData may put another page's plan into m_Info before the reply
        // comes.
        var plan = m_Info;
        if (IsBuy)
            return;
        if (plan.payType == InvestInfo.ForMoney)
            WindowNodeControl.Instance!.Buy(plan.price, "InvestBuy");
        else if (!price.Price.IsMet)
            UIMgr.Instance.ShowTip(UITipId.DiamondBuy, "InvestBuy");
        else
            Claims.Take(this, ServerSystem.BuyInvestBank_Diamond(plan.pageId, plan.blockId), $"BuyInvestBank_{plan.pageId}_{plan.blockId}", _ => Data.BuyInvestItem(plan.pageId, plan.blockId));
    }
}
