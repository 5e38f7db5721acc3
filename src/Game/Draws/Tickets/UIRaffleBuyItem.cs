/*
 * Gives a limited pack the figures of the ticket raffle: the times bought from RaffleDataMgr, the
 * limit from the common parameters, and a text for its worth that is written again at each
 * Refresh.
 */
namespace Tovik.Game;

/// <summary>A pack of the ticket raffle.</summary>
public sealed class UIRaffleBuyItem : LimitedPack
{
    private const int WorthText = 7040019;

    public Text worthText = null!;

    protected override int Times => RaffleDataMgr.Instance.GetBuyGiftTimes(m_PayId);

    protected override int Limit => ConfigAssetsMgr.Instance.GetCommonParam().NewRaffleGiftNum;

    protected override string Tag => "NewRaffleGift";

    public void InitData(int payId) => Fill(payId);

    public override void Refresh()
    {
        base.Refresh();
        worthText.text = LanguageMgr.Format(WorthText, Worth.Times(ConfigAssetsMgr.Instance, Product, Product.awardList));
    }
}
