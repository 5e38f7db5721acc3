namespace Tovik.Game;

/// <summary>The bar of the piggy bank, from what he started with to his target. What the last runs have brought runs into it.</summary>
public sealed class PiggyFill(PiggyBankInfo bank, Image bar, Text value)
{
    /// <summary>The bar closes a fortieth of the way so many times a second.</summary>
    private const float Steps = 60f / 40;

    public float ShareOf(int diamonds) => Math.Clamp((diamonds - bank.initialValue) / (float)(bank.targetValue - bank.initialValue), 0, 1);

    public void Show(float share)
    {
        bar.fill = share;
        value.text = Common.ConvertIntToString((int)MathF.Round(share * (bank.targetValue - bank.initialValue) + bank.initialValue));
    }

    /// <param name="moved">Told with each step.</param>
    public IEnumerator<Wait> Run(float to, Action? moved = null)
    {
        yield return Wait.Frame;
        var from = bar.fill;
        while (bar.fill < to)
        {
            Show(Math.Min(to, bar.fill + (to - from) * Steps * RealTime.Delta));
            moved?.Invoke();
            yield return Wait.Frame;
        }
        Show(to);
    }
}
