/*
 * Sells and plays the spins of the lucky wheel. A press takes a waiting spin or buys one first;
 * Spin then asks the server, whose answer fixes the multiplier before anything turns. StartRotate
 * works out the angle that brings a matching slot under the pointer, Turn applies each step of the
 * motion, and Reward shows the prize. Throughout, turntableIng blocks further presses, closing by
 * the button and Init, so the new state does not show before the wheel stops.
 */
namespace Tovik.Game;

/// <summary>The lucky wheel. A spin is bought first and then taken, so one that was paid is never lost.</summary>
public sealed class LuckyTurntableDlg : Component
{
    private const int MoreText = 9010029;
    /// <summary>
    /// Stands under the pointer when the angle is a multiple of 360; the other slots are reckoned
    /// from it.
    /// </summary>
    private const int SlotOfHighest = 6;
    private const int Highest = 15;
    private const int SlotCount = 12;
    private const float SlotAngle = 360f / SlotCount;
    private const float PointerBend = 16;

    /// <summary>The part that turns, with all slots on it.</summary>
    public Node rotateObj = null!;
    public Node pointerGo = null!;
    public List<TurntableItem> turntableItemList = [];

    /// <summary>What can be won, while it turns.</summary>
    public Emitter rain = null!;
    public Clip tickClip = null!;
    public Clip stopClip = null!;

    public UICountdown timeText = null!;
    public Image baseImage = null!;
    public Text JCNum = null!;
    public Image topImage = null!;
    public Text ZGNum = null!;

    public Button btn3 = null!;
    public Node soldGo = null!;
    public Text priceText = null!;

    public Node turntableTip = null!;
    public Node turntableTipItemList = null!;
    public Template turntableTipItem = null!;

    public Node tabAwardTip = null!;
    public Image awardImage = null!;
    public UICountingText awardText = null!;
    public Text textX = null!;

    private bool turntableIng;
    private float angle;

    private static LuckyTurntableDataMgr Data => LuckyTurntableDataMgr.Instance;
    private static List<TurntableInfo> Multipliers => ConfigAssetsMgr.Instance._turntableConfig.GetInfoList();

    private TurntableData turntableData => Data.turntableData;

    private bool IsSpinLeft => turntableData.currentPickedTimes < turntableData.configPickedTimes;

    public void Btn_OnSpinClick()
    {
        if (turntableIng)
            return;
        if (turntableData.paidTimes > 0)
            Spin();
        else if (IsSpinLeft || Data.IsMoreLeft)
            WindowNodeControl.Instance!.Buy(LuckyTurntableDataMgr.Product, "LuckyTurntable", _ =>
            {
                // If the window has closed during the purchase, no spin starts here; a later press
                // takes a waiting one through paidTimes without buying again.
                if (Running)
                    Spin();
            });
    }

    public void Btn_OnTipClick() => turntableTip.On = true;

    public void Btn_OnTipCloseClick() => turntableTip.On = false;

    public void Btn_OnAwardCloseClick() => tabAwardTip.On = false;

    public void Btn_OnCloseClick()
    {
        if (turntableIng)
            Debugger.Log("正在旋转....");
        else
            Get<NewUIDlg>()!.Hide();
    }

    protected override void OnWake()
    {
        foreach (var row in Multipliers)
            turntableTipItem.Make(turntableTipItemList).Get<TurntableTipItem>()!.Init($"x{row.f_multiple}", $"{row.f_probability}%");
    }

    protected override void OnEnable()
    {
        // A turn cut off by closing could leave turntableIng set, and Init would then return at
        // once.
        turntableIng = turntableTip.On = tabAwardTip.On = rain.Node.On = false;
        Data.OnWheelChange += Init;
        LanguageMgr.Instance.RefreshTextEvent += Init;
        Init();
    }

    protected override void OnDisable()
    {
        Data.OnWheelChange -= Init;
        LanguageMgr.Instance.RefreshTextEvent -= Init;
        rotateObj.Stop();
    }

    private void Init()
    {
        if (turntableIng)
            return;
        var icon = ItemFace.IconOf(turntableData.itemId);
        foreach (var slot in turntableItemList)
            slot.Init(icon);
        (baseImage.picture, topImage.picture) = (icon, icon);
        JCNum.text = Common.ConvertIntToString(turntableData.baseNum);
        // The most that can be won: a base of 200 and a highest multiplier of 15 give 3000. The
        // table must have rows, as Max throws on an empty list.
        ZGNum.text = Common.ConvertIntToString(turntableData.baseNum * Multipliers.Max(row => row.f_multiple));
        // The end is kept by the server's clock, so it is converted to the device's for the
        // countdown.
        timeText.Until(GeneralActivityControl.Instance.OnDevice(turntableData.activityEnd));
        var isPaid = turntableData.paidTimes > 0;
        priceText.Node.On = !isPaid;
        // The button stays while a paid spin waits, even if no more can be bought; soldGo is its
        // exact opposite.
        btn3.Node.On = isPaid || IsSpinLeft || Data.IsMoreLeft;
        soldGo.On = !btn3.Node.On;
        priceText.text = IsSpinLeft ? ShopDataMgr.Instance.GetShopPopupPrice(LuckyTurntableDataMgr.Product) : $"VIP {LuckyTurntableDataMgr.MoreFromVip} {LanguageMgr.GetMessageByTextId(MoreText)}";
    }

    private void Spin()
    {
        turntableIng = true;
        // Taken before the request, as the reply may change the counts. With 3 spins open to
        // anybody, the third bought gives "1" and the fourth "2".
        var type = turntableData.currentPickedTimes > turntableData.configPickedTimes ? "2" : "1";
        ServerSystem.BuyLuckyTurntable().Tagged("LuckyTurntable").Ask(reply =>
        {
            Data.BuyLuckyTurntableBack(reply);
            TAStatisticsControl.Instance.DoStatistics_GetActivityBoxReward(type, $"{reply.multiple}");
        }).Then(this, StartRotate).Else(_ =>
        {
            // After a failure the wheel is free again, and Init shows the state that it held back
            // during the request.
            turntableIng = false;
            if (Running)
                Init();
        });
    }

    /// <summary>Turns until a slot with the multiplier stands under the pointer, on and on the same way.</summary>
    private void StartRotate()
    {
        foreach (var slot in turntableItemList)
            slot.FlickerAnim(false);
        var target = SlotOf(turntableData.multiple);
        var (laps, seconds) = (Rand.Int(10, 20), Rand.Float(6, 10));
        (rain.pictures, rain.time) = ([ItemFace.IconOf(turntableData.itemId)!], seconds);
        rain.Node.On = true;
        // Rounds down to a full lap, goes back laps + 1 more and adds the slot's offset. From 0
        // with 10 laps, slot 8 gives -3960 + 2 * 30 = -3900, which leaves it 60 degrees from slot
        // 6. The extra lap outweighs the offset, so the angle falls by at least the chosen laps.
        var end = MathF.Floor(angle / 360) * 360 - 360 * (laps + 1) + (target.slot - SlotOfHighest) * SlotAngle;
        rotateObj.Motion().Real().To(() => angle, Turn, end, seconds).Ease(Ease.InOutCircular).Then(() => Run(Reward(target)));
    }

    /// <summary>
    /// The highest multiplier has its fixed slot; for others the first or last match is taken at
    /// random. At least one slot must carry the multiplier, or the index throws.
    /// </summary>
    private TurntableItem SlotOf(int multiple)
    {
        var slots = turntableItemList.FindAll(slot => slot.multiple == multiple);
        return multiple == Highest ? turntableItemList.Find(slot => slot.slot == SlotOfHighest)! : Rand.Int(0, 2) == 0 ? slots[0] : slots[^1];
    }

    /// <summary>The pointer ticks over each pin between two slots.</summary>
    private void Turn(float to)
    {
        // Pins lie half a slot off the centres, at 15, 45, 75 degrees and so on. From -10 to -20
        // the floor goes from -1 to -2, so it ticks; several pins passed in one step give one
        // tick.
        var isPin = MathF.Floor(angle / SlotAngle - 0.5f) != MathF.Floor(to / SlotAngle - 0.5f);
        angle = to;
        rotateObj.LocalRotation = Runtime.Motion.Turn.Roll(to);
        if (!isPin)
            return;
        SoundSys.Instance?.PlayerSoundEffect(tickClip);
        // Ends a bend still under way, so that quick ticks start afresh.
        pointerGo.Stop();
        pointerGo.Motion().Real().TurnTo(PointerBend, 0.03f).TurnTo(0, 0.14f);
    }

    private IEnumerator<Wait> Reward(TurntableItem slot)
    {
        slot.FlickerAnim(true);
        SoundSys.Instance?.PlayerSoundEffect(stopClip);
        yield return Wait.Real(1.2f);
        // Must come before Init below, which returns while the wheel counts as turning.
        turntableIng = rain.Node.On = false;
        var won = turntableData.rewardItemList[0];
        awardImage.picture = ItemFace.IconOf(won.id);
        textX.text = $"x{turntableData.multiple}";
        awardText.Set(won.num);
        tabAwardTip.On = true;
        Init();
        yield return Wait.Real(0.5f);
        // Shows the base amount first and the product half a second later: 200 with x3 goes on to
        // 600.
        awardText.Show(won.num * turntableData.multiple);
    }
}
