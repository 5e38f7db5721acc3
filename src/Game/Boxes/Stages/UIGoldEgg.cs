namespace Tovik.Game;

/// <summary>The golden egg: grey, filled with each box, and restless once it is full.</summary>
public sealed class UIGoldEgg : Component
{
    private const string Restless = "Tremble";

    public Image fillImage = null!;

    /// <summary>"62/250"; a full or opened egg shows no more than fits in.</summary>
    public static string Filled => $"{(Egg.openNum > 0 ? Most : Math.Min(Egg.curGoldEggScore, Most))}/{Most}";

    private static int Most => ConfigAssetsMgr.Instance.GetCommonParam().PetEggMax;

    private static BoxStageDataMgr.GoldEggRecord Egg => BoxStageDataMgr.Instance.geRecord;

    private static float Share => Egg.openNum > 0 ? 1 : Math.Min(1, (float)Egg.curGoldEggScore / Most);

    public void Refresh()
    {
        fillImage.fill = Share;
        if (BoxStageDataMgr.Instance.IsEggReady())
            Get<Animator>()!.CrossFade(Restless);
        else
            Get<Animator>()!.Stop();
    }
}
