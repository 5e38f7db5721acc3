/*
 * Switches between the daily page and the achievement page. The buttons receive the dialog in
 * OnWake; SelectBtn tells them the chosen id and turns on just the panel that belongs to it. Each
 * opening starts on the daily page.
 */
namespace Tovik.Game;

/// <summary>The board of the guild: today's tasks, and the achievements behind them.</summary>
public sealed class TaskDlg : Component
{
    public UIDailyTaskPanel dailyPanel = null!;
    public UIAchievementPanel achievementPanel = null!;
    public List<UITaskBtn> btnList = [];

    private int curSelectId;

    public void SelectBtn(int id)
    {
        if (id == curSelectId)
            return;
        curSelectId = id;
        foreach (var button in btnList)
            button.Select(id);
        dailyPanel.Node.On = id == UITaskBtn.Daily;
        achievementPanel.Node.On = id == UITaskBtn.Achievements;
    }

    public void Btn_OnCloseClick()
    {
        UIMgr.Instance.HideDlg(UIDlgId.Task);
        WindowNodeControl.Instance?.RefreshState([8]);
    }

    protected override void OnWake()
    {
        foreach (var button in btnList)
            button.InitData(this);
    }

    protected override void OnEnable()
    {
        // Clears the last choice, since SelectBtn returns early for an id that is still selected.
        curSelectId = 0;
        SelectBtn(UITaskBtn.Daily);
    }
}
