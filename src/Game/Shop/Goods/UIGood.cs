using System.Numerics;

namespace Tovik.Game;

/// <summary>A good on its shelf: what it is, what it costs, and a stamp once it is sold. Whoever shows it says what a press asks for.</summary>
public sealed class UIGood : Component
{
    private const float Raised = 2.2f;
    private const float Fall = 0.16f;

    public UIPriceButton price = null!;

    /// <summary>The item with its ground, for goods that have a cell.</summary>
    public UIAwardItem? cell;
    public Image? groundImage;
    public List<Picture> groundList = [];
    public Text? amountText;
    public Node? discountGo;
    public Text? discountText;
    public Node? bonusGo;
    public Text? bonusText;
    public Node? soldGo;
    public Node? stampGo;
    public Clip? stampClip;
    public Clip? soldClip;

    private bool isShown;

    public Good Good { get; private set; } = new(Price.Free);

    public void Show(Good good)
    {
        // A stamp that was there before makes no noise.
        var isStamped = isShown && good.IsSold && !Good.IsSold;
        (Good, isShown) = (good, true);
        price.Show(good.Price, good.ReadyAt, good.IsSold);
        if (good.Item is { } item)
        {
            cell?.InitData(item);
            if (item.number == 1)
                cell?.numberText?.text = "";
            cell?.EquipmentBodyInit();
            amountText?.text = Price.Written(item.number);
            groundImage?.picture = groundList[Math.Clamp((int)ConfigAssetsMgr.Instance._itemConfig[item.itemId].quality, 1, groundList.Count) - 1];
        }
        discountGo?.On = good.Discount < 10 && !good.IsSold;
        discountText?.text = $"-{10 - good.Discount}0%";
        bonusGo?.On = good.Bonus > 0;
        bonusText?.text = "+" + Price.Written(good.Bonus);
        soldGo?.On = good.IsSold;
        if (isStamped && stampGo != null)
            Run(Stamp(stampGo));
    }

    /// <summary>Pays, or says why he can't.</summary>
    /// <param name="ask">What is asked for in return for anything but money.</param>
    /// <param name="won">Celebrates what money has bought in its own way.</param>
    public void Buy(Func<Request>? ask = null, Action<List<PropItem>>? won = null)
    {
        if (Good.IsSold)
            return;
        if (Good.Price.By == PayBy.Money)
            WindowNodeControl.Instance!.Buy(Good.Price.Id, Good.Tag, won);
        else if (Good.DiamondOffer != "" && !Good.Price.IsMet)
            UIMgr.Instance.ShowTip(UITipId.DiamondBuy, Good.DiamondOffer);
        else if (ask != null)
            price.Pay(ask);
    }

    /// <summary>What was bought flies from here to its counter.</summary>
    public void Fly(int itemId)
    {
        SoundSys.Instance?.PlayerSoundEffect(soldClip);
        UIDynamicEffectMgr.Instance.CreateCurrencyEffect(itemId, Node);
    }

    protected override void OnDisable()
    {
        isShown = false;
        stampGo?.Scale = Vector3.One;
    }

    /// <summary>It falls when the player has seen what he got, and looks at the shelf again.</summary>
    private IEnumerator<Wait> Stamp(Node stamp)
    {
        stamp.Scale = default;
        do
            yield return Wait.Frame;
        while (UIMgr.Instance.IsShowByTip(UITipId.Award));
        stamp.Scale = new(Raised);
        stamp.Motion().Real().ScaleTo(1, Fall).Ease(Ease.InQuad).Then(() => SoundSys.Instance?.PlayerSoundEffect(stampClip));
    }
}
