namespace Tovik.Game;

/// <summary>Something with its chance below it; out of sight when it can't come.</summary>
public sealed class BoxChance : Component
{
    public Text rateText = null!;

    /// <param name="rate">In percent.</param>
    public void Show(string rate)
    {
        Node.On = rate is not ("0" or "0.0");
        rateText.text = rate + "%";
    }
}
