/*
 * Builds the texts for stages, best times and remaining days from language entries. Only Number is
 * put together directly, without a lookup. The other methods pick a text id and pass on the values
 * to fill in, so the wording and the order of the parts stay with the language data.
 */
namespace Tovik.Game;

/// <summary>How stages, their names and times are written.</summary>
public static class StageText
{
    public const int ComingSoon = 9010009;
    public const int Locked = 9010004;
    public const int LastDay = 1017011;

    private const int BestTimeText = 1012014;
    private const int DaysLeftText = 1017010;
    private const int NoRecordText = 9520001;
    private const int NumberedText = 9510001;
    private const int WithPlaceText = 9510002;

    /// <summary>"3-2".</summary>
    public static string Number(StageInfo stage) => $"{stage.chapterId}-{stage.unitId}";

    public static string Name(StageInfo stage) => LanguageMgr.GetMessageByTextId(stage.desId);

    /// <summary>"3. Burning Sands".</summary>
    public static string Numbered(int number, StageInfo stage) => LanguageMgr.Format(NumberedText, number, Name(stage));

    /// <summary>"Burning Sands 2".</summary>
    public static string WithPlace(StageInfo stage) => LanguageMgr.Format(WithPlaceText, Name(stage), stage.unitId);

    /// <summary>
    /// 125 seconds are passed on as 2 and 5. Zero or less counts as no record and selects the other
    /// text.
    /// </summary>
    public static string BestTime(int seconds) => LanguageMgr.Format(seconds > 0 ? BestTimeText : NoRecordText, seconds / 60, seconds % 60);

    /// <summary>How long a card or a privilege still counts.</summary>
    public static string DaysLeft(int days) => LanguageMgr.Format(days == 1 ? LastDay : DaysLeftText, days);
}
