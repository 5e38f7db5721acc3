namespace Tovik.Game;

/// <summary>A way to open a chest of the shop: for nothing, for a video, with its keys or for diamonds.</summary>
public readonly record struct ChestWay(BoxInfo Box, ChestOpening Opening, bool UsesKey = false)
{
    private const int Diamond = (int)Enums.CurrencyType.Diamond;

    public int Count => Opening == ChestOpening.Ten ? 10 : 1;

    public Price Price => Opening switch
    {
        ChestOpening.Free => Price.Free,
        ChestOpening.Video => Price.Video(Box.boxId == BoxInfo.Silver ? AdLocation.SilverChest : AdLocation.GoldChest),
        _ when UsesKey => Price.Of(Box.keyId, Count),
        ChestOpening.Ten => Price.Of(Diamond, Box.buyTenPrice),
        _ => Price.Of(Diamond, Box.buyPrice),
    };

    /// <summary>How the next one is opened: for nothing as long as that goes. The guide teaches what a key is for.</summary>
    public static ChestWay One(ChestInfoC chest)
    {
        var box = ConfigAssetsMgr.Instance._boxConfig[chest.boxId];
        var hasKey = CurrencyMgr.Instance.GetTokensById(box.keyId) > 0;
        if (hasKey && box.boxId == BoxInfo.Silver && NoviceGuideDataMgr.Instance.CurGuideStep == Enums.GuideStepEnum.Shop_OpenSilverBox)
            return new(box, ChestOpening.One, true);
        if (chest.isFirstFree)
            return new(box, ChestOpening.Free);
        if (chest.IsReady)
            return new(box, ChestOpening.Video);
        // A single gold chest is never sold for diamonds.
        return new(box, ChestOpening.One, hasKey || box.boxId == BoxInfo.Gold);
    }

    public static ChestWay Ten(ChestInfoC chest)
    {
        var box = ConfigAssetsMgr.Instance._boxConfig[chest.boxId];
        return new(box, ChestOpening.Ten, CurrencyMgr.Instance.GetTokensById(box.keyId) >= 10);
    }
}
