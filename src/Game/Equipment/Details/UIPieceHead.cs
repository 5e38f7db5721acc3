/*
 * Draws name, quality, step and value from plain arguments and remembers none of them; of the
 * attack and hp icons just one is lit.
 */
namespace Tovik.Game;

/// <summary>The top of a card about a piece or a rune: name, quality and value.</summary>
public sealed class UIPieceHead : Component
{
    public Image quaImage = null!;
    public List<Picture> plateList = [];
    public Text quaText = null!;
    public Text nameText = null!;
    public Node attackGo = null!;
    public Node hpGo = null!;
    public Text numberText = null!;

    public void Show(int nameId, Enums.EquipmentQuality quality, int step, bool isAttack, int value)
    {
        // The plates must be listed from White upward without gaps: White takes index 0, the next
        // quality index 1.
        quaImage.picture = plateList[quality - Enums.EquipmentQuality.White];
        quaText.text = EquipmentDataMgr.GetEquipmentTitleName((int)quality, step);
        nameText.Show(nameId);
        attackGo.On = isAttack;
        hpGo.On = !isAttack;
        numberText.text = "+" + Common.ConvertIntToString(value);
    }
}
