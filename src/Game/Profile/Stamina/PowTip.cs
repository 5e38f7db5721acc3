/*
 * Offers stamina in exchange for a watched video or for diamonds, each with its own card and its
 * own count of exchanges left. Both buttons check that count first and end in Buy, which sends the
 * request and closes the tip on success. The cards are redrawn from PowMgr whenever its
 * refreshEvent fires while the tip is enabled.
 */
namespace Tovik.Game;

/// <summary>Sells stamina, for a video or for diamonds. Nothing is paid or given before the server has accepted it.</summary>
public sealed class PowTip : Component
{
    internal const int StaminaItem = 6;
    private const int NoneLeftText = 9520002;
    private const int FreeText = 9504003;
    private const int ClaimText = 9504006;

    public PowCard adCard = null!;
    public PowCard diamondCard = null!;

    private static PowMgr Stamina => PowMgr.Instance;

    public void Btn_OnCloseClick() => UIMgr.Instance.HideTip(UITipId.Pow);

    public void Btn_OnFreeVedioClick()
    {
        if (Stamina.m_SurplusExchangeNum_Ad <= 0)
            Toast.Refuse(NoneLeftText);
        else
            WindowNodeControl.Instance!.AskAfterVideo(AdLocation.FreePow, Watched);
    }

    public void Btn_OnDiamondBuyClick()
    {
        // The count is tested before the balance, so a player with neither is told that none are
        // left. A balance equal to the price passes.
        if (Stamina.m_SurplusExchangeNum_Diamond <= 0)
            Toast.Refuse(NoneLeftText);
        else if (CurrencyMgr.Instance.GetCurrencyByType(Enums.CurrencyType.Diamond) < PowMgr.Offer(StaminaOffer.ForDiamonds).Diamonds)
            Toast.Refuse(CurrencyMgr.NoDiamondsText);
        else
            Buy(StaminaOffer.ForDiamonds, diamondCard);
    }

    public void Refresh()
    {
        var forDiamonds = PowMgr.Offer(StaminaOffer.ForDiamonds);
        // A video still owed changes the label to ClaimText; without a WindowNodeControl the label
        // is FreeText.
        var isOwed = WindowNodeControl.Instance?.IsVideoOwed(AdLocation.FreePow) == true;
        adCard.Show(PowMgr.Offer(StaminaOffer.Video), Stamina.m_SurplusExchangeNum_Ad, LanguageMgr.GetMessageByTextId(isOwed ? ClaimText : FreeText));
        diamondCard.Show(forDiamonds, Stamina.m_SurplusExchangeNum_Diamond, Common.ConvertIntToString(forDiamonds.Diamonds));
    }

    protected override void OnEnable()
    {
        Refresh();
        Stamina.refreshEvent += Refresh;
        if (Stamina.m_SurplusExchangeNum_Ad > 0)
            TAStatisticsControl.Instance.DoStatistics_ADShow(AdLocation.FreePow);
    }

    protected override void OnDisable() => Stamina.refreshEvent -= Refresh;

    private Request Watched()
    {
        Refresh();
        return Buy(StaminaOffer.Video, adCard);
    }

    /// <summary>
    /// The count left comes from the answer and goes to Purchased together with the type. After a
    /// failure the cards are only redrawn and the tip stays open.
    /// </summary>
    private Request Buy(int type, PowCard card) => WindowNodeControl.Instance!.PowExChange(type, left => Stamina.Purchased(type, left))
        .Locking(card.button)
        .Then(this, () =>
        {
            Refresh();
            UIDynamicEffectMgr.Instance.CreateCurrencyEffect(StaminaItem, card.Node);
            Btn_OnCloseClick();
        })
        .Else(this, Refresh);
}
