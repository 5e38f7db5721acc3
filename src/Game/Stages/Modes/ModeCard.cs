/*
 * Shows or hides a mode's lock and its reason, on enabling and again whenever the language
 * changes.
 */
namespace Tovik.Game;

/// <summary>The card of a special mode, with its lock.</summary>
public sealed class ModeCard : Component
{
    /// <summary>
    /// Counts from 1; SpecialMode.Of throws for an id outside its table.
    /// </summary>
    public int modeId;
    public Node lockGo = null!;
    public Text lockText = null!;

    protected override void OnEnable()
    {
        LanguageMgr.Instance.RefreshTextEvent += Refresh;
        Refresh();
    }

    protected override void OnDisable() => LanguageMgr.Instance.RefreshTextEvent -= Refresh;

    private void Refresh()
    {
        var obstacle = SpecialMode.Of(modeId).Obstacle;
        (lockGo.On, lockText.text) = (obstacle != null, obstacle ?? "");
    }
}
