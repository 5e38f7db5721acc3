namespace Tovik.Samples;

internal sealed class RelicsSamples : FeatureSamples
{
    private const int Sun = 81101;
    private const int Crossbow = 81102;
    private const int Roar = 81104;

    public override IEnumerable<Sample> All =>
    [
        new("PlayWindowScreen-relics", () => Release([Sun, Crossbow, Roar], Crossbow, Roar), 2),
        .. Enumerable.Range(Sun, 7).Select(relic => new Sample($"PlayWindowScreen-relic{relic}", () => Release([relic], relic), relic == Roar ? 0.3f : 1.4f)),
    ];

    /// <summary>A run in which these relics are worn, and those have just been pressed.</summary>
    private static void Release(int[] worn, params int[] released)
    {
        (PlayerDataMgr.Instance.curChapterId, PlayerDataMgr.Instance.insideVedioLayerId) = (26, 3);
        AltarDataMgr.Instance.LoadingAltarLv(25);
        AltarDataMgr.Instance.LoadingData(new([.. worn.Select((relic, i) => new RelicsReply.Relic(relic, 5, AltarSlotData.FirstActive + i))]));
        var relics = RelicsSkillSys.Instance;
        relics.InitData();
        relics.AddBluePower(100, false);
        UI.ChangeWindow(UIWindowID.Playing);
        foreach (var relic in released)
            relics.ReleaseSkills(relic);
    }
}
