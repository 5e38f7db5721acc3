namespace Tovik.Game;

public sealed partial class WindowNodeControl
{
    private Request? equipmentLoad;

    /// <summary>Fetches the pieces and the goals of their collection, unless they are on their way.</summary>
    public void EquiipmentData()
    {
        if (equipmentLoad is { Ended: false })
            return;
        equipmentLoad = ServerSystem.GetEquipmentData().Load(reply =>
        {
            EquipmentDataMgr.Instance.LoadingData(reply);
            PlayerDataMgr.Instance.LoadingCollectionData(reply.collection);
            EquipmentDataMgr.Instance.OnRefreshEquipmentAction.Raise();
            EventManager.Instance.OnMainRedPointRefreshEvent.Raise();
        }).Else(Requests.Instance.RenewWithout);
    }
}
