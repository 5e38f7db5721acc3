namespace Tovik.Game;

/// <summary>Something with its chance below it; out of sight when it can't come.</summary>
public sealed class BoxChance : Component
{
    public Text rateText = null!;

    /// <param name="rate">In percent, as tables write it.</param>
    public void Show(string rate)
    {
        Node.On = rate != "0";
        rateText.text = LanguageMgr.Percent(rate);
    }
}
