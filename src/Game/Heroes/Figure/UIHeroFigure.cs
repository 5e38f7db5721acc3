namespace Tovik.Game;

/// <summary>The place of a hero's figure on a screen. It is the one that fights.</summary>
public sealed class UIHeroFigure : Component
{
    public Node modeParent = null!;

    public HeroSkinMode? skinMode { get; private set; }

    private int heroId;

    /// <summary>A redraw with the same hero in the same skin leaves him alone.</summary>
    public void Show(int heroSkinId)
    {
        if (skinMode?.curHeroSkinId == heroSkinId || ConfigAssetsMgr.Instance._HeroSkinConfig.GetInfo(heroSkinId) is not { } skin)
            return;
        if (skin.heroId != heroId)
        {
            heroId = skin.heroId;
            skinMode?.Node.Destroy();
            skinMode = ItemModel.Make(heroId, modeParent)!.Get<HeroSkinMode>();
        }
        skinMode!.InitHeroData(heroSkinId);
    }

    public void Pose() => skinMode?.CrossAnimation(Enums.AnimationClipType.Idle);
}
