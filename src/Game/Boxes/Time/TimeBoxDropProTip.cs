/*
 * Draws the way to the sure box from the player's own count, and the chances from the drop table
 * of the stage it is opened with.
 */
namespace Tovik.Game;

/// <summary>Which boxes a stage drops, and how near the sure one is.</summary>
public sealed class TimeBoxDropProTip : UIScreen<int>
{
    private const int SureText = 6000014;
    private const int LaterSureText = 6000015;

    public Image guaranteeIcon = null!;
    public Image fillImage = null!;
    public Text fillText = null!;
    public Text mesText = null!;

    /// <summary>From the first box up.</summary>
    public List<BoxChance> proList = [];

    protected override void SetParams(int stageId)
    {
        var (tables, boxes) = (ConfigAssetsMgr.Instance, BoxStageDataMgr.Instance);
        var (sure, left) = (boxes.GetGuaranteeBoxId, boxes.GetGuaranteeBoxFillCount);
        var times = tables._petBoxConfig[sure].guaranteeTimes;
        guaranteeIcon.picture = ItemFace.IconOf(sure);
        // The count runs down: with times 10 and 3 left, the bar stands at 0.7 and the text says
        // 7/10.
        fillImage.fill = (float)(times - left) / times;
        fillText.text = $"{times - left}/{times}";
        mesText.text = LanguageMgr.Format(sure == SureBox.First ? SureText : LaterSureText, left);
        var drops = tables._probabilityConfig[tables._boxStageConfig.GetInfo(stageId)!.boxStageDropId].content.itemList;
        var sum = drops.Sum(item => (double)item.weight);
        // A chance is the box's share of all weights: 30 of 120 gives "25". A box that isn't in
        // the table, or rounds to "0", is hidden by BoxChance.
        for (var i = 0; i < proList.Count; i++)
            proList[i].Show($"{100 * (drops.Find(item => item.itemId == PetBoxInfo.First + i)?.weight ?? 0) / sum:0.#}");
    }
}
