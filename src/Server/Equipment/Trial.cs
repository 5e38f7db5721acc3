namespace Tovik.Server;

/// <summary>The weapon that a player may try in one run, and those that he has bought after such a run.</summary>
public sealed class Trial : IInLogin, IDaily, ISeller
{
    /// <summary>0 for none.</summary>
    public int weapon;
    public Day taken;
    public bool isUsed;
    public List<int> bought = [];

    /// <summary>Its day is over. It stays until the next login, since an open game would still show the offer.</summary>
    public bool isOver;

    /// <summary>What was not used waits for the next battle, or for one that was interrupted.</summary>
    public void NewDay(Turn turn, Day last) => isOver = isUsed;

    public void Fill(Turn turn, LoginReply login)
    {
        if (isOver)
            (weapon, isUsed, isOver) = (0, false, false);
        login.tryEqt = new(weapon, isUsed ? 1 : 0, bought);
    }

    [Operation(Op.TryEquipment)]
    public TrialReply Take(Turn turn, int id)
    {
        turn.Need(turn.Tables._TryEpqtConfig.GetInfoByEquipment(id) != null, Code.UnknownId);
        turn.Need(!bought.Contains(id), Code.AlreadyTaken);
        turn.Need(weapon == 0, Code.UsedUpToday);
        taken = turn.Today;
        return new(weapon = id);
    }

    /// <summary>After the result of any run. One that has carried it over midnight has used up that day's trial, not the new one's.</summary>
    public void Use(Turn turn, Day began)
    {
        if (weapon == 0 || isUsed)
            return;
        isUsed = true;
        isOver = taken.Number <= began.Number && began.Number < turn.Today.Number;
    }

    public bool IsOwned(Turn turn, PayInfo product) => turn.Tables._TryEpqtConfig.OfProduct(product.id) is { } row && bought.Contains(row.equipId);

    public void Allow(Turn turn, PayInfo product)
    {
        if (turn.Tables._TryEpqtConfig.OfProduct(product.id) is { } row)
            turn.Need(product.id == row.payId_normal || product.id == row.PayId(weapon), Code.ConditionNotMet);
    }

    public void GiveOut(Turn turn, PayInfo product, List<Item> items)
    {
        if (turn.Tables._TryEpqtConfig.OfProduct(product.id) is { } row)
            bought.Add(row.equipId);
    }
}
