/*
 * Carries a run's result to the server and holds the way home meanwhile. Report keeps the result
 * first, then calls OnResultAction, which sends what is kept; the answer leads to Grant or to the
 * Failed state. MayLeave calls the same delegate for another try. Changes of state go through
 * Enter, which also redraws the text.
 */
namespace Tovik.Game;

// Nothing is won before the server has accepted the report. Until then the buttons send it again, and the fourth press gives up.
public sealed partial class ResultDlg
{
    private const int Tries = 3;
    private const int SavingText = 9502022;
    private const int NotSavedText = 9502023;
    private const int LastTryText = 9502024;

    /// <summary>Stands where the rewards will be.</summary>
    public Text reportText = null!;

    private Action OnResultAction = null!;
    private ReportState resultState;
    private int clickNum;

    private enum ReportState { Sent, Accepted, Failed }

    private void Report(bool isSuccess, int seconds)
    {
        var (run, options) = (GameInsideData.Instance, TovikOptionsMgr.Instance);
        // Read once here and captured by Grant, so a late answer still books the numbers of this
        // run.
        var (stage, wave, kills, rewards) = (curChapter, EnemySpawnerMgr.Instance.GetWaveId(), run.KillEnemyNumber, Rewards(isSuccess));
        RunReport.Keep(ServerSystem.Result(seconds, kills, wave, stage, rewards, isSuccess, fightType: 1, maxChallenge: 0, run.KillBossNumber,
            LevelOf(Enums.TovikOptionsType.Region), LevelOf(Enums.TovikOptionsType.SurroundGuard), LevelOf(Enums.TovikOptionsType.BoringCrown), options.GameInsideSkillList()));
        itemList.Clear();
        clickNum = 0;
        OnResultAction = () =>
        {
            Enter(ReportState.Sent);
            RunReport.SendKept(Grant, () => Enter(ReportState.Failed));
        };
        OnResultAction();

        int LevelOf(Enums.TovikOptionsType type) => options.GetSkillNumByType((int)type);

        void Grant()
        {
            foreach (var item in rewards)
                ProbabilityDropMgr.Instance.ItemObtain(item, "Result_Normal");
            PlayerDataMgr.Instance.ChapterResult(stage, wave, seconds, kills, isSuccess);
            options.UnlockedSkillList();
            Enter(ReportState.Accepted);
            // The booking above is done even if the dialog has stopped; only showing the rewards
            // depends on it.
            if (Running)
                ShowRewards(rewards);
        }
    }

    private bool MayLeave()
    {
        // Before acceptance, presses 1 to 3 raise clickNum from 0 to 3 and return false; the
        // fourth finds 3 and leaves, dropping the kept result.
        if (resultState == ReportState.Accepted || clickNum >= Tries)
        {
            RunReport.Forget();
            return true;
        }
        clickNum++;
        // While an answer is still due nothing is sent twice; the press only counts and refreshes
        // the text.
        if (resultState == ReportState.Failed)
            OnResultAction();
        else
            Enter(resultState);
        return false;
    }

    private void Enter(ReportState state)
    {
        resultState = state;
        reportText.Node.On = state != ReportState.Accepted;
        // The count goes before the state: after the third press LastTryText stands even while
        // sending.
        reportText.text = LanguageMgr.GetMessageByTextId(clickNum >= Tries ? LastTryText : state == ReportState.Sent ? SavingText : NotSavedText);
    }
}
