namespace Tovik.Tables;

/// <summary>What the merchant of the secret shop may offer.</summary>
public sealed class SecretShopConfig : KeyedConfig<SecretShopInfo>
{
    /// <summary>A row for each of his places: of several the last one that the player has reached.</summary>
    public IEnumerable<SecretShopInfo> At(int stage) => Rows.Where(row => row.fromStage <= stage).GroupBy(row => row.place).Select(same => same.Last());
}
