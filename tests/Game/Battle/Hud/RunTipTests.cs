/*
 * Opens two tips of a run, the day's entries and the damage statistics, and checks their rows and
 * when they can be closed.
 */
using Tovik.Tests.Core.Screens;

namespace Tovik.Tests.Game.Battle.Hud;

public sealed class RunTipTests : ScreenWorld
{
    [Fact]
    public void The_days_entries_must_be_seen_before_they_can_be_closed()
    {
        PlayerDataMgr.Instance.buffEntryList = [9001];
        UI.ShowTip(UITipId.DailyBuffShow);
        var tip = Tip<DailyBuffShowTip>(UITipId.DailyBuffShow);
        // Closing is refused at 2.7 seconds and accepted at 2.9, once the entries have been seen.
        Live(2.7f);
        tip.Btn_OnCloseClick();
        Assert.True(UI.IsShowByTip(UITipId.DailyBuffShow));
        Live(0.2f);
        // One entry fills the first place, and the unused second one is switched off.
        Assert.Equal([true, false], tip.dailyBuffList.Select(b => b.Node.On));
        Assert.Equal(300, tip.dailyBuffList[0].Node.Area!.Offset.Y, 0.5);
        tip.Btn_OnCloseClick();
        Assert.False(UI.IsShowByTip(UITipId.DailyBuffShow));
    }

    /// <summary>
    /// The tip is opened twice, and the second opening must replace the rows, not add to them.
    /// Weapon 2 has dealt 2 * 6000 by then, hence 12.0k. It stands below the 100 of weapon 18, so
    /// the rows are not sorted by the greatest damage.
    /// </summary>
    [Fact]
    public void Each_weapon_that_dealt_damage_has_one_row()
    {
        GameInsideData.Instance.DamageStatistics(18, 100);
        for (var i = 0; i < 2; i++)
        {
            GameInsideData.Instance.DamageStatistics(2, 6000);
            UI.HideTip(UITipId.DamageStatistics);
            UI.ShowTip(UITipId.DamageStatistics);
        }
        var rows = Tip<DamageStatisticsTip>(UITipId.DamageStatistics).groupTrans.FindAll<UIDamageItem>();
        Assert.Equal(["100", "12.0k"], rows.Select(r => r.numberText.text));
    }

    private static T Tip<T>(UITipId id) where T : class => UI.uiTips.First(t => t.tip == id).Get<T>()!;
}
