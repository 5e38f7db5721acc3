/*
 * Shows the general screens and the overlay effects that belong to no single feature. The samples
 * are independent: each calls the UI or the overlay directly on whatever is open, without
 * preparing an account. Effects are brief, so most of them carry a short After of their own, which
 * decides how far the effect has played.
 */
namespace Tovik.Samples;

internal sealed class CoreSamples : FeatureSamples
{
    public override IEnumerable<Sample> All =>
    [
        new("EmptyScreen", () => UI.ShowDlg(UIDlgId.PaidLeaderboardDlg)),
        new("MaskScreen", () => UI.ShowTip(UITipId.Mask), Hidden: true),
        new("WaitingScreen", () => UI.ShowTip(UITipId.Waiting, 5)),
        new("ShowDescribeScreen", () => Tip(UITipId.ShowDescribe, new UIMgr.DescribeClass { boxTrans = Somewhere(-300, -200), describe = LanguageMgr.GetMessageByTextId(5200011) })),
        new("Effect-rewards", () => Overlay.CreateCurrencyEffect(1, Somewhere(0, 0)), 0.4f),
        new("Effect-rewards-arrive", () =>
        {
            // The tokens are added first, for the same currency 2 that the effect then carries.
            // The longer After of 1.1, against 0.4 in the sample above, shows a later moment of
            // the flight.
            CurrencyMgr.Instance.AddTokens(2, 2400, "TestPanel");
            Overlay.CreateCurrencyEffect(2, Somewhere(0, 0));
        }, 1.1f),
        new("Effect-message", () => Overlay.ShowCommonTipsEffect(null, LanguageMgr.GetMessageByTextId(2000007)), 0.4f),
        new("Effect-failure", () => Overlay.ShowCommonTipsEffect_Other(null, LanguageMgr.GetMessageByTextId(2000007)), 0.4f),
        new("Effect-warning", () => Overlay.CreateEnemyWarning(LanguageMgr.GetMessageByTextId(1022019)), 0.6f),
        new("Effect-boss", () => Overlay.CreateEnemyWarning(LanguageMgr.GetMessageByTextId(1022020)), 0.6f),
        new("Effect-goal", () => Overlay.ShowStageHintEffect(null, 1), 0.8f),
        new("Effect-entries", () =>
        {
            // Two hints are asked for in a row, so this sample shows how they share the screen.
            Overlay.ShowStageHintEffect(9003, 0);
            Overlay.ShowStageHintEffect(8004, 1);
        }),
        new("Effect-stamina", () => Overlay.CreatePowerEffect(null, 5), 0.3f),
        new("Effect-flash", () => Overlay.CreateFlashBoom(), 0.2f),
        new("Effect-marks", () =>
        {
            // The marks need a living Player and a current World, as they start from the hero's
            // node and from a node added to the scene.
            Overlay.CreateMissGo(Player.Instance.Node);
            Overlay.CreateSeckillGo(World.Current.Scene.Add(new Node("Hit") { LocalPosition = new(-12, 0, 10) }));
            Overlay.CreateBoxHint(new(-465, 300), new(0, -60, 0));
            Overlay.CreateBoxHint(new(200, 885), new(0, 15, 0));
            Overlay.UpdatePlayerHpShield(0.5f);
        }, 0.4f),
        new("Effect-item", () => Overlay.ShowPropItemDesHint(new() { boxTrans = Somewhere(-380, 200), name = LanguageMgr.GetMessageByTextId(5100003), describe = LanguageMgr.GetMessageByTextId(5200003) }), 0.4f),
        new("Effect-hits", () =>
        {
            // Eight hits with growing numbers: i = 0 gives 37 at (-14, 2, -20) with a last
            // argument of 1, and i = 7 gives 296 at (14, 2, 15) with 3.1. The flag is set for i =
            // 0, 3 and 6.
            for (var i = 0; i < 8; i++)
                Overlay.CreateEnemyHpGo(37 * (i + 1), World.Current.Scene.Add(new Node("Hit") { LocalPosition = new(i * 4 - 14, 2, i * 5 - 20) }), i % 3 == 0, 1 + i * 0.3f);
        }, 0.15f),
    ];
}
