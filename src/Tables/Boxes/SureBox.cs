namespace Tovik.Tables;

/// <summary>Every so many boxes one is sure to be good.</summary>
/// <param name="BoxId">Which one it will be.</param>
/// <param name="Left">The boxes still to be won; with 1 the next one is it.</param>
public readonly record struct SureBox(int BoxId, int Left)
{
    public const int First = 503;
    public const int Later = 504;
    private const int LastStageOfFirst = 3;

    public bool IsNext => Left == 1;

    /// <summary>What the sure one turns out to be. Late stages drop better ones anyway, and it takes none of them away.</summary>
    public int InPlaceOf(int dropped) => Math.Max(BoxId, dropped);

    public static SureBox Begin(ConfigTables tables) => Again(tables, First);

    /// <summary>After one more box was won.</summary>
    /// <param name="highest">The highest box stage that he may play.</param>
    public SureBox After(ConfigTables tables, int highest) => Left > 1 ? this with { Left = Left - 1 } : Again(tables, highest > LastStageOfFirst ? Later : First);

    private static SureBox Again(ConfigTables tables, int boxId) => new(boxId, tables._petBoxConfig.GetInfo(boxId)?.guaranteeTimes ?? 0);
}
