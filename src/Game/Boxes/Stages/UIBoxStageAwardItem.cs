/*
 * Fills one stage's entry with its name, picture and stars, the picture being grey while the stage
 * number lies above curStageId.
 */
namespace Tovik.Game;

/// <summary>The three stars of a box stage.</summary>
public sealed class UIBoxStageAwardItem : Component
{
    public Text nameText = null!;
    public Image stageImage = null!;
    public List<UIStageAwardUnit> itemList = [];

    public void InitData(int stageId)
    {
        var tables = ConfigAssetsMgr.Instance;
        var stage = tables._boxStageConfig[stageId];
        nameText.text = StageText.Numbered(stageId, stage);
        (stageImage.picture, stageImage.grey) = (tables._chapterIconConfig.GetSprite(stage.iconName), stageId > BoxStageDataMgr.Instance.curStageId);
        // Take keeps the index inside itemList when the table holds more stars than there are
        // units.
        foreach (var (at, star) in tables._boxStageRewardConfig.GetInfoList(stageId).Take(itemList.Count).Index())
            itemList[at].InitData(star);
    }
}
