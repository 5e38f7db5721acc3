namespace Tovik.Game;

/// <summary>Something that a box may hold, with its chance where it isn't certain.</summary>
public sealed class BoxTipItem : Component
{
    public UIAwardItem cell = null!;
    public Text probability = null!;

    public void Init(SurprisedBoxHave one)
    {
        cell.InitData(new() { itemId = one.id, number = one.num });
        probability.text = one.probability > 0 ? $"{one.probability}%" : "";
    }
}
