namespace Tovik.Game;

/// <summary>A pack of the ticket raffle.</summary>
public sealed class UIRaffleBuyItem : LimitedPack
{
    protected override int Times => RaffleDataMgr.Instance.GetBuyGiftTimes(m_PayId);

    protected override int Limit => ConfigAssetsMgr.Instance.GetCommonParam().NewRaffleGiftNum;

    protected override string Tag => "NewRaffleGift";

    public void InitData(int payId) => Fill(payId);
}
