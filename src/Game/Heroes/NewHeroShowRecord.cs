namespace Tovik.Game;

/// <summary>A hero who was won; exchanged for crests when he was there before.</summary>
public sealed class NewHeroShowRecord
{
    public int heroId;
    public bool isExchange;
}
