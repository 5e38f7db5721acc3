/*
 * Fills a cell with one relic: ShowRelic looks the id up in AltarDataMgr and copies the row into
 * texts and images, so a changed level is seen only after another call.
 */
namespace Tovik.Game;

/// <summary>A relic at the level that it has: picture, name, quality, energy and skill.</summary>
public class RelicFace : ItemFace
{
    public Text nameText = null!;
    public Text lvText = null!;
    public Image quaImage = null!;
    public Text quaText = null!;
    public Text bluePowerText = null!;
    public Text skillText = null!;

    /// <summary>
    /// Spread into an object array, each parameter is an argument of its own.
    /// </summary>
    public static string SkillOf(RelicsInfo row) => LanguageMgr.Format(row.desId, [.. row.skillParams.Cast<object>()]);

    public void ShowRelic(int relicsId)
    {
        var row = AltarDataMgr.Instance.RowOf(relicsId);
        ShowItem(relicsId);
        nameText.Show(row.nameId);
        lvText.text = "Lv." + row.lv;
        quaImage.color = SpriteResoursControl.Instance.GetEquipmentColor_2((Enums.EquipmentQuality)row.quality);
        quaText.text = EquipmentDataMgr.GetEquipmentTitleName(row.quality, 0);
        bluePowerText.Write(row.bluePower);
        // The parent is switched, so what stands around the number goes with it.
        bluePowerText.Node.Parent!.On = row.type == Enums.RelicsType.Active;
        skillText.text = SkillOf(row);
    }
}
