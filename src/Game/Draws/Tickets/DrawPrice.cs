namespace Tovik.Game;

/// <summary>What a draw would take now: tickets, or diamonds when there are too few.</summary>
public sealed class DrawPrice : Component
{
    private const int Diamond = (int)Enums.CurrencyType.Diamond;

    public Image iconImage = null!;
    public Text numText = null!;

    public void Show(int number, int tickets, int ticketCost)
    {
        var isPaidInTickets = tickets >= number;
        var costs = Node.Up<Button>()!.costs = isPaidInTickets ? RaffleDataMgr.Ticket : Diamond;
        iconImage.picture = ItemFace.IconOf(costs);
        numText.text = isPaidInTickets ? $"{Common.ConvertIntToString(tickets)}/{number}" : Price.Written(number * ticketCost);
    }
}
