/*
 * Gives tests of the result page a running battle, a line whose answers can be held or lost, and
 * short steps to begin, end and click through a run. Begin replaces the running battle, End waits
 * for the result page, and Held compares the game's balance with the server's. A subclass disturbs
 * the line before it calls End.
 */
using Tovik.Samples;
using Tovik.Tests.Game.Battle;
using Tovik.Tests.Game.Online;

namespace Tovik.Tests.Game.Results;

/// <summary>A run on stage 5, on a line that can be disturbed.</summary>
public abstract class EndOfRunTest : IDisposable
{
    protected const int Gold = 2;
    protected const string LineDown = "The line is down";

    private protected readonly BattleWorld game = new(5);
    private protected readonly FlakyLine line = new();

    protected EndOfRunTest() => LanguageMgr.Instance.SetLanguageById(Enums.LanguageType.English);

    protected static Player Hero => Player.Instance;

    protected static GameInsideData Run => GameInsideData.Instance;

    protected static UIMgr UI => UIMgr.Instance;

    public void Dispose()
    {
        game.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static (int Here, int Stored) Held(int id) => (CurrencyMgr.Instance.GetTokensById(id), SampleAccount.Look(turn => turn.Ledger.Held(id)));

    /// <summary>Another run takes the place of this one.</summary>
    protected void Begin(int stageId, Enums.StageType type)
    {
        // The old scene is cleared before InitData sets up the new run, and the popups of its
        // first moments are hidden so that they do not cover the buttons.
        Run.ClearScene();
        UI.ChangeWindow(UIWindowID.None);
        Run.InitData(stageId, type);
        game.Play(0.3f);
        UI.HideAllDlgAndTip();
    }

    protected void BeginDaily()
    {
        SampleAccount.Reach(12);
        Begin(SampleAccount.Look(turn => Tovik.Server.DailyChallenge.StageOn(turn, turn.Today).stageId), Enums.StageType.DailyChallenge);
    }

    protected void End(bool isWon)
    {
        EnemySpawnerMgr.Instance.ResultClick(isWon);
        // Waits until the return button can be seen, then a little longer, so that Press can
        // follow at once.
        game.Until(() => game.Sees("return"), 5);
        game.Play(0.6f);
    }

    protected void Press(string button)
    {
        game.Tap(button);
        game.Play(1);
    }
}
