/*
 * Sells each chapter's gift by matching the product id to a row of the gift table. The class has
 * no state of its own: the mark that a gift was bought lies in the chapter's record in Stages.
 * Products without a row are neither owned, refused nor delivered here.
 */
namespace Tovik.Server;

/// <summary>A gift for each chapter that is behind the player, sold once.</summary>
public sealed class ChapterGifts : ISeller
{
    public bool IsOwned(Turn turn, PayInfo product) => GiftOf(turn, product) is { } gift && turn.Of<Stages>().RecordOf(gift.chapterLimit).giftBought;

    public void Allow(Turn turn, PayInfo product)
    {
        if (GiftOf(turn, product) is { } gift)
            turn.Need(turn.Of<Stages>().IsPassed(gift.chapterLimit), Code.ConditionNotMet);
    }

    public void GiveOut(Turn turn, PayInfo product, List<Item> items)
    {
        if (GiftOf(turn, product) is not { } gift)
            return;
        turn.Of<Stages>().RecordOf(gift.chapterLimit).giftBought = true;
        items.AddRange(turn.Ledger.Grant(gift.awardList));
    }

    private static StageGiftInfo? GiftOf(Turn turn, PayInfo product) => turn.Tables._stageGiftConfig.Rows.FirstOrDefault(gift => gift.id == product.id);
}
