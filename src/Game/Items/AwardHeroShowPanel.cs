namespace Tovik.Game;

/// <summary>Presents a hero who was won, or the pieces that he brought because he was there already.</summary>
public sealed class AwardHeroShowPanel : AwardShowPanel
{
    public Node newHeroGo = null!;
    public Node oldHeroGo = null!;
    public List<HeroAwardData> heroAwardList = [];

    public void ShowData(int heroId, bool isExchange)
    {
        if (ConfigAssetsMgr.Instance._heroConfig.GetInfo(heroId) is not { } row)
            return;
        Show((int)row.qua, row.nameId, heroAwardList.Find(h => h.heroId == heroId)?.iconSp);
        newHeroGo.On = !isExchange;
        oldHeroGo.On = isExchange;
        if (isExchange)
            ShowPieces(row.pieceId, ConfigAssetsMgr.Instance.GetCommonParam().HeroTransform);
    }

    public sealed class HeroAwardData
    {
        public int heroId;
        public Picture iconSp = null!;
    }
}
