namespace Tovik.Game;

/// <summary>The place of a hero's figure on a screen. It is the one that fights, and greets whoever comes to see it.</summary>
public sealed class UIHeroFigure : Component
{
    public Node modeParent = null!;

    private int heroId;
    private bool isPoseDue;

    public HeroSkinMode? skinMode { get; private set; }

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
        Pose();
    }

    /// <summary>At the end of the frame: a figure that is enabled after this call would begin to breathe instead.</summary>
    public void Pose() => isPoseDue = true;

    protected override void OnEnable() => Pose();

    protected override void OnLateFrame()
    {
        if (!isPoseDue)
            return;
        isPoseDue = false;
        Get<UIModeHandle>()?.TurnBack();
        skinMode?.UIShow();
    }
}
