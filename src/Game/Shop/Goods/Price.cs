namespace Tovik.Game;

/// <summary>What something costs.</summary>
/// <param name="Id">The item, the product, or the place of the video.</param>
public readonly record struct Price(PayBy By, int Id = 0, int Number = 0)
{
    public static Price Free => default;

    public static Price Video(AdLocation place) => new(PayBy.Video, (int)place);

    public static Price Of(int itemId, int number) => number > 0 ? new(PayBy.Items, itemId, number) : Free;

    public static Price Money(int payId) => new(PayBy.Money, payId);

    /// <summary>A number as it stands on price tags.</summary>
    public static string Written(int number) => number < 100_000 ? number.ToString("N0", LanguageMgr.Numbers) : Common.ConvertIntToString(number);

    /// <summary>He has what it costs; money is asked for when he orders.</summary>
    public bool IsMet => By != PayBy.Items || ProbabilityDropMgr.Held(Id) >= Number;
}
