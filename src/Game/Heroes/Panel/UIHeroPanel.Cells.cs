/*
 * Hero cells are made once, when the panel wakes, while the skin cells are made anew whenever
 * ShowHero picks a hero. Both kinds stand under one parent, and RefreshCells, the last drawing
 * step of RefreshShow, switches on those of the open tab and marks the picked one.
 */
namespace Tovik.Game;

// The list below: a cell for every hero, or for every skin of the one who is shown.
public sealed partial class UIHeroPanel
{
    public Node groupTrans = null!;
    public Template heroItemGo = null!;
    public Template skinItemGo = null!;

    private readonly List<UIHeroSkinItem> skinItemList = [];
    private readonly List<UIHeroSkinOwnItem> ownSkinItemList = [];

    private void CreateHeroCells()
    {
        foreach (var heroId in ConfigAssetsMgr.Instance._heroConfig.Keys)
        {
            skinItemList.Add(heroItemGo.Make(groupTrans).Get<UIHeroSkinItem>()!);
            skinItemList[^1].InitData(heroId, this);
        }
    }

    private void CreateHeroSkinOwn()
    {
        foreach (var cell in ownSkinItemList)
            cell.Node.Destroy();
        // Emptied as well, or RefreshCells would go on drawing the destroyed cells.
        ownSkinItemList.Clear();
        foreach (var skin in ConfigAssetsMgr.Instance._HeroSkinConfig.GetHeroSkinIdList(curHeroId))
        {
            ownSkinItemList.Add(skinItemGo.Make(groupTrans).Get<UIHeroSkinOwnItem>()!);
            ownSkinItemList[^1].InitData(curHeroId, skin.skinId, this);
        }
    }

    private void RefreshCells()
    {
        foreach (var cell in skinItemList)
        {
            cell.Node.On = showPanelId == HeroTab;
            cell.Refresh();
            cell.Select(curHeroId);
        }
        foreach (var cell in ownSkinItemList)
        {
            cell.Node.On = showPanelId == SkinTab;
            cell.Refresh();
            cell.Select(curHeroSkinId);
        }
        HeroSort();
    }

    private void HeroSort()
    {
        // True ranks above false, so an unlocked hero of the lowest quality still stands before a
        // locked one of the highest; equals keep the order in which their cells were made.
        foreach (var (place, cell) in skinItemList.OrderByDescending(cell => (cell.isUnLocked, cell.GetHeroQuality())).Index())
            cell.Node.Index = place;
    }
}
