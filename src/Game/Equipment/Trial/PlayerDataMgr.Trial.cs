namespace Tovik.Game;

// The piece of equipment that is lent for a run.
public sealed partial class PlayerDataMgr : IBuyer
{
    public TryEquipmentRecord tryRecord = new();

    public event Action? OnTryEquipmentRefreshAction;

    public void LoadingTryEquipmentData(TrialEntry data)
    {
        tryRecord = new() { equipmentId = data.eqtId, state = data.isUse, buyList = [.. data.eqtList.Distinct()] };
        OnTryEquipmentRefreshAction.Raise();
    }

    public TryEquipmentRecord GetTryEquipmentRecord() => tryRecord;

    /// <summary>The trial piece that is lent and not yet used, or 0.</summary>
    public int GetTryId() => tryRecord.state == TryEquipmentRecord.Held ? tryRecord.equipmentId : 0;

    /// <summary>While a trial piece is lent, the worn weapon counts for nothing.</summary>
    public bool IsReplacedByTrial(EquipmentInfo worn) => worn.type == Enums.EquipmentType.Weapon && GetTryId() != 0;

    public void VideoTryEquipment(int equipmentId)
    {
        (tryRecord.equipmentId, tryRecord.state) = (equipmentId, TryEquipmentRecord.Held);
        OnTryEquipmentRefreshAction.Raise();
    }

    public void UsedTryEquipment()
    {
        if (tryRecord.equipmentId == 0)
            return;
        tryRecord.state = TryEquipmentRecord.Used;
        OnTryEquipmentRefreshAction.Raise();
    }

    void IBuyer.Bought(PayInfo product, OrderPush order)
    {
        if (Tables._TryEpqtConfig.OfProduct(product.id) is { } trial)
            BuyTryEquipment(trial.equipId);
    }

    public void BuyTryEquipment(int equipmentId)
    {
        if (!tryRecord.buyList.Contains(equipmentId))
            tryRecord.buyList.Add(equipmentId);
        OnTryEquipmentRefreshAction.Raise();
    }
}
