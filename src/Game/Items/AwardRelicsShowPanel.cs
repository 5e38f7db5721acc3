namespace Tovik.Game;

/// <summary>Presents a relic that was won, or the pieces that it became because it was there already.</summary>
public sealed class AwardRelicsShowPanel : AwardShowPanel
{
    public Node newPropGo = null!;
    public Node oldPropGo = null!;
    public List<PropAwardData> propAwardList = [];

    public void ShowData(int relicsId, bool isExchange)
    {
        if (ConfigAssetsMgr.Instance._RelicsConfig.GetInfo(relicsId, 1) is not { } row)
            return;
        Show(row.quality, row.nameId, propAwardList.Find(p => p.propId == relicsId)?.iconSp);
        newPropGo.On = !isExchange;
        oldPropGo.On = isExchange;
        if (isExchange)
            ShowPieces(row.pieceId, ConfigAssetsMgr.Instance.GetCommonParam().RelicsTransform);
    }

    public sealed class PropAwardData
    {
        public int propId;
        public Picture iconSp = null!;
    }
}
