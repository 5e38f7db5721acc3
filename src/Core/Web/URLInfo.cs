namespace Tovik.Core;

/// <summary>The base addresses of one publisher: for testers, for players, and for a store's reviewers.</summary>
public sealed record URLInfo(string Test, string Product, string Audit)
{
    public static URLInfo InitIfo(string test, string product, string audit) => new(test, product, audit);

    public string Of(Enums.CDNUrlType type) => type switch
    {
        Enums.CDNUrlType.Test => Test,
        Enums.CDNUrlType.Product => Product,
        _ => "",
    };
}
