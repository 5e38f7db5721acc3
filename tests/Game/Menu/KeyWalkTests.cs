using System.Numerics;
using Tovik.Runtime.Device;
using Tovik.Samples;

namespace Tovik.Tests.Game.Menu;

/// <summary>A player without a mouse walks through every screen with the arrows alone.</summary>
[Trait("Category", "Slow")]
public sealed class KeyWalkTests : GameWorld
{
    /// <summary>Enough for the longest page.</summary>
    private const int MostSteps = 1500;

    /// <summary>So often an arrow may move a list on. Some roll by themselves, too.</summary>
    private const int MostNudges = 40;

    /// <summary>Tenths of a second in which a list has come to rest. Some never do.</summary>
    private const int MostTicks = 6;

    private static readonly Vector2[] Ways = [new(0, -1), new(1, 0), new(0, 1), new(-1, 0)];

    private readonly HashSet<Node> pressable = [];
    private readonly HashSet<Node> reached = [];
    private readonly HashSet<(Node From, Vector2 Way)> tried = [];
    private readonly Dictionary<(Node From, Vector2 Way), Node> next = [];
    private readonly HashSet<string> faults = [];
    private int nudges;

    /// <summary>One sample of each. The guide holds the highlight at what it points to, and Escape leaves it.</summary>
    public static TheoryData<string> Screens
    {
        get
        {
            Library.Open(typeof(Player).Assembly);
            return [.. Tour.Samples().Select(sample => sample.Name).Where(name => !name.StartsWith("ForceGuide") && !name.EndsWith("-guide")).DistinctBy(name => name.Split('-')[0])];
        }
    }

    private Node? At => World.Keys.Highlighted;

    [Theory]
    [MemberData(nameof(Screens))]
    public void The_arrows_reach_all_that_a_finger_can_press_and_the_highlight_is_always_in_the_picture(string name)
    {
        Tour.Prepare(World);
        // No run goes on behind it, in which the arrows would steer.
        GameManager.Instance.IsPlaying = false;
        var sample = Tour.Find(name)!;
        sample.Open();
        Live(sample.After);
        // Whoever is typing ends that first.
        World.Input.Typed = "A\n";
        Push(Ways[0]);
        var steps = 0;
        // What has come meanwhile is looked for once more.
        int known;
        do
        {
            known = reached.Count;
            tried.Clear();
            while (steps++ < MostSteps && At is { } at && Choose(at) is { } way)
                Step(at, way);
            // The cells of a long list come round again: an arrow that is held, now and then one line further right, leads out at its top.
            for (var i = 0; i < MostNudges && Missed().Any(); i++)
                Push(Ways[i % 10 == 9 ? 1 : 2]);
        }
        while (known < reached.Count && Missed().Any());
        // In a battle and on the number board the arrows steer.
        if (reached.Count > 0)
            faults.UnionWith(Missed().Select(node => $"{Name(node)} is never reached"));
        Errors.Clear();
        Assert.True(faults.Count == 0, string.Join('\n', faults.Order(StringComparer.Ordinal)));
    }

    /// <summary>The pages of the map have buttons that turn them.</summary>
    private IEnumerable<Node> Missed() => pressable.Where(node => !reached.Contains(node) && node.Exists() && node.Active && node.Get<Button>() is not { usable: false } && (InPicture(node, World.Canvases.Walk()) || node.Up<ScrollView>() is { } list && list.Get<UIChapterScroller>() == null));

    private void Step(Node at, Vector2 way)
    {
        var before = Scrolled(at);
        Push(way);
        if (At is { } there && there != at)
            next[(at, way)] = there;
        // A list goes on as long as it moves.
        if (At != at || Scrolled(at) == before || ++nudges > MostNudges)
        {
            tried.Add((at, way));
            nudges = 0;
        }
    }

    private static Vector2 Scrolled(Node at) => at.Up<ScrollView>() is { } list ? list.content!.Area!.Offset + (list.Node.Parent is { } around ? Scrolled(around) : default) : default;

    /// <summary>An arrow that was not pressed here yet, or the way to the nearest place that has one.</summary>
    private Vector2? Choose(Node at)
    {
        var (queue, first) = (new Queue<Node>([at]), new Dictionary<Node, Vector2> { [at] = default });
        while (queue.TryDequeue(out var node))
            foreach (var way in Ways)
            {
                if (!tried.Contains((node, way)))
                    return node == at ? way : first[node];
                if (next.TryGetValue((node, way), out var there) && there.Exists() && there.Active && first.TryAdd(there, node == at ? way : first[node]))
                    queue.Enqueue(there);
            }
        return null;
    }

    private void Push(Vector2 way)
    {
        World.Input.Stick = way;
        Tick(0.05f);
        World.Input.Stick = Vector2.Zero;
        // A list glides on until it shows what the highlight has come to.
        var ticks = 0;
        Vector2? place;
        do
        {
            place = At?.Area!.Middle;
            Tick(0.1f);
        }
        while (At?.Area!.Middle != place && ++ticks < MostTicks);
        Look();
        if (At is not { } at)
            return;
        reached.Add(at);
        if (at.Get<ScrollView>() == null && !InPicture(at, World.Canvases.Walk()))
            faults.Add($"{Name(at)} is highlighted out of the picture");
    }

    private void Look()
    {
        var seen = World.Canvases.Walk();
        var corner = Pointer.Top(seen, -World.Display.Canvas / 2)?.Node;
        for (var i = seen.Length - 1; i >= 0; i--)
        {
            var node = seen[i].Widget.Node;
            if (seen[i].Widget.touch && Taker(node) is { } taker && !IsWhole(taker) && taker.Get<Button>() is not { usable: false } && !pressable.Contains(taker) && InPicture(taker, seen))
                pressable.Add(taker);
            // No finger gets through to what lies below.
            if (node == corner && IsWhole(node))
                return;
        }
    }

    /// <summary>A veil, or a page that goes on wherever it is tapped.</summary>
    private static bool IsWhole(Node node) => node.Area!.Extent is { X: >= Display.Width, Y: >= Display.LeastHeight };

    /// <summary>Whether a finger would find it.</summary>
    private bool InPicture(Node node, ReadOnlySpan<Seen> seen)
    {
        var (area, half) = (node.Area!, World.Display.Canvas / 2);
        for (var x = 0.1f; x < 1; x += 0.2f)
            for (var y = 0.1f; y < 1; y += 0.2f)
            {
                var at = node.ToWorld(new(area.Low + area.Extent * new Vector2(x, y), 0));
                var point = new Vector2(at.X, at.Y);
                if (Vector2.Clamp(point, -half, half) == point && Taker(Pointer.Top(seen, point)?.Node) == node)
                    return true;
            }
        return false;
    }

    private static Node? Taker(Node? node)
    {
        for (var around = node; around != null; around = around.Parent)
            if (around.Area is { Deaf: true })
                return null;
        while (node != null && !node.Components.Any(component => component is IClick or Slider && component.Running))
            node = node.Parent;
        return node;
    }

    private static string Name(Node node) => $"{node.Path} {node.Get<Button>()?.click}";
}
