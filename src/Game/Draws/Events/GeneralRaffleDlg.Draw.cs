/*
 * Plays a draw from the press to the celebration. GoTicket checks the tickets, raises the mask and
 * sends the claim; the data manager books the draws, ShowDraw lights the stage, drops the stars
 * and flashes the best prize, and EndDraw clears up. While the mask is on no other draw can start.
 */
namespace Tovik.Game;

// The draw: one star falls, or ten.
public sealed partial class GeneralRaffleDlg
{
    private const int NoTicketsText = 9631025;
    private const float LightSeconds = 0.35f;
    private const float FallSeconds = 0.55f;
    private const float Between = 0.07f;

    /// <summary>Light in the colour of the best prize, before anything falls.</summary>
    public Image lightImage = null!;

    /// <summary>What falls, as many as can at once, and where it lands.</summary>
    public List<Node> starList = [];
    public Node targetGo = null!;
    public Node maskGo = null!;
    public PrizeFlash flash = null!;
    public Clip fallClip = null!;

    /// <summary>From the press until the prizes are shown.</summary>
    private bool IsDrawing => maskGo.On;

    public void Btn_OnTicketOneClick() => GoTicket(1);

    public void Btn_OnTicketTenClick() => GoTicket(10);

    private void GoTicket(int number)
    {
        if (IsDrawing)
            return;
        if (CurrencyMgr.Instance.GetTokensById(gRaffleInfo.keyId) < number)
        {
            Toast.Refuse(NoTicketsText);
            Btn_OnOpenShopClick();
            return;
        }
        maskGo.On = true;
        // Taken before the claim, because OnRaffleClick raises totalNum. With 45 draws before and
        // 10 now, the sure prizes are sought between 45 and 55.
        var (raffle, before) = (m_RaffleId, m_Record.totalNum);
        Claims.Take(this, ServerSystem.GeneralRaffleTicket(m_Record.index, number), "GeneralRaffleTicket", _ => Data.OnRaffleClick(raffle, number),
            celebrate: won => Claims.Present(this, won, ShowDraw(number, won, gRaffleInfo.SureBetween(before, before + number).LastOrDefault()))).Else(this, EndDraw);
    }

    private void EndShow()
    {
        maskGo.On = lightImage.Node.On = flash.Node.On = false;
        foreach (var star in starList)
            star.On = false;
    }

    /// <param name="sure">The best of the sure prizes that it has reached.</param>
    private IEnumerator<Wait> ShowDraw(int number, List<PropItem> won, RegularAward? sure)
    {
        // A sure prize goes before the best of what was won, and it sets both the light's colour
        // and the flash.
        var best = sure?.awardId ?? PrizeFlash.BestOf(won).itemId;
        lightImage.color = SpriteResoursControl.Instance.GetEquipmentColor((Enums.EquipmentQuality)Reveal.LightOf(best)) with { A = 0 };
        lightImage.Node.On = true;
        lightImage.Node.Motion().Real().FadeTo(1, LightSeconds);
        yield return Wait.Real(LightSeconds);
        for (var i = 0; i < number; i++)
        {
            // starList needs at least as many nodes as are drawn, ten for the larger button.
            Fall(starList[i]);
            yield return Wait.Real(Between);
        }
        // The last star has already fallen for 0.07 s, so 0.48 s remain until it lands.
        yield return Wait.Real(FallSeconds - Between);
        lightImage.Node.Motion().Real().FadeTo(0, LightSeconds);
        yield return Wait.Until(Run(flash.Show(targetGo, best, sure != null))!);
        Claims.Celebrate(won);
        EndDraw();
    }

    /// <summary>The event may have ended meanwhile.</summary>
    private void EndDraw()
    {
        // Clears the mask first, so the draw no longer counts as running when the window refreshes
        // or closes.
        EndShow();
        if (m_Record.IsRunning)
            Refresh();
        else
            Over();
    }

    private void Fall(Node star)
    {
        // Ends a motion left from an earlier draw before the star is put back above the stage.
        star.Stop();
        (star.On, star.Area!.Offset, star.Scale) = (true, new(Rand.Float(-500, 500), 1100), new(1));
        star.Motion().Real().To(() => star.Area.Place, place => star.Area.Place = place, targetGo.Area!.Middle, FallSeconds).Ease(Ease.InQuad).Then(() =>
        {
            star.On = false;
            SoundSys.Instance?.PlayerSoundEffect(fallClip);
            // Stars land 0.07 s apart but a bounce lasts 0.15 s, so the one still running is
            // stopped first.
            targetGo.Stop();
            targetGo.Motion().Real().ScaleTo(1.12f, 0.05f).ScaleTo(1, 0.1f);
        });
    }
}
