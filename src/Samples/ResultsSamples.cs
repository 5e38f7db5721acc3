/*
 * Lists samples of the screens that end or interrupt a run. End and Fall prepare the account, then
 * let Begin start a run and tick the world past its opening. End fills in the run's figures, ends
 * the game and shows the result, while Fall strikes the player down and leaves the rest to the
 * game. Account changes that a run depends on come before Begin.
 */
using Tovik.Server;
using static Tovik.Tables.Enums;

namespace Tovik.Samples;

internal sealed class ResultsSamples : FeatureSamples
{
    public override IEnumerable<Sample> All =>
    [
        new("ResultScreen-won", () => End(true, 5, StageType.Normal), 2.5f),
        new("ResultScreen-lost", () => End(false, 5, StageType.Normal), 2.5f),
        new("ResultScreen-daily", () =>
        {
            SampleAccount.Reach(12);
            // The stage is asked of the server after Reach, since the day's challenge is looked up
            // for the account as it then stands.
            End(true, SampleAccount.Look(turn => DailyChallenge.StageOn(turn, turn.Today).stageId), StageType.DailyChallenge);
        }, 2.5f),
        new("ResultScreen-piggy", () =>
        {
            // With the testers' button to the damage of each weapon.
            CommonParam.isOpenTest = true;
            SampleAccount.Reach(12);
            End(true, 11, StageType.Normal);
            ShopDataMgr.Instance.CalculatePiggBankAdd(5);
        }, 1.9f),
        new("ResultScreen-boxes", () => End(true, 1, StageType.BoxStage), 2.5f),
        new("ResultScreen-not-saved", () =>
        {
            // Takes the place of the handler set at login. End can still change the account,
            // because SampleAccount works on the server's realm directly and not through Http.
            Http.Use(new Silence());
            End(true, 5, StageType.Normal);
        }, 2.5f),
        new("ReviveScreen", () => Fall(StageType.Normal, stones: 2), 2.5f),
        new("ReviveScreen-short", () => Fall(StageType.DailyChallenge, stones: 0), 2.5f),
        new("PauseScreen", () =>
        {
            foreach (var option in (int[])[1, 1, 5, 101, 103, 103])
                TovikOptionsMgr.Instance.ChooseTovikOption(option);
            UI.ShowDlg(UIDlgId.Pause);
        }),
    ];

    private static void End(bool isWon, int stageId, StageType type)
    {
        // Empty outside a box stage, so the loop that adds chests to the run then does nothing.
        int[] chests = type == StageType.BoxStage ? [501, 503, 502] : [];
        SampleAccount.Change(turn =>
        {
            turn.Of<Stages>().Reach(turn, 5);
            turn.Of<Stages>().RecordOf(5).maxSeconds = 171;
            // The server's run gets the same chests that the client's run is given below; the two
            // have to agree.
            if (type == StageType.BoxStage)
                turn.Of<BoxStages>().BeginRun(turn, stageId, chests);
        });
        var run = Begin(stageId, type);
        SampleAccount.Vip(2);
        Array.ForEach(chests, run.AddBoxList);
        run.FastPassGetBox();
        run.AddGameGold(236);
        run.DamageStatistics((int)WeaponType.Region, 84_200);
        if (type != StageType.BoxStage)
            run.AddPropItem(new() { itemId = 3, number = 3 });
        // Kills are counted one call at a time, so 842 calls give 842 kills.
        for (var i = 0; i < 842; i++)
            run.AddKillEnemyNumber();
        // A won run stands at the full target time, a lost one at 62 percent of it: 186 of 300
        // seconds, for example.
        EnemySpawnerMgr.Instance.timer = EnemySpawnerMgr.Instance.GetPlayTargetTime() * (isWon ? 1 : 0.62f);
        GameManager.Instance.GameOver();
        UI.ShowDlg(UIDlgId.Result, isWon);
    }

    private static void Fall(StageType type, int stones)
    {
        SampleAccount.Reach(5);
        SampleAccount.Give(((int)CurrencyType.ReviveStone, stones));
        Begin(1, type);
        // No dialog is opened here; the revive screen is the game's own answer to the blow, which
        // is why its samples wait 2.5 seconds.
        Player.Instance.CutHp(1_000_000, null, false);
    }

    /// <summary>
    /// Starts a run on a cleared scene and returns it. The seven seconds are simulated in about 210
    /// steps of 1/30 second, without waiting in real time.
    /// </summary>
    private static GameInsideData Begin(int stageId, StageType type)
    {
        var run = GameInsideData.Instance;
        run.ClearScene();
        run.InitData(stageId, type);
        // Until the banners of the start have gone.
        for (var time = 0f; time < 7; time += 1 / 30f)
            World.Current.Tick(1 / 30f);
        // Removes what opened during those seconds, so that it doesn't lie over the caller's
        // screen.
        UI.HideAllDlgAndTip();
        return run;
    }

    /// <summary>A server whose every answer is empty.</summary>
    private sealed class Silence : HttpMessageHandler
    {
        /// <summary>
        /// A default response has status 200 and no content, so the request itself succeeds but
        /// brings no reply. A new one is made per request, as a response may be disposed after
        /// reading.
        /// </summary>
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) => Task.FromResult(new HttpResponseMessage());
    }
}
