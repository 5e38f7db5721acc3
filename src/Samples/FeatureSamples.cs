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
}
