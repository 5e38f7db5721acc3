namespace Tovik.Server;

/// <summary>The weapon that a player may try in one run, and those that he has bought after such a run.</summary>
public sealed class Trial : IInLogin, ISeller
{
    /// <summary>0 for none.</summary>
    public int weapon;
    public bool isUsed;
    public List<int> bought = [];

    public void Fill(Turn turn, LoginReply login) => login.tryEqt = new(weapon, isUsed ? 1 : 0, bought);

    /// <summary>After the result of any run.</summary>
    public void Use() => isUsed = weapon != 0;

    public void Allow(Turn turn, PayInfo product)
    {
        if (RowOf(turn, product) is not { } row)
            return;
        turn.Need(!bought.Contains(row.equipId), Code.AlreadyTaken);
        turn.Need(product.id == row.payId_normal || weapon == row.equipId, Code.ConditionNotMet);
    }

    public void GiveOut(Turn turn, PayInfo product, List<Item> items)
    {
        if (RowOf(turn, product) is { } row && !bought.Contains(row.equipId))
            bought.Add(row.equipId);
    }

    private static TryEpqtInfo? RowOf(Turn turn, PayInfo product) =>
        turn.Tables._TryEpqtConfig.Rows.FirstOrDefault(row => row.payId_normal == product.id || row.payId_discount == product.id);
}
