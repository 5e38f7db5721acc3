/*
 * Shows its button from the third stage on, as long as the ad-free perk of the monthly card isn't
 * active, and opens that card's tip on a click.
 */
namespace Tovik.Game;

/// <summary>Stands beside a video's button, and leads to the card that spares the videos.</summary>
public sealed class UIFreeAdCtrl : Component
{
    private const int FromStage = 3;

    public Node adBtnGo = null!;
    public bool isPauseGame;

    public void OnRefresh() => adBtnGo.On = PlayerDataMgr.Instance.curChapterId >= FromStage && !ShopDataMgr.Instance.IsActiveMothyCardSkill(ShopDataMgr.AdFreePerk);

    public void Btn_OnShowClick() => UIMgr.Instance.ShowTip(UITipId.HighMonthCard, isPauseGame ? "true,freeAd" : "false,freeAd");

    protected override void OnEnable()
    {
        ShopDataMgr.Instance.OnMonthCardChangeAction += OnRefresh;
        // A card change while this was disabled raised no refresh here, so the state is read anew.
        OnRefresh();
    }

    protected override void OnDisable() => ShopDataMgr.Instance.OnMonthCardChangeAction -= OnRefresh;
}
