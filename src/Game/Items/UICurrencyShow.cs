/*
 * Shows how much the player has of one currency, and listens for changes of the wallet between
 * OnEnable and OnDisable.
 */
namespace Tovik.Game;

/// <summary>A counter of the wallet.</summary>
public sealed class UICurrencyShow : CountingShow
{
    public Enums.CurrencyType type;

    /// <summary>
    /// The enum's number serves as the item id too, so the two must stay equal.
    /// </summary>
    protected override int ItemId => (int)type;

    protected override int Held => CurrencyMgr.Instance.GetCurrencyByType(type);

    protected override void OnEnable()
    {
        Appear();
        CurrencyMgr.Instance.OnRefreshCurrencyAction += Change;
    }

    protected override void OnDisable() => CurrencyMgr.Instance.OnRefreshCurrencyAction -= Change;

    protected override string Written(int number) => Common.ConvertIntToString(number);
}
