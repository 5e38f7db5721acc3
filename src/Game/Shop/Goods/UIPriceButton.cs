namespace Tovik.Game;

/// <summary>A button that says what something costs, green for whatever costs nothing or a ticket, and that pays in that way.</summary>
public sealed class UIPriceButton : Component
{
    private const int FreeText = 3010031;
    private const int RestingText = 3010033;
    private const int NoGoldText = 9010028;

    private static readonly Color TooDear = new(1, 0.5f, 0.45f);

    public Image iconImage = null!;
    public Text priceText = null!;
    public Node redPointGo = null!;
    public Picture video = null!;
    public Face paid = new();
    public Face free = new();
    public Face resting = new();

    /// <summary>While it rests, the text is the time that is left.</summary>
    private UICountdown countdown = null!;

    private DateTime readyAt;

    public Price Price { get; private set; }

    private Button Button => Get<Button>()!;

    private bool IsResting => !readyAt.IsPast();

    /// <param name="readyAt">Until then it rests.</param>
    /// <param name="isOver">Nobody can have it any more.</param>
    /// <param name="usesKey">He pays with keys of a chest. Nothing else counts those, so it also says how many he has.</param>
    public void Show(Price price, DateTime readyAt = default, bool isOver = false, bool usesKey = false)
    {
        (Price, this.readyAt) = (price, readyAt);
        Button.costs = price.By is PayBy.Items or PayBy.Money ? price.Id : 0;
        var isFree = price.By is PayBy.Nothing or PayBy.Video;
        redPointGo.On = isFree && !isOver && !IsResting;
        Wear(isOver || IsResting ? resting : isFree || usesKey ? free : paid);
        iconImage.Node.On = price.By is PayBy.Video or PayBy.Items;
        if (iconImage.Node.On)
            iconImage.picture = price.By == PayBy.Video ? video : ItemFace.IconOf(price.Id);
        countdown.Stop();
        if (IsResting && !isOver)
            countdown.Until(readyAt, () => Show(price, readyAt, isOver, usesKey));
        else if (isFree)
            priceText.Show(FreeText);
        else if (usesKey)
            priceText.text = $"{Common.ConvertIntToString(ProbabilityDropMgr.Held(price.Id))}/{price.Number}";
        else
            priceText.text = price.By == PayBy.Money ? ShopDataMgr.Instance.GetShopPopupPrice(price.Id) : Price.Written(price.Number);
        Tint();
    }

    /// <summary>Asks for what it sells once it is paid for, or says why it can't be. Money has an entry of its own.</summary>
    public void Pay(Func<Request> ask)
    {
        if (IsResting)
            Toast.Refuse(RestingText);
        else if (!Price.IsMet)
            Refuse();
        else if (Price.By == PayBy.Video)
            WindowNodeControl.Instance!.AskAfterVideo((AdLocation)Price.Id, () => ask().Locking(Button));
        else
            ask();
    }

    protected override void OnWake() => countdown = priceText.Get<UICountdown>()!;

    protected override void OnEnable()
    {
        CurrencyMgr.Instance.OnRefreshCurrencyAction += Tint;
        Tint();
    }

    protected override void OnDisable() => CurrencyMgr.Instance.OnRefreshCurrencyAction -= Tint;

    private void Tint() => priceText.color = Price.IsMet ? Color.White : TooDear;

    private void Refuse()
    {
        priceText.Node.Shake();
        switch ((Enums.CurrencyType)Price.Id)
        {
            case Enums.CurrencyType.Diamond:
                Toast.Refuse(CurrencyMgr.NoDiamondsText);
                break;
            case Enums.CurrencyType.Gold:
                Toast.Refuse(NoGoldText);
                break;
            default:
                Toast.Refuse(UICurrencyPayShow.Missing(Price.Id, Price.Number));
                break;
        }
    }

    private void Wear(Face face) => (Get<Image>()!.picture, Button.pressed) = (face.up, face.down);

    /// <summary>A button's picture, and the one while it is held.</summary>
    public sealed class Face
    {
        public Picture up = null!;
        public Picture down = null!;
    }
}
