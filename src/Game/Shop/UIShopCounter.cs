namespace Tovik.Game;

/// <summary>
/// The counter behind which the keeper stands. What a feature offers there is a template of that name: it is laid on the counter
/// as soon as it exists, and hides itself when it has nothing to sell. Meanwhile the keeper talks.
/// </summary>
public sealed class UIShopCounter : Component
{
    private const int ChestText = 9610102;
    private const int DealsText = 9610103;

    public List<Node> places = [];
    public List<string> offers = [];
    public Node speechGo = null!;
    public Text speechText = null!;

    private readonly List<Node> laid = [];

    protected override void OnWake()
    {
        foreach (var (place, name) in places.Zip(offers))
            if (Library.Find(name) is { } offer)
                laid.Add(offer.Make(place));
    }

    protected override void OnEnable()
    {
        ShopDataMgr.Instance.OnShopChange += Refresh;
        EventManager.Instance.OnMainRedPointRefreshEvent += Refresh;
        Refresh();
    }

    protected override void OnDisable()
    {
        ShopDataMgr.Instance.OnShopChange -= Refresh;
        EventManager.Instance.OnMainRedPointRefreshEvent -= Refresh;
    }

    /// <summary>An offer goes by itself, and some only when what it has brought has flown.</summary>
    protected override void OnLateFrame() => speechGo.On = !laid.Exists(static offer => offer.On);

    private void Refresh() =>
        speechText.Show(ShopDataMgr.Instance.GetChestInfo(BoxInfo.Silver) is { IsReady: true } or { isFirstFree: true } ? ChestText : DealsText);
}
