/*
 * Shows the collected points against the number that a reward needs, and claims the reward on a
 * press. Both numbers are read afresh from the shop data and the config each time. Refresh runs on
 * enable, on shop changes and as a callback of the claim; too few points end in a refusal without
 * a request.
 */
namespace Tovik.Game;

/// <summary>The points that every chest brings. A full bar is a super piece.</summary>
public sealed class UIBoxScoreExchange : Component
{
    private const int PointsText = 9610112;

    public Text exchangeText = null!;
    public Image fiilImage = null!;
    public Node effectGo = null!;
    public Node redPointGo = null!;

    private static int MaxNum => ConfigAssetsMgr.Instance.GetCommonParam().EqptExchangeValue;

    private static int CurNum => ShopDataMgr.Instance.boxScoreAccumulate;

    public void Btn_OnGetAwardClick()
    {
        if (CurNum < MaxNum)
        {
            exchangeText.Node.Shake();
            Toast.Refuse(LanguageMgr.Format(PointsText, MaxNum));
            Debugger.Log($"积分不足：{CurNum}");
            return;
        }
        Claims.Take(this, ServerSystem.BoxScore_Reward(), "EquipmentExchange", reply =>
        {
            ShopDataMgr.Instance.LoadingBpxScoreData(reply.boxScore);
            // Matches only a list with at least one item, so a reply without a piece reports
            // nothing.
            if (reply.addItems is [var piece, ..])
                TAStatisticsControl.Instance.DoStatistics_GoldEquipmentExchange($"{piece.id}");
        }, Refresh, won =>
        {
            if (won.Count > 0)
                UIMgr.Instance.ShowTip(UITipId.GoldEquipmentShow, won[0]);
        });
    }

    protected override void OnEnable()
    {
        ShopDataMgr.Instance.OnShopChange += Refresh;
        Refresh();
    }

    protected override void OnDisable() => ShopDataMgr.Instance.OnShopChange -= Refresh;

    private void Refresh()
    {
        exchangeText.text = $"{CurNum}/{MaxNum}";
        // The cast avoids whole-number division: with a maximum of 1000, 450 points fill 0.45 of
        // the bar, and 1200 are capped at 1 though the text shows 1200/1000.
        fiilImage.fill = Math.Min(1, (float)CurNum / MaxNum);
        effectGo.On = redPointGo.On = CurNum >= MaxNum;
    }
}
