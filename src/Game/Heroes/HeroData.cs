namespace Tovik.Game;

/// <summary>A hero as the player owns him.</summary>
public sealed class HeroData
{
    public int heroId;
    public int gradeLevel;
    public int level = 1;
    public bool isUnlocked;
    public List<int> skinList = [];
    public int skinId;
}
