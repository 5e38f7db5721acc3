using System.Numerics;

namespace Tovik.Game;

/// <summary>
/// The buttons down one edge of the screen, in lines that begin at the edge. The more lines there are, the smaller the buttons;
/// a long group can be folded to its first one.
/// </summary>
public sealed class UIButtonStorageGroup : Component
{
    private const float Seconds = 0.25f;
    private const float FoldHeight = 84;

    /// <summary>Below that the page has buttons of its own.</summary>
    private const float Longest = 1000;

    private static readonly Vector2 Cell = new(160, 172);

    /// <summary>The length of a line, and the number of buttons from which the group can be folded.</summary>
    public int maxTuckNum = 5;

    /// <summary>Where further lines go: 1 to the right, -1 to the left.</summary>
    public int inward = 1;

    public List<UIButtonStorageItem> storgeList = [];

    /// <summary>Buttons below the group, which stay when it is folded.</summary>
    public List<UIButtonStorageItem> endList = [];

    public Node tuckBtnGo = null!;
    public Node arrowGo = null!;
    public Node redPointGo = null!;

    private readonly Dictionary<Node, Vector2> places = [];
    private float scale;

    public bool isTuckOpen { get; private set; } = true;

    /// <summary>How far it reaches in from its edge.</summary>
    public float Width { get; private set; }

    public void Btn_OnSelectClick() => RefreshSwitch(!isTuckOpen);

    public void RefreshSwitch(bool isOpen)
    {
        isTuckOpen = isOpen;
        arrowGo.Motion().Real().TurnTo(isOpen ? 0 : 180, Seconds);
        Node.Up<UIFeatureButtons>()!.RefreshBtnActive();
    }

    /// <summary>Lays out the buttons that are available.</summary>
    public void OnRefreshButton()
    {
        var count = 0;
        foreach (var button in storgeList)
            count += button.isShowButton ? 1 : 0;
        var canFold = count >= maxTuckNum;
        var isFolded = canFold && !isTuckOpen;
        var shown = isFolded ? 1 : count;
        var lines = Math.Max(1, (shown + maxTuckNum - 1) / maxTuckNum);

        var index = 0;
        foreach (var button in storgeList)
            if (Put(button.Node, button.isShowButton && index < shown, index / maxTuckNum, (index % maxTuckNum + 0.5f) * Cell.Y))
                index++;
        var bottom = Math.Min(shown, maxTuckNum) * Cell.Y;
        if (Put(tuckBtnGo, canFold, 0, bottom + FoldHeight / 2))
            bottom += FoldHeight;
        foreach (var button in endList)
            if (Put(button.Node, button.isShowButton, 0, bottom + Cell.Y / 2))
                bottom += Cell.Y;
        Resize(Math.Min(lines switch { 1 => 1, 2 => 0.76f, _ => 0.68f }, Longest / Math.Max(bottom, 1)));
        foreach (var button in storgeList)
            button.KeepReadable(scale);
        foreach (var button in endList)
            button.KeepReadable(scale);
        Width = lines * Cell.X * scale;
        redPointGo.On = isFolded && storgeList.Exists(static button => button.CheckRedPoint());
    }

    protected override void OnDisable()
    {
        places.Clear();
        scale = 0;
    }

    private void Resize(float to)
    {
        if (scale == 0)
            Node.Scale = new(to);
        else if (scale != to)
            Node.Motion().Real().ScaleTo(to, Seconds);
        scale = to;
    }

    private bool Put(Node button, bool isShown, int line, float down)
    {
        var to = new Vector2(inward * (line + 0.5f) * Cell.X, -down);
        var (isKnown, wasShown) = (places.TryGetValue(button, out var last), button.On);
        (places[button], button.On) = (to, isShown);
        if (!isShown || wasShown && to == last)
            return isShown;
        button.Stop();
        if (!isKnown || !wasShown)
            (button.Area!.Offset, button.Scale) = (to, isKnown ? Vector3.Zero : Vector3.One);
        button.Motion().Real().OffsetTo(to, Seconds).With().ScaleTo(1, Seconds).Ease(Ease.OutBack);
        return true;
    }
}
