/*
 * Fills the day's task counters, the pass and the sign-in calendar, then opens the dialog that
 * shows them. Board and Calendar each change the account first and show the dialog afterwards, so
 * it opens on the finished state. The pass entry makes a change of its own before Board, whose
 * counts then come on top.
 */
using Tovik.Server;
using static Tovik.Tables.Enums.TaskOverAllType;

namespace Tovik.Samples;

internal sealed class TasksSamples : FeatureSamples
{
    public override IEnumerable<Sample> All =>
    [
        new("TaskScreen", () => Board(1)),
        new("TaskScreen-pass", () =>
        {
            SampleAccount.Change(turn =>
            {
                turn.Of<Stages>().Reach(turn, 9);
                // Called for its effect, as the result is dropped: the next line takes runs[0], so
                // a run must exist by then.
                turn.Of<Schedule>().Running(turn);
                turn.Of<Passes>().runs[0].isGold = true;
                turn.Count(OffLine_Fast);
            });
            Board(1);
        }),
        new("TaskScreen-achievements", () => Board(2)),
        new("SignInScreen", () => Calendar(4, false)),
        new("SignInScreen-last", () => Calendar(7, false)),
        new("SignInScreen-done", () => Calendar(3, true)),
    ];

    /// <summary>Well into a day: two tasks are done, two are claimed, a chest waits.</summary>
    private static void Board(int tab)
    {
        SampleAccount.Change(turn =>
        {
            turn.Of<Stages>().Reach(turn, 9);
            turn.Count(EnemyKill, 3400);
            turn.Count(Result_Main, 3);
            turn.Count(PowCut, 20);
            turn.Count(Result_Success, 2);
            turn.Count(Equipment_LvUp, 1);
            turn.Count(OffLine_Normal);
            turn.Count(Video, 3);
            // The claims follow the counts within the same turn, so that they find the progress
            // already made.
            turn.Of<DailyTasks>().Claim(turn, 9);
            turn.Of<DailyTasks>().Claim(turn, 12);
            turn.Of<DailyTasks>().OpenBox(turn, 1);
        });
        SampleMenu.Open();
        UI.ShowDlg(UIDlgId.Task);
        UI.Node.Find<TaskDlg>()!.SelectBtn(tab);
    }

    private static void Calendar(int day, bool isClaimed)
    {
        SampleAccount.Change(turn => (turn.Of<SignIn>().day, turn.Of<SignIn>().isClaimed) = (day, isClaimed));
        UI.ShowDlg(UIDlgId.SignIn);
    }
}
