/*
 * Shows a weapon's picture beside its damage as text; an id of zero or less leaves the picture
 * unchanged.
 */
namespace Tovik.Game;

/// <summary>A weapon and its damage.</summary>
public sealed class UIDamageItem : Component
{
    public Image iconImage = null!;
    public Text numberText = null!;

    public void InitData(int weapon, long damage)
    {
        if (weapon > 0)
            iconImage.picture = OptionPicture.Of(weapon, 1);
        numberText.text = Common.ConvertLongToString(damage);
    }
}
