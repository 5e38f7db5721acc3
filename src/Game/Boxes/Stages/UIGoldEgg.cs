namespace Tovik.Game;

/// <summary>The golden egg: grey, filled with each box, and restless once it is full.</summary>
public sealed class UIGoldEgg : Component
{
    private const string Restless = "Tremble";

    public Image fillImage = null!;

    public Node shutGo = null!;

    /// <summary>Its shell, for the rest of the week in which it has hatched.</summary>
    public Node openImageGo = null!;

    /// <summary>"62/250"; a full or opened egg shows no more than fits in.</summary>
    public static string Filled => $"{(Egg.openNum > 0 ? Most : Math.Min(Egg.curGoldEggScore, Most))}/{Most}";

    private static int Most => ConfigAssetsMgr.Instance.GetCommonParam().PetEggMax;

    private static BoxStageDataMgr.GoldEggRecord Egg => BoxStageDataMgr.Instance.geRecord;

    public void Refresh()
    {
        fillImage.fill = (float)Egg.curGoldEggScore / Most;
        (shutGo.On, openImageGo.On) = (Egg.openNum == 0, Egg.openNum > 0);
        var animator = Get<Animator>()!;
        if (BoxStageDataMgr.Instance.IsEggReady())
            animator.CrossFade(Restless);
        else
        {
            animator.Rewind();
            animator.Stop();
        }
    }
}
