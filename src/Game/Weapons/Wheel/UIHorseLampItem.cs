/*
 * Fills one lamp with its picture, index and selection mark, then hides the marks and resets the
 * size.
 */
namespace Tovik.Game;

/// <summary>A lamp of a chest's wheel.</summary>
public sealed class UIHorseLampItem : RingLamp
{
    public Image iconImage = null!;

    public int index { get; private set; }

    public void InitData(Picture? sprite, int id, Picture selectSp)
    {
        (iconImage.picture, index, selectGo.picture) = (sprite, id, selectSp);
        HideAll();
        Node.Scale = new(1);
    }
}
