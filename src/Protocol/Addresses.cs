namespace Tovik.Protocol;

/// <summary>What a server offers beside its operations, below its base address.</summary>
public static class Addresses
{
    public const string Bulletin = "/Tovik/Version/Bulletin";
    public const string AssetVersion = "/Tovik/Version/AssetVersion";
    public const string PopupConfig = "/Tovik/Version/PopupConfig";

    /// <summary>A slash and the name of a bundle follow.</summary>
    public const string Bundles = "/Tovik/Android";

    public const string PayFinish = "/belun/payfinish";
    public const string SetTime = "/setTime";
}
