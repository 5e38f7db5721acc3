/*
 * Brings up the screens of a running battle, each under the name of its sample. The data a screen
 * shows is set first and the window or tip is opened after it; the boss sample then works on the
 * open play window itself.
 */
namespace Tovik.Samples;

internal sealed class BattleSamples : FeatureSamples
{
    public override IEnumerable<Sample> All =>
    [
        new("GameContiueScreen", () =>
        {
            UI.ChangeWindow(UIWindowID.Main);
            UI.ShowTip(UITipId.GameContiue);
        }),
        new("DamageStatisticsScreen", () =>
        {
            foreach (var (weapon, damage) in ((int, int)[])[(18, 4567), (1, 123_456), (5, 88_000), (7, 1_250_000)])
                GameInsideData.Instance.DamageStatistics(weapon, damage);
            UI.ShowTip(UITipId.DamageStatistics);
        }),
        new("PlayWindowScreen", () =>
        {
            GameInsideData.Instance.AddGameGold(1284);
            UI.ChangeWindow(UIWindowID.Playing);
            Player.Instance.AddExperienceValue(45);
        }),
        new("PlayWindowScreen-boss", () =>
        {
            SampleAccount.Reach(6);
            PlayerDataMgr.Instance.insideVedioLayerId = 1;
            SampleAccount.Vip(2);
            UI.ChangeWindow(UIWindowID.Playing);
            // PlayWindow.Instance can be null, so these calls come only after ChangeWindow has put
            // the window up.
            PlayWindow.Instance!.Btn_OnSpeedChangeClick();
            PlayWindow.Instance.OnShowBossBar(true);
            PlayWindow.Instance.Introduce(Library.Template("Boss_OgreKing"));
            PlayWindow.Instance.OnRefreshBossHp(0.6f);
        }),
    ];
}
