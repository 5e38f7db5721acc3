namespace Tovik.Server;

/// <summary>A hero of whom a player has something: himself, or so far only a skin.</summary>
public sealed class OwnedHero
{
    /// <summary>0 while he is locked.</summary>
    public int grade;
    public int level = 1;
    public List<int> skins = [];
    public int skin;

    public bool IsUnlocked => grade > 0;

    public HeroEntry ToEntry(int heroId) => new(heroId, grade, level, IsUnlocked ? "1" : "0", string.Join(',', skins), skin);
}
