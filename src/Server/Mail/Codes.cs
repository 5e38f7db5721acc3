/*
 * Redeems a gift code: its plain form is looked up in the postings, checked against its days and
 * remembered.
 */
namespace Tovik.Server;

/// <summary>The gift codes that an account has used.</summary>
public sealed class Codes : ISection
{
    public HashSet<string> used = [];

    [Operation(Op.RedeemCode)]
    public ItemsReply Redeem(Turn turn, string cdkey)
    {
        turn.Need(cdkey.Length <= CodeFile.Longest, Code.NotUnderstood);
        var code = CodeFile.Plain(cdkey);
        var gift = turn.Postings.Codes.GetValueOrDefault(code) ?? throw new Refusal(Code.UnknownId);
        turn.Need(Postings.IsValid(turn.Today, gift.from, gift.until), Code.Over);
        // Add returns false for a code already held, so this both tests and records it.
        turn.Need(used.Add(code), Code.AlreadyTaken);
        return new(turn.Ledger.Grant(gift.items));
    }
}
