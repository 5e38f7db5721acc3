namespace Tovik.Game;

/// <summary>One entry of what a run has brought.</summary>
/// <param name="IsPassAward">The stage pays it; anything else lay on the field.</param>
public readonly record struct Reward(int ItemId, int Base, int Bonus = 0, bool IsPassAward = false)
{
    public PropItem Item => new() { itemId = ItemId, number = Balances.Add(Base, Bonus) };

    /// <summary>The bonus stands on a line of its own. Empty where the cell's usual count says it all.</summary>
    public string CountText => Bonus > 0 ? $"x{Common.ConvertIntToString(Base)}\n<color=#8AFF52>+{Common.ConvertIntToString(Bonus)}</color>" : "";
}
