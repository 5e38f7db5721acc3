namespace Tovik.Game;

/// <summary>The stage on which something great is presented: a large picture before the light of its quality.</summary>
public abstract class AwardShowPanel : Component
{
    public Text qualityText = null!;
    public Text nameText = null!;
    public Image qualityImage = null!;
    public Image iconImage = null!;

    /// <summary>The pieces that a copy was turned into.</summary>
    public Image pieceImage = null!;
    public Text numberText = null!;
    public List<QualityBgData> qualityDataList = [];

    protected void Show(int quality, int nameId, Picture? icon)
    {
        qualityText.text = EquipmentDataMgr.GetEquipmentTitleName(quality, 0);
        nameText.text = LanguageMgr.GetMessageByTextId(nameId);
        foreach (var data in qualityDataList)
        {
            data.bgGo.On = (int)data.quality == quality;
            if (data.bgGo.On)
                qualityImage.picture = data.titleSp;
        }
        if (icon != null)
            iconImage.picture = icon;
    }

    protected void ShowPieces(int pieceId, int number)
    {
        pieceImage.picture = ItemFace.IconOf(pieceId);
        numberText.text = $"x{number}";
    }

    /// <summary>The light and the plate of a quality.</summary>
    public sealed class QualityBgData
    {
        public Enums.PropQuality quality;
        public Node bgGo = null!;
        public Picture titleSp = null!;
    }
}
