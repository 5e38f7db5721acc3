/*
 * Lets the player choose from 1 to 10 tickets and buys them with diamonds. The buttons and the
 * slider both go through Choose, which keeps the number, the handle and the price in step.
 */
namespace Tovik.Game;

// Tickets for diamonds.
public sealed partial class NewRaffleDlg
{
    private const int MostTickets = 10;

    public Node buyTicketPanel = null!;

    /// <summary>From one ticket to the most that can be bought at once.</summary>
    public Slider ticketSlider = null!;
    public Text sliderTicketText = null!;
    public Text diamondText = null!;

    private int curSelectTicketNum = 1;

    public void ShowTicketBuyPanel()
    {
        if (m_Record.isFinish)
        {
            Toast.Refuse(AllWonText);
            return;
        }
        buyTicketPanel.On = true;
        Choose(1);
    }

    public void Btn_OnAddTicketClick() => Choose(curSelectTicketNum + 1);

    public void Btn_OnSpendTicketClick() => Choose(curSelectTicketNum - 1);

    public void Btn_OnCloseBuyPanelClick() => buyTicketPanel.On = false;

    public void Btn_OnBuyTicketClick()
    {
        var number = curSelectTicketNum;
        if (ProbabilityDropMgr.Held(Diamond) < number * TicketCost)
            UIMgr.Instance.ShowTip(UITipId.DiamondBuy, nameof(NewRaffleDlg));
        else
            Claims.Take(this, ServerSystem.BuyNewRaffleTicket(number), "NewRaffleTicket", refresh: Btn_OnCloseBuyPanelClick);
    }

    /// <summary>
    /// Spreads the slider's 0 to 1 over nine steps: 0 gives 1 ticket, 0.45 gives round(4.05) + 1 =
    /// 5, and 1 gives 10.
    /// </summary>
    private void OnSliderValueChange(float value) => Choose((int)MathF.Round(value * (MostTickets - 1)) + 1);

    private void Choose(int number)
    {
        curSelectTicketNum = Math.Clamp(number, 1, MostTickets);
        // The inverse of OnSliderValueChange: the handle snaps to its step, and reading it back
        // gives the same number.
        ticketSlider.Value = (curSelectTicketNum - 1) / (MostTickets - 1f);
        sliderTicketText.text = $"{curSelectTicketNum}";
        diamondText.text = Price.Written(curSelectTicketNum * TicketCost);
    }
}
