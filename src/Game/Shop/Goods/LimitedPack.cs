namespace Tovik.Game;

/// <summary>A pack for money, which can be had a few times while its event lasts.</summary>
public abstract class LimitedPack : Component
{
    private const int BoughtText = 9010052;
    private const float CellSize = 112;

    public Text nameText = null!;
    public Text buyTimesText = null!;
    public Node awardGroup = null!;
    public Template awardItem = null!;

    protected int m_PayId { get; private set; }

    /// <summary>How often it was bought.</summary>
    protected abstract int Times { get; }
    protected abstract int Limit { get; }

    /// <summary>Tells the analytics where it was bought.</summary>
    protected abstract string Tag { get; }

    private UIGood Card => Get<UIGood>()!;

    protected PayInfo Product => ConfigAssetsMgr.Instance._payConfig[m_PayId];

    public virtual void Refresh()
    {
        nameText.Show(Product.desLanguageId);
        buyTimesText.text = $"{LanguageMgr.GetMessageByTextId(BoughtText)} {Times}/{Limit}";
        Card.Show(new(Price.Money(m_PayId)) { IsSold = Times >= Limit, Tag = Tag });
    }

    public void Btn_OnBuyClick() => Card.Buy();

    protected void Fill(int payId)
    {
        m_PayId = payId;
        awardItem.Fill(awardGroup, Product.awardList, CellSize);
        Refresh();
    }
}
