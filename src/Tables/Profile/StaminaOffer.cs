namespace Tovik.Tables;

/// <summary>One of the two ways to buy stamina.</summary>
public readonly record struct StaminaOffer(int Amount, int Diamonds, int TimesADay)
{
    public const int Video = 1;
    public const int ForDiamonds = 2;

    /// <summary>Null for a type that doesn't exist.</summary>
    public static StaminaOffer? Of(CommonInfo constants, int type) => type switch
    {
        Video => new(constants.strengthAdBuyValue, 0, constants.strengthAdBuyNum),
        ForDiamonds => new(constants.strengthBuyValue, constants.strengthBuyPay, constants.strengthBuyNum),
        _ => null,
    };
}
