namespace Tovik.Game;

/// <summary>A reward as the server names it.</summary>
public sealed class RewardItemData
{
    public int id;
    public int num;
    public int probability;
}
