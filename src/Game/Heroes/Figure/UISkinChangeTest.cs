namespace Tovik.Game;

/// <summary>For testers: buttons that change the skin of the previews, and one preview.</summary>
public sealed class UISkinChangeTest : Component
{
    public UIHeroFigure figure = null!;

    public void Btn_OnSkinChangClick(int id) => ChangeSkinMgr.Instance.ChangeSkinId(id);

    protected override void OnEnable()
    {
        ChangeSkinMgr.Instance.OnChangeSkinClick += figure.Show;
        figure.Show(PlayerDataMgr.Instance.CurSkinId);
    }

    protected override void OnDisable() => ChangeSkinMgr.Instance.OnChangeSkinClick -= figure.Show;
}
