namespace Tovik.Game;

/// <summary>What the cells of equipment and of runes share.</summary>
public abstract class UIPieceItem : ItemFace
{
    /// <summary>The step of its quality, on a badge of its own.</summary>
    public Text qualityLevelText = null!;
    public int m_OnlyId;

    private Tween bounce;

    protected static ConfigAssetsMgr Tables => ConfigAssetsMgr.Instance;

    /// <summary>It was just put on.</summary>
    public void Bounce()
    {
        bounce.Stop();
        bounce = Node.Motion().Real().ScaleTo(1.2f, 0.1f).ScaleTo(0.9f, 0.15f).ScaleTo(1.1f, 0.1f).ScaleTo(1, 0.05f);
    }

    protected void ShowStep(Enums.EquipmentQuality quality, int step)
    {
        qualityLevelText.text = $"+{step}";
        var badge = qualityLevelText.Node.Parent!;
        badge.On = step > 0;
        badge.Get<Image>()!.picture = SpriteResoursControl.Instance.GetEquipmentSmallQuality_Parent(quality);
    }
}
