namespace Tovik.Protocol;

/// <summary>The month cards 203 and 204 and the week card: whether they run, for how many days, and whether today's diamonds were taken.</summary>
public sealed record CardsReply(bool activeMonthCard1, int daysMonCard1, bool pickTodayMonCard1, bool activeMonthCard2, int daysMonCard2, bool pickTodayMonCard2, bool activeWeekCard, int daysWeekCard) : Reply;
