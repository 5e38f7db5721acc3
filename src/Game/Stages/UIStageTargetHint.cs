/*
 * Fills the hint with a stage's survival time, read from the start time of its end wave.
 */
namespace Tovik.Game;

/// <summary>Tells how many minutes a stage must be survived.</summary>
public sealed class UIStageTargetHint : Component, IBanner
{
    private const int SurviveText = 1022017;

    public Text hintText = null!;

    public void InitData(int stageId)
    {
        var tables = ConfigAssetsMgr.Instance;
        var stage = tables.StagesOf(GameInsideData.Instance.GetCurStageType).GetInfo(stageId)!;
        // A start time of 330 gives 5.5 and so 6 minutes; 270 gives 4.5 and so 4, since halves
        // round to the even number.
        var minutes = (int)MathF.Round(tables._waveEnemyConfig.GetInfo(stage.endWaveId)!.startRunTime / 60f);
        hintText.text = LanguageMgr.Format(SurviveText, minutes);
    }
}
