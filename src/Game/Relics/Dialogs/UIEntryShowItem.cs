namespace Tovik.Game;

/// <summary>A perk and the level that wakes it; grey while it sleeps.</summary>
public sealed class UIEntryShowItem : Component
{
    public Image levelImage = null!;
    public Text levelText = null!;
    public Text newMesText = null!;

    /// <summary>Fills a list with a line for each perk.</summary>
    public static void Fill(Node group, Template itemGo, IEnumerable<(int Level, int EntryId)> perks, int reached)
    {
        var count = 0;
        foreach (var (level, entryId) in perks)
        {
            var line = count < group.Children.Count ? group.Children[count] : itemGo.Make(group);
            line.On = true;
            line.Get<UIEntryShowItem>()!.InitDataShowNew(level, entryId, reached >= level);
            count++;
        }
        foreach (var spare in group.Children.Skip(count))
            spare.On = false;
    }

    public void InitDataShowNew(int level, int entryId, bool isActive)
    {
        levelText.text = "Lv." + level;
        levelImage.grey = !isActive;
        newMesText.text = PerkText.Of(entryId, isActive);
        Get<Group>()!.alpha = isActive ? 1 : 0.55f;
    }
}
