/*
 * Shows one of two sets of rules, chosen by the string it is opened with: OfDays gives four
 * paragraphs and a closing text, and other strings give the two on discounts.
 */
namespace Tovik.Game;

/// <summary>The rules of the surprise boxes.</summary>
public sealed class SurpriseBoxTip : UIScreen<string>
{
    public const string OfDays = "Surprise_01";
    public const string OfDiscounts = "Surprise_02";

    private static readonly int[] DaysTexts = [7010021, 7010022, 7010023, 7010024];
    private static readonly int[] DiscountTexts = [7010028, 7010029];
    private const int EndText = 7010026;

    public Text des = null!;
    public Text des2 = null!;

    protected override void SetParams(string rules)
    {
        des.text = string.Join("\n\n", (rules == OfDays ? DaysTexts : DiscountTexts).Select(LanguageMgr.GetMessageByTextId));
        // Emptied for the discounts, so no earlier closing text remains.
        des2.text = rules == OfDays ? LanguageMgr.GetMessageByTextId(EndText) : "";
    }
}
