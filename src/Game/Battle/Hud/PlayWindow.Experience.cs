namespace Tovik.Game;

// The bar at the top: the hero's experience, or the HP of the bosses while there are any.
public sealed partial class PlayWindow
{
    private const float ExperienceFill = 0.3f;
    private const float BossFill = 0.2f;

    public Node expGo = null!;
    public Image fillImage = null!;
    public Text levelText = null!;
    public Node bossGo = null!;
    public Image hpFillImage = null!;
    public Image bossFace = null!;
    public Text bossName = null!;

    private Action filled = null!;
    private Action<int> levelTaken = null!;
    private Action<int>? filledCallback;
    private Tween fillSequence;
    private Tween bossTween;
    private bool isLevelUp;

    /// <summary>
    /// Fills the bar. When it gets full the hero takes the next level, and <paramref name="cb"/> is called so that the rest
    /// of his experience fills it again; until then other calls are ignored.
    /// </summary>
    public void FillInfoShow(float percent, Action<int> cb)
    {
        if (isLevelUp)
            return;
        isLevelUp = percent >= 1;
        filledCallback = cb;
        fillSequence = fillImage.Motion().InsteadOf(fillSequence).FillTo(percent, ExperienceFill).Then(filled);
    }

    public void RefreshLevel(int level)
    {
        levelText.Write(level);
        fillImage.fill = 0;
        levelText.Node.Stop();
        levelText.Node.Motion().Real().ScaleTo(1.6f, 0.12f).ScaleTo(1, 0.25f).Ease(Ease.OutBack);
    }

    public void OnShowBossBar(bool isBoss)
    {
        ShowBars(isBoss);
        if (!isBoss)
            return;
        bossTween.Stop();
        hpFillImage.fill = 1;
    }

    /// <summary>Puts the face and the name of this boss on the bar.</summary>
    public void Introduce(Template boss)
    {
        bossFace.picture = boss.Model.Get<Enemy>()!.mode.picture;
        bossName.text = boss.Model.Get<BossBehavior>() is { nameId: > 0 } behavior ? LanguageMgr.GetMessageByTextId(behavior.nameId) : "";
    }

    public void OnRefreshBossHp(float percent) => bossTween = hpFillImage.Motion().InsteadOf(bossTween).FillTo(percent, BossFill);

    private void ShowBars(bool isBoss)
    {
        var isSeason = run.GetCurStageType == Enums.StageType.SeasonRank;
        (bossGo.On, expGo.On) = (isBoss && !isSeason, !isBoss && !isSeason);
    }

    private void Filled()
    {
        if (!isLevelUp)
            return;
        Player.Instance.IsLevelUp(levelTaken);
        isLevelUp = false;
        filledCallback?.Invoke(0);
    }
}
