namespace Tovik.Game;

/// <summary>The picture of the loading screen, with its bar. It stays a moment over the game, so that nothing waits for the bar's last glide.</summary>
public sealed class LoadingCurtain : Component
{
    private const float Full = 10;
    private const float Nearly = 9.9f;
    private const float Glide = 0.22f;
    private const float Fade = 0.25f;

    public Node picture = null!;
    public Node barGo = null!;
    public Image fillImage = null!;
    public Text percentText = null!;

    private float countDownTime;
    private float speed = 1;
    private float limit = Nearly;
    private int shown = -1;

    /// <summary>The bar runs while it is seen, and begins anew when it comes back.</summary>
    public void ShowBar(bool on)
    {
        if (!barGo.On)
            countDownTime = 0;
        barGo.On = on;
        Draw();
    }

    public void Lift()
    {
        (limit, speed) = (Full, (Full - countDownTime) / Glide);
        var keeper = World.Current.Lasting.Add(new Node("Curtain"));
        Node.MoveTo(keeper);
        picture.Motion().Real().Wait(Glide).FadeTo(0, Fade).Then(keeper.Destroy);
    }

    protected override void OnFrame()
    {
        if (!barGo.On)
            return;
        countDownTime = Math.Min(limit, countDownTime + speed * RealTime.Delta);
        Draw();
    }

    private void Draw()
    {
        fillImage.fill = countDownTime / Full;
        var percent = (int)MathF.Round(fillImage.fill * 100);
        if (percent != shown)
            percentText.text = $"{shown = percent}%";
    }
}
