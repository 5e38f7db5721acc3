/*
 * Fills one step of the podium from a place in the ranking. A null place hides the figure, empties
 * both texts and clears the own mark, so a short list leaves no old data behind.
 */
namespace Tovik.Game;

/// <summary>One of the first three, alive on his step.</summary>
public sealed class UISeasonPodium : Component
{
    public UIHeroFigure figure = null!;
    public Text nameText = null!;
    public Text scoreText = null!;
    public Node mineGo = null!;

    public void Show(RankDataRecord? place, int ownPlace)
    {
        figure.Node.On = place != null;
        (nameText.text, scoreText.text) = (place?.ShownName ?? "", place == null ? "" : Common.ConvertLongToString(place.score));
        mineGo.On = place != null && place.rankIndex == ownPlace;
        if (place != null)
            figure.Show(ConfigAssetsMgr.Instance._HeroSkinConfig.FirstSkin(place.heroId));
    }
}
