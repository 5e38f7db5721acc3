namespace Tovik.Game;

/// <summary>The dialog in which a hero is strengthened. It is opened with the id of his skin.</summary>
public sealed class HeroLevelUpDlg : UIScreen<int>
{
    public UIHeroShow heroShow = null!;

    public void Btn_OnCloseClick() => Hide();

    protected override void SetParams(int heroSkinId) => heroShow.RefreshHeroInfo(heroSkinId);
}
