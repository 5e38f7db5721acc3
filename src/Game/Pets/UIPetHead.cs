/*
 * Fills name, quality title, plate and figure from a table row, so the pet need not be one the
 * player owns.
 */
namespace Tovik.Game;

/// <summary>A pet with its name and its quality.</summary>
public sealed class UIPetHead : Component
{
    public Text nameText = null!;
    public Text qualityText = null!;
    public Image qualityLoadImage = null!;
    public List<Picture> plateList = [];
    public UIPetFigure figure = null!;

    public void Show(PetInfo row)
    {
        nameText.Show(row.nameId);
        qualityText.text = EquipmentDataMgr.GetEquipmentTitleName((int)row.quality, row.childQua);
        // Plates stand in order of quality, beginning with White at 0.
        qualityLoadImage.picture = plateList[row.quality - Enums.PetQuality.White];
        figure.Show(row.petId);
    }
}
