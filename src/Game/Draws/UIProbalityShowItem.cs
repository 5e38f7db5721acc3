/*
 * Fills one row of the odds, either through InitRegularShow or through InitData. Both only add
 * cells and clear none, so a row is meant to be filled once; ProbalityShowTip makes new rows at
 * each showing.
 */
namespace Tovik.Game;

/// <summary>What a draw can bring of one quality, and how likely it is; or what it brings for sure.</summary>
public sealed class UIProbalityShowItem : Component
{
    private const int SuperText = 3010038;

    public Image plateImage = null!;
    public Text titleText = null!;
    public Text rateText = null!;
    public Grid groupTrans = null!;
    public Template itemGo = null!;
    public List<Picture> plates = [];

    public void InitRegularShow(List<PropItem> items)
    {
        rateText.text = "";
        foreach (var item in items)
            Cell().InitData(item);
    }

    public void InitData(int quality, bool isSuper, string rate, IEnumerable<PropItem> items)
    {
        // Qualities count from 1, and those outside the list take the nearest plate: with 5
        // plates, quality 7 uses the fifth and 0 the first. At least one plate is needed, since
        // Math.Clamp throws if the upper bound is below the lower.
        plateImage.picture = plates[Math.Clamp(quality, 1, plates.Count) - 1];
        if (isSuper)
            titleText.Show(SuperText);
        else
            titleText.text = EquipmentDataMgr.GetEquipmentTitleName(quality, 0);
        rateText.text = LanguageMgr.Percent(rate);
        foreach (var item in items)
            if (item.number > 1)
                Cell().InitData(item);
            else
                Cell().InitDataShow(item.itemId);
    }

    private UIAwardItem Cell() => itemGo.Make(groupTrans.Node).Get<UIAwardItem>()!;
}
