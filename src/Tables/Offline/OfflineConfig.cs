namespace Tovik.Tables;

/// <summary>What is earned while the player is away, by the stage reached.</summary>
public sealed class OfflineConfig : KeyedConfig<OfflineInfo>
{
    /// <summary>Takes the stage reached, not the row's number. A stage without a row earns as the highest one.</summary>
    public override OfflineInfo? GetInfo(int sLevel) =>
        Rows.FirstOrDefault(row => row.level == sLevel) ?? Rows.LastOrDefault(row => row.level >= 2);

    public override void reset(Sheet sheet)
    {
        base.reset(sheet);
        lists = [.. lists.OrderBy(row => row.level)];
    }
}
