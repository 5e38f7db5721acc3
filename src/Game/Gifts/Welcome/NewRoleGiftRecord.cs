namespace Tovik.Game;

/// <summary>A pack for new players.</summary>
public sealed class NewRoleGiftRecord
{
    public int payId;
    public bool isBuy;

    /// <summary>Days that were claimed, and those that can be by now.</summary>
    public int days;
    public int logInDays;
}
