/*
 * Shows how full the piggy bank is and sells it once full. SetParams reads the state from
 * ShopDataMgr, shows the banked share and blocks clicks; the Fill routine then runs the bar on by
 * what is still pending and allows clicks again. A full, unbought pig hops and waits for the
 * player; otherwise a dialog opened by the popup queue leaves by itself. Pending diamonds are only
 * shown here, not banked.
 */
namespace Tovik.Game;

/// <summary>The pig on his coins. He is sold when he is full. Its argument says whether the player has opened it himself.</summary>
public sealed class PiggBankDlg : UIScreen<bool>
{
    private const float Hop = 60;

    public Text intivalText = null!;
    public Text targetText = null!;
    public Text curValueText = null!;
    public Text payText = null!;
    public Image m_Slider = null!;
    public Node buyGo = null!;
    public Image buyImage = null!;
    public Node usedGo = null!;

    /// <summary>What is only there when he is full.</summary>
    public Node fullGo = null!;
    public Node readyGo = null!;
    public Node pigTrans = null!;
    public Clip? fillClip;
    public Clip? fullClip;

    private int payId;
    /// <summary>
    /// True when the player opened the dialog, despite its name: SetNoParams passes true, and Leave
    /// resumes the popup queue only when it is false.
    /// </summary>
    private bool isAuto;
    private bool isCanClick;

    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    public void Btn_OnBuyClick()
    {
        if (!isCanClick)
            return;
        if (!Shop.IsPiggyBankFull)
        {
            pigTrans.Shake();
            return;
        }
        WindowNodeControl.Instance!.Buy(payId, "PiggBank", won =>
        {
            // The purchase can be answered after the dialog has gone; the win is then celebrated
            // without the effect that starts at the pig.
            if (!Running)
            {
                Claims.Celebrate(won);
                return;
            }
            UIDynamicEffectMgr.Instance.CreateCurrencyEffect((int)Enums.CurrencyType.Diamond, pigTrans);
            Leave();
        });
    }

    public void Btn_OnCloseClick()
    {
        if (isCanClick)
            Leave();
    }

    protected override void SetNoParams() => SetParams(true);

    protected override void SetParams(bool isAuto)
    {
        // A bar still running from an earlier show would keep writing to the slider and could
        // allow clicks too early.
        StopRoutines();
        (this.isAuto, isCanClick) = (isAuto, false);
        Shop.GetPiggBankInfo(out var isBuy, out var banked, out var added, out payId);
        var bank = ConfigAssetsMgr.Instance._piggyBankConfig[payId];
        var fill = new PiggyFill(bank, m_Slider, curValueText);
        (intivalText.text, targetText.text) = (Common.ConvertIntToString(bank.initialValue), Common.ConvertIntToString(bank.targetValue));
        payText.text = Shop.GetShopPopupPrice(payId);
        fill.Show(fill.ShareOf(banked));
        (buyGo.On, usedGo.On, fullGo.On) = (!isBuy, isBuy, false);
        (buyImage.grey, readyGo.On) = (!Shop.IsPiggyBankFull, Shop.IsPiggyBankFull);
        // With a start of 100 and a target of 300, 150 banked and 50 pending run the bar from 0.25
        // to 0.5.
        Run(Fill(fill, fill.ShareOf(banked + added), added > 0));
    }

    private IEnumerator<Wait> Fill(PiggyFill fill, float to, bool isMore)
    {
        if (isMore)
        {
            SoundSys.Instance?.PlayerSoundEffect(fillClip);
            var steps = fill.Run(to);
            while (steps.MoveNext())
                yield return steps.Current;
        }
        (isCanClick, fullGo.On) = (true, to >= 1 && buyGo.On);
        if (fullGo.On)
            Rejoice();
        else if (!isAuto)
            Leave();
    }

    private void Rejoice()
    {
        SoundSys.Instance?.PlayerSoundEffect(fullClip);
        // The offsets are absolute, so the resting height is read before the first hop: up 60,
        // down, up 30, down.
        var ground = pigTrans.Area!.Offset.Y;
        pigTrans.Motion().Real().OffsetTo(new(0, ground + Hop), 0.16f).OffsetTo(new(0, ground), 0.14f).OffsetTo(new(0, ground + Hop / 2), 0.12f).OffsetTo(new(0, ground), 0.1f);
    }

    /// <summary>The popup queue goes on only if it has opened this.</summary>
    private void Leave()
    {
        Hide();
        if (!isAuto)
            WindowNodeControl.Instance?.OnDequeueActionInvoke();
    }
}
