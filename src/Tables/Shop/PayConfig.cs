namespace Tovik.Tables;

/// <summary>All that is bought with money.</summary>
public sealed class PayConfig : KeyedConfig<PayInfo>
{
    /// <summary>The product that the store knows by that name.</summary>
    public PayInfo? OfAlias(string? alias) => Rows.FirstOrDefault(product => product.Alias == alias);
}
