namespace Tovik.Game;

/// <summary>Puts the newest tables and templates in place of the built-in ones, and downloads them when the server has newer ones.</summary>
public sealed class HotUpdate
{
    private const int Downloads = 2;

    private string OSS_URL = "";

    public static HotUpdate Instance => Global.Of<HotUpdate>();

    private static TAStatisticsControl Analytics => TAStatisticsControl.Instance;

    public void SetOSSURL(Enums.PublisherType pType, Enums.CDNUrlType cdnType, bool isAduit)
    {
        var bases = CommonParam.CDNURL[pType];
        OSS_URL = (isAduit ? bases.Audit : bases.Of(cdnType)) + Addresses.Bundles;
        if (isAduit)
            Debugger.LogError($"{pType} - 提审服CDN");
        else
            Debugger.Log($"{pType} - {(cdnType == Enums.CDNUrlType.Product ? "正式服CDN" : "测试服CDN")}");
    }

    /// <summary>Tells at its end whether every download that was needed has arrived. It can be repeated.</summary>
    /// <param name="versionId">The version in which the server has the listed bundles.</param>
    /// <param name="localVersionId">That of the built-in content.</param>
    public void LoadAssets(Action<bool> cb, string versionId, int localVersionId, IReadOnlyList<string> list) =>
        RoutineHost.Instance.Run(VersionCheckNew(cb, versionId, localVersionId, list));

    private IEnumerator<Wait> VersionCheckNew(Action<bool> cb, string versionId, int builtIn, IReadOnlyList<string> list)
    {
        EnterStage("HotUpdateCheck_Start");
        ConfigAssetsMgr.Instance.UseBuiltIn();
        var (arrived, opened) = (true, true);
        var bundles = Release.Bundles.Select(name => new CachedBundle(name, AppData.Instance.assetCacheList)).ToList();
        foreach (var bundle in bundles)
        {
            var offered = list.Contains(bundle.Name) ? CachedBundle.VersionOf(versionId) : 0;
            if (bundle.Version > builtIn && bundle.Version >= offered)
                bundle.OpenKept();
            if (offered <= builtIn)
                continue;
            // What came damaged gets one more chance; after that the built-in content has to do.
            for (var tries = 0; tries < Downloads && bundle.Version < offered; tries++)
            {
                var began = World.Current.Clock.RealNow;
                var request = Http.Begin($"{OSS_URL}/{bundle.Name}");
                yield return Wait.Until(request);
                Analytics.DoStatistics_HotUpdate($"{offered}", (int)(World.Current.Clock.RealNow - began), request.Error == null ? "Success" : "Defeated", bundle.Name);
                if (request.Error != null)
                {
                    Debugger.LogError($"{request.Url}: {request.Error}");
                    arrived = false;
                    break;
                }
                bundle.Take(request.Bytes, offered);
            }
            opened &= bundle.Version >= offered;
        }
        AppData.Instance.assetCacheList = [.. bundles.Select(bundle => bundle.Entry)];
        if (opened)
            AppData.Instance.assetVersionId = versionId;
        AppData.SaveData();
        EnterStage("HotUpdateCheck_Over_" + (arrived ? "TRUE" : "FALSE"));
        AssetInstanceInit();
        Analytics.SetSuperProperties();
        cb(arrived);
    }

    /// <summary>The managers of the account need no call: the login that follows makes them anew.</summary>
    private static void AssetInstanceInit() => LanguageMgr.Instance.LoadingConfigData();

    private static void EnterStage(string stage)
    {
        if (AppData.Instance.enterGameTimes == 0)
            Analytics.DoStatistics_FirstStage(stage);
    }
}
