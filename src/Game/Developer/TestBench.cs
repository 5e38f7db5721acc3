namespace Tovik.Game;

/// <summary>The page on which the developers' test components stand.</summary>
public sealed class TestBench : Component
{
    /// <summary>Opens it above a running game, where purchases have a server.</summary>
    public static void Open()
    {
        // Below the tips, which a purchase opens.
        var page = Library.Template("TestBenchScreen").Make(UIMgr.Instance.Node);
        page.Index = UIMgr.Instance.uiTips[0].Node.Index;
    }

    public void Btn_OnSkinClick(int id) => ChangeSkinMgr.Instance.ChangeSkinId(id);

    public void Btn_OnCloseClick() => Node.Destroy();
}
