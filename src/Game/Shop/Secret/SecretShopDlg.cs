namespace Tovik.Game;

/// <summary>A merchant stops the run after a boss. His goods come from the server; without them he can still be left.</summary>
public sealed class SecretShopDlg : UIScreen<int>
{
    private const float Between = 0.07f;

    public List<UISecretShopItem> itemList = [];
    public Node speechGo = null!;

    public void Btn_OnCloseClick()
    {
        GameManager.Instance.SetTimeScale_Recover();
        GameManager.Instance.ContinueGame();
        Hide();
    }

    protected override void OnEnable()
    {
        GameManager.Instance.PauseGame();
        GameManager.Instance.SetTimeScale_Force(0);
        ShopDataMgr.Instance.ForgetSecretShop();
        speechGo.Scale = default;
        speechGo.Motion().Real().Wait(0.7f).ScaleTo(1, 0.3f).Ease(Ease.OutBack);
        TAStatisticsControl.Instance.DoStatistics_WindowShow("SecretShop");
    }

    protected override void SetParams(int stageId) => ServerSystem.GetSecrectShopData(stageId).Load(reply =>
    {
        ShopDataMgr.Instance.LoadingSecrectShopData(reply);
        foreach (var (at, goods) in itemList.Index())
            goods.Appear(at * Between);
    });
}
