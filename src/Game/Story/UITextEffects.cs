namespace Tovik.Game;

/// <summary>Writes a text letter by letter. It is laid out whole from the start, so no word jumps to the next row.</summary>
public sealed class UITextEffects : Component
{
    private const float Step = 1 / 60f;

    /// <summary>Steps of a sixtieth of a second from one letter to the next, however fast the display is.</summary>
    public float cdTime = 4;

    private Text tex = null!;
    private int length;
    private bool ison;
    private float steps;
    private Action? endCb;

    /// <summary>Tells about how many seconds it will take.</summary>
    public float StartEffect(string text, Action? cb)
    {
        (tex.text, tex.shown) = (text, 0);
        length = text.Length;
        steps = 0;
        ison = true;
        endCb = cb;
        return cdTime * length * 0.02f;
    }

    /// <summary>Completes the text without calling back.</summary>
    public void ShowAllString() => (ison, tex.shown) = (false, length);

    public void Clear() => (ison, tex.text) = (false, "");

    protected override void OnWake() => tex = Get<Text>()!;

    protected override void OnFrame()
    {
        if (!ison)
            return;
        // The hundredth keeps a frame of exactly one step from counting as a little less.
        steps += RealTime.Delta / Step;
        tex.shown = (int)((steps + 0.01f) / cdTime);
        if (tex.shown <= length)
            return;
        ShowAllString();
        endCb?.Invoke();
    }
}
