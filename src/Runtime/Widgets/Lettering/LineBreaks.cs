namespace Tovik.Runtime.Widgets.Lettering;

/// <summary>
/// Where a line may end. Chinese and Japanese break between any two characters except next to certain marks; all other
/// scripts break after a space or a hyphen.
/// </summary>
internal static class LineBreaks
{
    private const string Marks = "、。，．：；？！）］｝〉》」』】〕”’…—～·,.:;?!)]}%";
    private const string Pauses = "、。，；？！";
    private const string NeverFirst = Marks + "々ーぁぃぅぇぉっゃゅょァィゥェォッャュョ";
    private const string NeverLast = "（［｛〈《「『【〔“‘([{";

    public static bool Allowed(int before, int after)
    {
        if (after is ' ' or 0x3000)
            return false;
        if (before is ' ' or 0x3000 or '\t')
            return true;
        if (before == '-')
            return !char.IsAsciiDigit((char)Math.Min(after, char.MaxValue));
        return (IsWide(before) || IsWide(after)) && !Has(NeverFirst, after) && !Has(NeverLast, before);
    }

    /// <summary>Both belong to one word in katakana. It breaks only where no line could hold it.</summary>
    public static bool AreWord(int before, int after) => IsKatakana(before) && IsKatakana(after);

    public static bool IsMark(int code) => Has(Marks, code);

    /// <summary>Ends a sentence or a part of one in a script without spaces.</summary>
    public static bool IsPause(int code) => Has(Pauses, code);

    private static bool IsKatakana(int code) => code is >= 'ァ' and <= 'ヺ' or 'ー';

    /// <summary>Characters that stand in a square of their own. Korean ones do too, but they form words.</summary>
    private static bool IsWide(int code) => code is >= 0x2E80 and < 0xAC00 or >= 0xF900 and < 0xFB00 or >= 0xFE30 and < 0xFE50 or >= 0xFF00 and < 0xFF61 or >= 0x20000;

    private static bool Has(string marks, int code) => code <= char.MaxValue && marks.Contains((char)code);
}
