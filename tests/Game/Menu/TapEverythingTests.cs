using System.Numerics;
using Tovik.Samples;

namespace Tovik.Tests.Game.Menu;

/// <summary>A curious player taps whatever he sees in the menu, and whatever that brings up.</summary>
[Trait("Category", "Slow")]
public sealed class TapEverythingTests : MenuTest
{
    /// <summary>So many cells of a list stand for the rest.</summary>
    private const int Alike = 3;

    /// <summary>What may be chosen already, a switch, a field to type into, and an empty place on a bench.</summary>
    private static readonly string[] Mute = ["Btn_OnSelectClick", "Btn_OnSeleceAvatarTypeClick(1)", "LevelTab", "SwitchClick", "nameField", "registField", "/place"];

    [Theory]
    [InlineData(1)]
    [InlineData(7)]
    [InlineData(16)]
    [InlineData(30)]
    public void Each_tap_opens_a_finished_screen_or_says_why_not(int stage)
    {
        using var game = GameWorld.Menu(stage, has: Grown.At(stage).Equip + (Action<Tovik.Server.Turn>)Audit.Prepare);
        var audit = new Audit(game);
        LanguageMgr.Instance.SetLanguageById(Enums.LanguageType.Vietnamese);
        var (routes, known, faults) = (new Queue<string[]>([[]]), new HashSet<string>(), new List<string>());
        var taps = 0;
        while (routes.TryDequeue(out var route))
        {
            GoHome(game);
            if (Follow(game, route) is not { } hasAnswered)
                continue;
            taps++;
            if (!hasAnswered && !Mute.Any(route[^1].Contains))
                faults.Add($"nothing happens: {route[^1]}");
            faults.AddRange(UI.uiDlgs.Where(dialog => dialog.isFrame && dialog.Node.Active).Select(dialog => $"{dialog.dlg} is an empty frame"));
            faults.AddRange(UI.uiTips.Where(tip => tip.isFrame && tip.Node.Active).Select(tip => $"{tip.tip} is an empty frame"));
            faults.AddRange(game.Words.Where(words => words.Contains('{')).Select(words => $"a gap is left in \"{words}\""));
            if (!MainWindow.IsShown || RunGate.Instance!.IsBusy)
                continue;
            if (SDKControl.Instance.isPlayAd)
                game.Until(() => !SDKControl.Instance.isPlayAd);
            foreach (var name in Targets(game).Keys.Where(known.Add))
                routes.Enqueue([.. route, name]);
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults.Distinct()));
        Assert.True(taps > 60, $"only {taps} taps");
        GoHome(game);
        audit.Close();
    }

    private static void GoHome(GameWorld game)
    {
        PlayerDataMgr.Instance.SelectChapter(PlayerDataMgr.Instance.curChapterId);
        SampleMenu.Open();
        game.Tap("LevelTab");
        // Until the last message has faded.
        game.Live(2.5f);
    }

    /// <summary>Whether the last tap changed what is seen. Null if an earlier visit has used the way up, as with a chest.</summary>
    private static bool? Follow(GameWorld game, string[] route)
    {
        var hasAnswered = true;
        foreach (var name in route)
        {
            if (!Targets(game).TryGetValue(name, out var point))
                return null;
            var before = Look(game);
            game.Tap(point);
            hasAnswered = false;
            game.Live(1.2f, () => hasAnswered = hasAnswered || Look(game) != before);
        }
        return hasAnswered;
    }

    /// <summary>Without the clocks, which run by themselves, but with the caret of a line that is written in.</summary>
    private static string Look(GameWorld game) => string.Join('\n', game.Words.Where(words => words is not [.., ':', >= '0' and <= '9', _])
        .Concat(Targets(game).Keys).Concat(UI.Node.FindAll<InputField>().Where(field => field.Writing).Select(field => field.Node.Path)));

    /// <summary>What a finger reaches, and where.</summary>
    private static Dictionary<string, Vector2> Targets(GameWorld game)
    {
        var (found, half) = (new Dictionary<string, Vector2>(), game.World.Display.Canvas / 2);
        foreach (var widget in game.World.Canvases.Walk().ToArray().Select(seen => seen.Widget).Where(widget => widget.touch))
        {
            var point = widget.Node.Area!.Middle;
            if (Taker(widget.Node) is not { } node || node.Get<Button>() is { usable: false } || Vector2.Clamp(point, -half, half) != point || found.ContainsValue(point) || Taker(game.World.Pointer.Top(point)?.Node) != node)
                continue;
            if (Enumerable.Range(1, Alike).Select(place => $"{node.Path} {node.Get<Button>()?.click} #{place}").FirstOrDefault(name => !found.ContainsKey(name)) is { } free)
                found[free] = point;
        }
        return found;
    }

    private static Node? Taker(Node? node) => node == null || node.Components.Any(component => component is IClick) ? node : Taker(node.Parent);
}
