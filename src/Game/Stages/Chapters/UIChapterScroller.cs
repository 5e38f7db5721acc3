namespace Tovik.Game;

/// <summary>Lets a sideways scroll view come to rest on one of its pages, which may be narrower than the view.</summary>
public sealed class UIChapterScroller : Component
{
    /// <summary>From the middle of one page to that of the next.</summary>
    public float pitch = 640;

    public float smooting = 4;

    /// <summary>How many times its own length a drag carries on when the finger lets go.</summary>
    public float sensitivity;

    public Clip? turnClip;

    private readonly List<float> posList = [];
    private ScrollView rect = null!;
    private int currentPageIndex = -1;
    private float targethorizontal;
    private float startDragHorizontal;
    private float startTime;
    private bool isDrag;
    private bool stopMove = true;

    public event Action<int>? OnPageChanged;

    /// <summary>The view moved: its position and those of all pages, from 0 to 1.</summary>
    public event Action<float, List<float>>? OnScrollValueChange;

    protected override void OnWake()
    {
        rect = Get<ScrollView>()!;
        rect.Changed += position => OnScrollValueChange.Raise(position, posList);
        rect.DragBegan += OnBeginDrag;
        rect.DragEnded += OnEndDrag;
        rect.Turned += Turn;
    }

    protected override void OnDisable() => (isDrag, stopMove) = (false, true);

    /// <summary>Puts the content's children side by side as its pages.</summary>
    public void Arrange()
    {
        var (pages, view) = (rect.content!.Children, rect.Node.Area!.Extent);
        rect.content.Area!.Size = view with { X = view.X + (pages.Count - 1) * pitch };
        posList.Clear();
        for (var i = 0; i < pages.Count; i++)
        {
            var area = pages[i].Area!;
            area.Anchor = new(0, 0.5f, 0, 0.5f);
            area.Offset = area.Offset with { X = view.X / 2 + i * pitch };
            posList.Add(i / Math.Max(1f, pages.Count - 1));
        }
    }

    /// <summary>Jumps to a page.</summary>
    public void PageTo(int index)
    {
        if (index < 0 || index >= posList.Count)
            return;
        stopMove = true;
        rect.Value = targethorizontal = posList[index];
        SetPageIndex(index);
        OnScrollValueChange.Raise(rect.Value, posList);
    }

    /// <summary>Glides so many pages on.</summary>
    public void Turn(int pages) => GlideTo(Math.Clamp(currentPageIndex + pages, 0, posList.Count - 1));

    public void SetPageIndex(int index)
    {
        if (index != currentPageIndex)
            OnPageChanged.Raise(currentPageIndex = index);
    }

    protected override void OnFrame()
    {
        // While a finger points at something on the map, it must not be turned away.
        rect.scrolls = !UIMgr.Instance.IsShowByTip(UITipId.ForceGuide);
        if (isDrag || stopMove)
            return;
        var share = Math.Min(1, (startTime += RealTime.Delta) * smooting);
        rect.Value = float.Lerp(rect.Value, targethorizontal, share);
        stopMove = share >= 1;
    }

    private void OnBeginDrag() => (isDrag, startDragHorizontal) = (true, rect.Value);

    private void OnEndDrag()
    {
        isDrag = false;
        var target = Math.Clamp(rect.Value + (rect.Value - startDragHorizontal) * sensitivity, 0, 1);
        // Exactly between two pages, the first of them.
        GlideTo((int)MathF.Ceiling(target * (posList.Count - 1) - 0.5001f));
    }

    private void GlideTo(int index)
    {
        if (index != currentPageIndex)
            SoundSys.Instance?.PlayerSoundEffect(turnClip);
        SetPageIndex(index);
        // From beyond its ends the view springs back by itself.
        (targethorizontal, startTime, stopMove) = (posList[index], 0, rect.Value == posList[index]);
    }
}
