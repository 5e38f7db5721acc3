/*
 * Runs the pages of daily, weekly and monthly gifts, and counts the days of a month on which one
 * was bought for money. Take hands out gifts for nothing or a video, while Allow and GiveOut
 * handle the paid ones; both ways share Check and Grant and the list of taken ids. NewDay clears
 * what belongs to ended periods, and presents left from an ended month go out by letter.
 */
namespace Tovik.Server;

/// <summary>The gifts of the day, the week and the month, and the presents for days with a purchase.</summary>
public sealed class GiftPages : IDaily, ISeller
{
    private const int LetterTitle = 9621001;
    private const int LetterWords = 9621081;

    /// <summary>Of the periods that run now.</summary>
    public List<int> taken = [];
    [Passing]
    public int paidDays;
    public Day lastPaid;
    [Passing]
    public List<int> presents = [];

    public void NewDay(Turn turn, Day last)
    {
        // A mark goes once the period in which the last day lay has ended, so a weekly gift stays
        // taken through the other days of its week. Ids that are no longer in the table go too.
        taken.RemoveAll(id => turn.Tables._giftConfig.GetInfo(id) is not { } gift || IsOver(gift.pageId));
        EnterMonth(turn, last);
        turn.Of<Bygones>().Revisit(this, month => SendPresents(turn, month));

        bool IsOver(int page) => EndOf(page, last).Number <= turn.Today.Number;
    }

    /// <summary>
    /// Only the month is looked at here; the taken marks stay.
    /// </summary>
    public void SetBack(Turn turn, Day last) => EnterMonth(turn, last);

    [Operation(Op.NormalDailyGiftData)]
    public GiftPagesReply Tell(Turn turn) => new(paidDays, presents, Page(turn, GiftInfo.Day), Page(turn, GiftInfo.Week), Page(turn, GiftInfo.Month));

    /// <summary>A gift that costs nothing or a video.</summary>
    [Operation(Op.BuyNormalGiftByVedioOrFree)]
    public ItemsReply Take(Turn turn, int fIndex)
    {
        var gift = turn.Tables._giftConfig.GetInfo(fIndex) ?? throw new Refusal(Code.UnknownId);
        turn.Need(gift.payType != GiftInfo.ForMoney, Code.ConditionNotMet);
        Check(turn, gift);
        // Counted only after the checks, so a refused gift adds no video.
        if (gift.payType == GiftInfo.ForVideo)
            turn.Count(Enums.TaskOverAllType.Video);
        return new(Grant(turn, gift));
    }

    [Operation(Op.GetDailyGiftPayAward)]
    public ItemsReply TakePresent(Turn turn, int dayNum)
    {
        turn.Need(GiftInfo.PresentDays.Contains(dayNum), Code.UnknownId);
        turn.Need(!presents.Contains(dayNum), Code.AlreadyTaken);
        // Presents are tied to the number of paid days, not to dates, and may be fetched in any
        // order once that number is reached.
        turn.Need(dayNum <= paidDays, Code.ConditionNotMet);
        presents.Add(dayNum);
        // Days count from 1 and the list from 0, so day 1 reads entry 0.
        return new(turn.Ledger.Grant([turn.Constants.giftReward[dayNum - 1]]));
    }

    public void Allow(Turn turn, PayInfo product)
    {
        if (Sold(turn, product) is { } gift)
            Check(turn, gift);
    }

    public void GiveOut(Turn turn, PayInfo product, List<Item> items)
    {
        if (Sold(turn, product) is not { } gift)
            return;
        items.AddRange(Grant(turn, gift));
        // Several purchases on one day count as one paid day.
        if (lastPaid != turn.Today)
            (lastPaid, paidDays) = (turn.Today, paidDays + 1);
    }

    /// <summary>The days with a purchase, for the answer to one of a gift.</summary>
    internal int? PaidDaysAfter(Turn turn, PayInfo product) => Sold(turn, product) == null ? null : paidDays;

    /// <summary>
    /// Gifts for nothing or a video give null, so a purchase can't deliver them and Take remains
    /// their only way.
    /// </summary>
    private static GiftInfo? Sold(Turn turn, PayInfo product) => turn.Tables._giftConfig.GetInfo(product.id) is { payType: GiftInfo.ForMoney } gift ? gift : null;

    /// <summary>The day with which the next period of a page begins.</summary>
    private static Day EndOf(int page, Day day) => new(page switch
    {
        GiftInfo.Day => day.Date.AddDays(1),
        GiftInfo.Week => day.Date.AddDays(7 - day.Number % 7),
        _ => day.Date.AddDays(1 - day.Date.Day).AddMonths(1),
    });

    private void EnterMonth(Turn turn, Day last)
    {
        // Months are compared as running numbers, so December 2023 (24288) and January 2024
        // (24289) differ by 1 across the year's end.
        var (from, to) = (MonthOf(last), MonthOf(turn.Today));
        // The count and the presents are cleared here only if Bygones answers false to the change.
        if (from != to && !turn.Of<Bygones>().Change(this, from, to))
            (paidDays, presents) = (0, []);
    }

    /// <summary>Once a month is over, whoever has bought something on so many days and not fetched the present for it finds that in a letter.</summary>
    private void SendPresents(Turn turn, int ended)
    {
        // A month that still runs is left alone, as its presents can still be fetched.
        if (ended >= MonthOf(turn.Today))
            return;
        var left = GiftInfo.PresentDays.Where(days => days <= paidDays).Except(presents).ToList();
        // Marked as fetched before the letter goes, so another pass over the same state finds
        // nothing left.
        presents.AddRange(left);
        turn.Of<Mailbox>().SendUnclaimed(turn, LetterTitle, LetterWords, left.ConvertAll(days => turn.Constants.giftReward[days - 1]));
    }

    /// <summary>
    /// The month number is added to twelve times the year, so later months have greater numbers.
    /// </summary>
    private static int MonthOf(Day day) => day.Date.Year * 12 + day.Date.Month;

    /// <summary>
    /// The seconds to the page's end are rounded up, so a part of a second still shows as 1.
    /// </summary>
    private GiftPageEntry Page(Turn turn, int page) => new(
        (int)Math.Ceiling((turn.StartOf(EndOf(page, turn.Today)) - turn.Now).TotalSeconds),
        taken.FindAll(id => turn.Tables._giftConfig.GetInfo(id)?.pageId == page));

    private void Check(Turn turn, GiftInfo gift)
    {
        turn.Need(gift.IsUnlocked(turn.Of<Stages>().highest), Code.ConditionNotMet);
        turn.Need(!taken.Contains(gift.id), Code.AlreadyTaken);
    }

    private List<Item> Grant(Turn turn, GiftInfo gift)
    {
        // Allow has refused a taken gift already, yet a delivery that comes anyway still grants
        // its goods and adds no second mark.
        if (!taken.Contains(gift.id))
            taken.Add(gift.id);
        // The award depends on the highest stage at this moment, and that stage needs a row in the
        // offline table.
        return turn.Ledger.Grant(gift.AwardFor(turn.Tables._offlineConfig.GetInfo(turn.Of<Stages>().highest)!));
    }
}
