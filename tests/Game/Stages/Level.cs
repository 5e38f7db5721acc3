using System.Numerics;
using Tovik.Samples;
using Tovik.Server;

namespace Tovik.Tests.Game.Levels;

/// <summary>What a finger does on the Level tab, and what the player sees there.</summary>
internal static class Level
{
    public static UIMgr UI => UIMgr.Instance;
    public static PlayerDataMgr Account => PlayerDataMgr.Instance;
    public static GameInsideData Run => GameInsideData.Instance;
    public static UILevelAtNormal Page => UI.Node.Find<UILevelAtNormal>()!;

    /// <summary>As the top bar has it, and as the server has it.</summary>
    public static (int Shown, int Stored) Held(int id) =>
        (id == Stamina.Id ? PowMgr.Instance.curPow : CurrencyMgr.Instance.GetTokensById(id), SampleAccount.Look(turn => turn.Ledger.Held(id)));

    public static UIChapterUnitItem Stop(int stage) => Page.Node.FindAll<UIChapterUnitItem>().First(unit => unit.StageId == stage);

    /// <summary>Moves the finger sideways from a point and lets go.</summary>
    public static void Swipe(this GameWorld game, Vector2 from, float by)
    {
        game.World.Input.Press(from);
        game.Live(GameWorld.Frame);
        game.World.Input.Move(from + new Vector2(by, 0));
        game.Live(GameWorld.Frame);
        game.World.Input.Release();
        game.Live(GameWorld.Frame);
    }

    public static void OpenMode(this GameWorld game, string card)
    {
        game.Tap("SpecialModeButton");
        game.Live(0.3f);
        game.Tap(card);
        game.Live(0.3f);
    }

    /// <summary>Ends the run as a win or a defeat, and comes home.</summary>
    public static void End(this GameWorld game, bool wins)
    {
        game.Until(() => GameTime.Scale > 0 && !UI.IsHaveDlgOrTip());
        if (wins)
            EnemySpawnerMgr.Instance.FastPass();
        else
            EnemySpawnerMgr.Instance.ResultClick(false);
        game.Live(4);
        game.Through("return");
    }

    public static void CloseRewards(this GameWorld game)
    {
        game.Until(() => UI.IsShowByTip(UITipId.Award));
        game.Until(() => !UI.IsShowByTip(UITipId.Award), each: () => game.Tap(new Vector2(0, -740)));
        // A second tap would still mean the reward.
        game.Live(0.35f);
    }
}
