/*
 * Dresses its image in the chosen preview skin when enabled, and again whenever ChangeSkinMgr
 * reports another.
 */
namespace Tovik.Game;

/// <summary>A figure that wears the preview skin.</summary>
public sealed class ChangeMaterial : Component
{
    public Image mesh = null!;
    public Picture[] matList = [];

    private ChangeSkinMgr skins = null!;

    protected override void OnEnable()
    {
        skins = ChangeSkinMgr.Instance;
        skins.OnChangeSkinClick += ChangeSkin;
        ChangeSkin(skins.skinId);
    }

    protected override void OnDisable() => skins.OnChangeSkinClick -= ChangeSkin;

    /// <summary>
    /// An index outside the list, negative ones included, keeps the present picture.
    /// </summary>
    public void ChangeSkin(int index) => mesh.picture = matList.ElementAtOrDefault(index) ?? mesh.picture;
}
