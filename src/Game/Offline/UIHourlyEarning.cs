namespace Tovik.Game;

/// <summary>What an hour brings of one thing, with its bonus in green.</summary>
public sealed class UIHourlyEarning : Component
{
    public Text earnText = null!;
    public Text bonusText = null!;

    public void Show(int earn, int percent)
    {
        earnText.text = Common.ConvertIntToString(earn);
        bonusText.Node.On = percent > 0;
        bonusText.text = "+" + Common.ConvertIntToString(OfflineInfo.Bonus(earn, percent));
    }
}
