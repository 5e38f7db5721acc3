namespace Tovik.Game;

/// <summary>The top bar. Its first counter is the one that matters on the page below.</summary>
public sealed class UITopGroup : Component
{
    public Node powerGo = null!;
    public Node petPieceGo = null!;
    public Node talentGo = null!;

    /// <summary>The signs on diamonds and gold that lead to the shop.</summary>
    public List<Node> shopSigns = [];

    public void SetTopActive(Enums.TopResourcesType type)
    {
        powerGo.On = type == Enums.TopResourcesType.Power;
        petPieceGo.On = type == Enums.TopResourcesType.PetPiece;
        talentGo.On = type == Enums.TopResourcesType.HighTalent;
    }

    /// <summary>It listens during a run as well: the page that comes back asks for its counter before the bar is shown.</summary>
    protected override void OnWake()
    {
        SetTopActive(MenuTab.Of(Node.Up<UIMenuBar>()!.curMenuType).Counter);
        EventManager.Instance.OnTopShowRefreshEvent += SetTopActive;
    }

    protected override void OnDestroy() => EventManager.Instance.OnTopShowRefreshEvent -= SetTopActive;

    protected override void OnEnable()
    {
        Markers.Instance.Refreshed += RefreshShopSigns;
        RefreshShopSigns();
    }

    protected override void OnDisable() => Markers.Instance.Refreshed -= RefreshShopSigns;

    private void RefreshShopSigns()
    {
        foreach (var sign in shopSigns)
            sign.On = sign.Up<Button>()!.usable = UIMenuBar.Has(UIMenuBar.MenuType.Shop) && MenuTab.Of(UIMenuBar.MenuType.Shop).Opens();
    }
}
