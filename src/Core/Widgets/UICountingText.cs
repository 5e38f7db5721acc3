namespace Tovik.Core;

/// <summary>A number that counts its way to each new value.</summary>
public sealed class UICountingText : Component
{
    private const int Steps = 10;
    private const float StepSeconds = 0.04f;

    public Text numText = null!;

    private int? shown;
    private int wanted;

    /// <summary>The first value stands there at once. One that comes while the number is hidden is counted to when it is seen again.</summary>
    public void Show(int value)
    {
        wanted = value;
        if (shown == null)
            Set(value);
        else if (Running)
            Count();
    }

    public void Set(int value)
    {
        StopRoutines();
        shown = wanted = value;
        numText.Show(() => Common.ConvertIntToString(value));
    }

    protected override void OnEnable() => Count();

    protected override void OnDisable()
    {
        if (shown != null)
            Set(wanted);
    }

    private void Count()
    {
        if (shown is not { } last || last == wanted)
            return;
        shown = wanted;
        StopRoutines();
        UIEffect.ShowCoin(this, numText, last, wanted, Steps, StepSeconds);
        numText.Motion().Real().ScaleTo(1.25f, 0.12f).ScaleTo(1, 0.3f);
    }
}
