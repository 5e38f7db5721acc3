namespace Tovik.Game;

// What was won and still has to be presented.
public sealed partial class PlayerDataMgr
{
    private readonly List<NewHeroShowRecord> heroShowList = [];

    /// <summary>The tip with the new skills was closed.</summary>
    public Action? OnCloseNewSkillCollectTipAction;

    /// <summary>Skills that the collection gained and the player hasn't been shown.</summary>
    public List<SkillRecord> tobeSkillList => AppData.Instance.newLockedSkillList;

    public void AddHeroShowId(int heroId, bool isExchange) => heroShowList.Add(new() { heroId = heroId, isExchange = isExchange });

    /// <summary>Heroes won since the last call.</summary>
    public List<NewHeroShowRecord> GetHeroShowList()
    {
        List<NewHeroShowRecord> list = [.. heroShowList];
        heroShowList.Clear();
        return list;
    }

    public void ClearNewSkillLockedList()
    {
        tobeSkillList.Clear();
        AppData.SaveData();
    }

    /// <summary>A hero who was won; exchanged for pieces when he was there before.</summary>
    public sealed class NewHeroShowRecord
    {
        public int heroId;
        public bool isExchange;
    }
}
