namespace Tovik.Core;

/// <summary>
/// Tells a click from a double click and a long press. It has to wait for the second click, so a single one is told late:
/// only for buttons where the others mean something.
/// </summary>
public sealed class ButtonExtension : Component, IPress, IClick
{
    public float pressDurationTime = 1;

    /// <summary>Tells of a long press once and not in every frame that it lasts.</summary>
    public bool responseOnceByPress;

    public float doubleClickIntervalTime = 0.5f;

    private bool isDown;
    private bool isPress;
    private float downTime;
    private float clickIntervalTime;
    private int clickTimes;

    public event Action? onDoubleClick;
    public event Action? onPress;
    public event Action? onClick;

    public void OnPointerDown(Pointer pointer) => (isDown, downTime) = (true, 0);

    public void OnPointerUp(Pointer pointer) => isDown = false;

    public void OnPointerExit(Pointer pointer) => isDown = isPress = false;

    public void OnPointerClick(Pointer pointer)
    {
        // The click that ends a long press is part of it.
        if (isPress)
            isPress = false;
        else
            clickTimes++;
    }

    protected override void OnDisable() => (isDown, isPress, clickTimes, clickIntervalTime) = (false, false, 0, 0);

    protected override void OnFrame()
    {
        if (isDown && !(responseOnceByPress && isPress) && (downTime += GameTime.Delta) > pressDurationTime)
        {
            isPress = true;
            onPress.Raise();
        }
        if (clickTimes == 0 || (clickIntervalTime += GameTime.Delta) < doubleClickIntervalTime)
            return;
        var times = clickTimes;
        (clickTimes, clickIntervalTime) = (0, 0);
        (times < 2 ? onClick : onDoubleClick).Raise();
    }
}
