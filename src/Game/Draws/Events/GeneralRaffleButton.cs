/*
 * Dresses a menu button for the event raffle that stands at its place among those running, and
 * does so again whenever GeneralRaffleDataMgr tells of a change while the button is enabled.
 */
namespace Tovik.Game;

/// <summary>The menu's button of an event raffle wears the name and the picture of whichever runs.</summary>
public sealed class GeneralRaffleButton : Component
{
    public int raffleDictionaryId;

    private static GeneralRaffleDataMgr Data => GeneralRaffleDataMgr.Instance;

    protected override void OnEnable()
    {
        Data.OnGeneralRaffleRefreshAction += Refresh;
        Refresh();
    }

    protected override void OnDisable() => Data.OnGeneralRaffleRefreshAction -= Refresh;

    private void Refresh()
    {
        // Without a row for the id, the button keeps the name and picture it had.
        if (ConfigAssetsMgr.Instance._GeneralRaffleConfig.GetInfo(Data.GetActivityRaffleIdById(raffleDictionaryId)) is not { } raffle)
            return;
        var button = Get<UIButtonStorageItem>()!;
        button.iconImage.picture = ConfigAssetsMgr.Instance._OtherSpriteConfig.GetSprite(raffle.iconName);
        button.nameText.Show(raffle.nameId);
    }
}
