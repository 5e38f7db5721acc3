/*
 * Names the keys under which modules wait and which must equal the msg of an SdkMsg letter for
 * letter. Since nameof makes each value from the constant's own name, renaming a constant changes
 * the key and its answers no longer find their callback.
 */
namespace Tovik.Game;

/// <summary>The keys of the platform's answers.</summary>
public static class SdkEvent
{
    public const string AccountChange = nameof(AccountChange);
    public const string DeleteAccount = nameof(DeleteAccount);
    public const string BindPlatform = nameof(BindPlatform);
    public const string Login = nameof(Login);
    public const string Logout = nameof(Logout);
    public const string Pay = nameof(Pay);
    public const string GetPurchase = nameof(GetPurchase);
    public const string Consume = nameof(Consume);
    public const string AdResult = nameof(AdResult);
    public const string AdStatus = nameof(AdStatus);
    public const string Review = nameof(Review);
    public const string Share = nameof(Share);
    public const string Device = nameof(Device);
    public const string Exit = nameof(Exit);
}
