/*
 * Plays the pending diamonds into the pig and then hands control back through a callback.
 * StartMove shows the banked share and starts Fill: coins drop, the pig shakes while the bar runs,
 * AddPiggBank banks the sum, and the node goes off before the callback. With nothing pending, Fill
 * goes straight to that end.
 */
namespace Tovik.Game;

/// <summary>The pig in the result of a run: its coins drop into him, he shakes, and then the way home is free.</summary>
public sealed class PiggBankSlider : Component
{
    private const int Coins = 6;
    private const float Beat = 0.07f;
    private const float Height = 260;
    private const float Drop = 0.3f;
    private const float Rest = 0.35f;

    public Text intivalText = null!;
    public Text targetText = null!;
    public Text curValueText = null!;
    public Image m_Slider = null!;
    public Node goldBatTrans = null!;

    /// <summary>Copied for each coin that drops.</summary>
    public Node coinGo = null!;
    public Clip? coinClip;
    public Clip? fullClip;

    private static ShopDataMgr Shop => ShopDataMgr.Instance;

    /// <param name="cb">Called once at the end, also when there was nothing to add.</param>
    public void StartMove(Action cb)
    {
        Node.On = true;
        Shop.GetPiggBankInfo(out _, out var banked, out var added, out var payId);
        var bank = ConfigAssetsMgr.Instance._piggyBankConfig[payId];
        var fill = new PiggyFill(bank, m_Slider, curValueText);
        (intivalText.text, targetText.text) = (Common.ConvertIntToString(bank.initialValue), Common.ConvertIntToString(bank.targetValue));
        goldBatTrans.Scale = new(1);
        coinGo.On = false;
        fill.Show(fill.ShareOf(banked));
        Run(Fill(fill, fill.ShareOf(banked + added), added, cb));
    }

    private IEnumerator<Wait> Fill(PiggyFill fill, float to, int added, Action cb)
    {
        if (added > 0)
        {
            for (var i = 0; i < Coins; i++)
            {
                DropCoin(i);
                // The coins overlap: one starts about every 0.07 s and falls for 0.3 s, so the bar
                // begins to run while the last are still in the air.
                yield return Wait.Real(Beat);
            }
            goldBatTrans.Motion().Real().ScaleTo(1.1f, 0.025f).ScaleTo(0.9f, 0.05f).ScaleTo(1, 0.025f).Loop();
            var steps = fill.Run(to);
            while (steps.MoveNext())
                yield return steps.Current;
            // The shake loops without end and can be caught at any size between 0.9 and 1.1, so
            // the scale is set back after it.
            goldBatTrans.Stop();
            goldBatTrans.Scale = new(1);
            if (to >= 1)
                SoundSys.Instance?.PlayerSoundEffect(fullClip);
            // Until this call the sum is still pending in the save; here it is added, capped at
            // the target, and the pending part becomes 0.
            Shop.AddPiggBank();
            yield return Wait.Real(Rest);
        }
        Node.On = false;
        cb();
    }

    private void DropCoin(int number)
    {
        var coin = coinGo.Copy(coinGo.Parent!, false);
        var to = coin.Area!.Offset;
        // Coins 0, 1 and 2 start at -40, 0 and +40 beside the template's place and 260 above it;
        // then the columns repeat.
        coin.Area.Offset = to with { X = to.X + (number % 3 - 1) * 40, Y = to.Y + Height };
        coin.On = true;
        coin.Motion().Real().OffsetTo(to, Drop).Ease(Ease.InQuad).Then(() =>
        {
            coin.Destroy();
            SoundSys.Instance?.PlayerSoundEffect(coinClip);
        });
    }
}
