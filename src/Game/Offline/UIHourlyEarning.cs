namespace Tovik.Game;

/// <summary>What an hour brings of one thing, with its bonus in green.</summary>
public sealed class UIHourlyEarning : Component
{
    public Text earnText = null!;
    public Text bonusText = null!;

    public void Show(int earn, int percent)
    {
        var bonus = earn * percent / 100f;
        earnText.text = Common.ConvertIntToString(earn);
        bonusText.Node.On = percent > 0;
        bonusText.text = "+" + (bonus < 10 ? bonus.ToString("0.#", LanguageMgr.Numbers) : Common.ConvertIntToString((int)MathF.Round(bonus)));
    }
}
