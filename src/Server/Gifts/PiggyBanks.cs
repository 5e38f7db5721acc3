/*
 * Sells a bank's whole target value in diamonds and notes the day. That one day is shared by all
 * rows of the table, so buying any bank closes the others until the date changes.
 */
namespace Tovik.Server;

/// <summary>The piggy bank, sold full and once a day.</summary>
public sealed class PiggyBanks : ISeller
{
    public Day lastBought;

    public void Allow(Turn turn, PayInfo product) => turn.Need(BankOf(turn, product) == null || lastBought != turn.Today, Code.UsedUpToday);

    public void GiveOut(Turn turn, PayInfo product, List<Item> items)
    {
        if (BankOf(turn, product) is not { } bank)
            return;
        lastBought = turn.Today;
        items.Add(turn.Ledger.Grant(Ledger.Diamond, bank.targetValue));
    }

    private static PiggyBankInfo? BankOf(Turn turn, PayInfo product) => turn.Tables._piggyBankConfig.Rows.FirstOrDefault(bank => bank.id == product.id);
}
