namespace Tovik.Game;

/// <summary>The game of merging numbers.</summary>
public sealed class MiniGames2048DataMgr
{
    public readonly List<PropItem> miniGameSkillItemList = [];

    public static MiniGames2048DataMgr Instance => Mirror.Of<MiniGames2048DataMgr>();

    /// <summary>Adds to the skills that are held.</summary>
    public void LoadingSkillItemData(IEnumerable<Item> items)
    {
        foreach (var item in items)
        {
            if (miniGameSkillItemList.Find(skill => skill.itemId == item.id) is { } held)
                held.number += item.num;
            else
                miniGameSkillItemList.Add(new() { itemId = item.id, number = item.num });
        }
    }
}
