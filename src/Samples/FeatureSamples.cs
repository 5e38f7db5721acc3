using Tovik.Server;
using Turn = Tovik.Server.Turn;

namespace Tovik.Samples;

/// <summary>The samples of one feature. The tour finds every class of this kind.</summary>
internal abstract class FeatureSamples
{
    public abstract IEnumerable<Sample> All { get; }

    protected static UIMgr UI => UIMgr.Instance;

    protected static UIDynamicEffectMgr Overlay => UIDynamicEffectMgr.Instance;

    protected static void Tip(UITipId id, object argument) => UI.ShowTip(id, argument);

    /// <summary>A widget for a bubble or an effect to start from.</summary>
    protected static Node Somewhere(float x, float y)
    {
        var node = UI.Node.Add(new Node("Somewhere"));
        Area.Of(node).Offset = new(x, y);
        return node;
    }

    protected static List<PropItem> Won(params (int Id, int Number)[] items) =>
        [.. items.Select(item => new PropItem { itemId = item.Id, number = item.Number })];

    /// <summary>The menu on that day of the calendar.</summary>
    protected static void OnDay(int day, Action<Turn>? has)
    {
        SampleAccount.Change(turn =>
        {
            turn.Of<Stages>().Reach(turn, 9);
            turn.Of<Schedule>().firstDays[7] = Before(turn, day - 1);
            turn.Of<Schedule>().Running(turn);
            has?.Invoke(turn);
        });
        SampleMenu.Open(stage: 9);
    }

    protected static Day Before(Turn turn, int days) => new(turn.Today.Date.AddDays(-days));
}
