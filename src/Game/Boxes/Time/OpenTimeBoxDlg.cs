/*
 * Plays the opening through Unboxing, which calls End when it is done; only then can the player
 * close. For more than one prop, End also shows the egg's bar and decides on isScoreEffect, which
 * Btn_OnCloseClick reads.
 */
namespace Tovik.Game;

/// <summary>A time box bursts open. What it adds to the golden egg is seen at the end.</summary>
public sealed class OpenTimeBoxDlg : UIScreen<OpenBoxInfo>
{
    private const int MostSteps = 4;
    private const float StepSeconds = 0.2f;
    private const int Score = 999;

    public Unboxing opening = null!;
    public Node closeBackGo = null!;

    /// <summary>The golden egg.</summary>
    public Node fillParentTrans = null!;
    public Image fillImage = null!;
    public Text fillText = null!;

    private OpenBoxInfo chestInfo = null!;
    private bool isScoreEffect;

    private static BoxStageDataMgr.GoldEggRecord Egg => BoxStageDataMgr.Instance.geRecord;

    public void Btn_OnCloseClick()
    {
        if (isScoreEffect)
            UIDynamicEffectMgr.Instance.CreateCurrencyEffect(Score, fillParentTrans);
        Hide();
        NoviceGuideDataMgr.Instance.GoOn();
    }

    protected override void SetParams(OpenBoxInfo info)
    {
        (chestInfo, isScoreEffect) = (info, false);
        fillParentTrans.On = closeBackGo.On = false;
        opening.Begin(info.boxId, info.propList, info.propList.Count > 1, End);
    }

    private void End()
    {
        closeBackGo.On = true;
        if (chestInfo.propList.Count <= 1)
            return;
        var tables = ConfigAssetsMgr.Instance;
        var (most, score) = (tables.GetCommonParam().PetEggMax, Egg.curGoldEggScore);
        // The score is taken to hold this box's share already, so the earlier one is worked back:
        // 120 with an addSocre of 20 gives 100.
        var before = score - tables._petBoxConfig[chestInfo.boxId].addSocre;
        fillParentTrans.On = true;
        // A pulse cut short would leave the egg enlarged, so motions stop before the scale is
        // reset.
        fillParentTrans.Stop();
        fillImage.Node.Stop();
        fillParentTrans.Scale = new(1);
        isScoreEffect = Egg.openNum == 0 || before > most;
        if (!isScoreEffect)
        {
            (fillImage.fill, fillText.text) = (1, $"{most}/{most}");
            return;
        }
        // Higher boxes fill longer, up to 4 steps. Box First + 2 takes 3 steps: 0.6 seconds of
        // filling, and six pulses of 0.1 seconds that end with it.
        var steps = Math.Clamp(chestInfo.boxId - PetBoxInfo.First + 1, 1, MostSteps);
        (fillImage.fill, fillText.text) = (Math.Clamp((float)before / most, 0, 1), $"{before}/{most}");
        fillImage.Motion().Real().FillTo(Math.Min(1, (float)score / most), steps * StepSeconds).Then(() => fillText.text = $"{score}/{most}");
        var pulse = fillParentTrans.Motion().Real();
        for (var i = 0; i < 2 * steps; i++)
            pulse = pulse.ScaleTo(1.1f, StepSeconds / 4).ScaleTo(1, StepSeconds / 4);
    }
}
