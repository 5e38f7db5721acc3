/*
 * Paints level and points of the first running pass on its menu button, again at each
 * OnPassRefreshAction while enabled, and compares with the level painted last to choose the bar's
 * motion.
 */
namespace Tovik.Game;

/// <summary>The pass on its button in the menu: level and bar. A bar that fills runs over into the next level.</summary>
public sealed class UIPassButton : Component
{
    private const float Seconds = 0.5f;

    public Image fillImage = null!;
    public Text lvText = null!;
    public Text expText = null!;

    private int shown;

    protected override void OnEnable()
    {
        PassDataMgr.Instance.OnPassRefreshAction += Refresh;
        // Zero means nothing was painted since enabling, so the first fill takes no time.
        shown = 0;
        Refresh();
    }

    protected override void OnDisable() => PassDataMgr.Instance.OnPassRefreshAction -= Refresh;

    private void Refresh()
    {
        if (PassDataMgr.Instance.GetOneActivityPass() is not (> 0 and var activity))
            return;
        var pass = PassDataMgr.Instance.GetPassRecord(activity);
        var unitExp = ConfigAssetsMgr.Instance.GetCommonParam().PassLvExp;
        var fill = pass.curExp / (float)unitExp;
        lvText.Write(pass.lv);
        expText.text = $"{pass.curExp}/{unitExp}";
        fillImage.Node.Stop();
        // From level 3 to 4 with a new fill of 0.2, the bar runs to 1, drops to 0 and climbs to
        // 0.2.
        if (shown > 0 && pass.lv > shown)
            fillImage.Motion().Real().FillTo(1, Seconds).FillTo(0, 0).FillTo(fill, Seconds);
        else
            fillImage.Motion().Real().FillTo(fill, shown > 0 ? Seconds : 0);
        shown = pass.lv;
    }
}
