namespace Tovik.Game;

// Heroes and skins that are won or raised. Nothing here pays: the price is booked with the items of the answer.
public sealed partial class PlayerDataMgr
{
    private readonly List<NewHeroShowRecord> heroShowList = [];
    private readonly List<int> exchangedSkins = [];

    /// <summary>Heroes and skins that he hasn't looked at yet.</summary>
    public List<int> newHeroSkinList => AppData.Instance.newHeroSkinList;

    public void AddHeroPiece(int itemId, int itemNum, string scene_id)
    {
        var held = heroPieceDic[itemId] = Balances.Add(GetPieceNum(itemId), itemNum);
        if (Items.KindOf(itemId) == ItemKind.HeroPiece)
            Analytics.DoStatistics_HeroChange($"{itemId}", itemNum, held, scene_id);
        else if (Items.KindOf(itemId) == ItemKind.SkinPiece)
            Analytics.DoStatistics_CurrencyChange("skin_piece", itemNum, held, scene_id);
    }

    /// <summary>The first copy unlocks him, each further one becomes crests.</summary>
    public void AddHero(int itemId, int itemNum)
    {
        if (!heroDic.TryGetValue(itemId, out var hero))
            return;
        for (var copy = 0; copy < itemNum; copy++)
        {
            if (!hero.isUnlocked)
            {
                Unlock(hero);
                AddNewHeroOrSkin(itemId);
                OnSkinInfoRefreshAction.Raise();
            }
            else if (SecondCopy.Of(Tables, itemId) is { } crests)
            {
                AddHeroPiece(crests.itemId, crests.number, "HeroDecompose");
                AddHeroShowId(itemId, true);
            }
        }
    }

    /// <summary>What an award will bring him: of a skin that he has, what it turns into.</summary>
    public AwardClassInfo Received(AwardClassInfo award) =>
        Tables._HeroSkinConfig.GetInfo(award.itemId) is { } skin && heroDic.TryGetValue(skin.heroId, out var hero) && hero.skinList.Contains(award.itemId)
            ? SecondCopy.Of(Tables, award.itemId) ?? award
            : award;

    /// <summary>A locked hero gets it too. A skin that he has becomes diamonds.</summary>
    public void AddHeroSkin(int itemId, int itemNum)
    {
        if (Tables._HeroSkinConfig.GetInfo(itemId) is not { } skin || !heroDic.TryGetValue(skin.heroId, out var hero))
            return;
        for (var copy = 0; copy < itemNum; copy++)
        {
            if (!hero.skinList.Contains(itemId))
            {
                UnlockHeroSkin(hero.heroId, itemId);
                AddNewHeroOrSkin(itemId);
                OnSkinInfoRefreshAction.Raise();
            }
            else if (SecondCopy.Of(Tables, itemId) is { } diamonds)
            {
                CurrencyMgr.Instance.AddTokens(diamonds.itemId, diamonds.number, "HeroSkinExchange");
                exchangedSkins.Add(itemId);
            }
        }
    }

    /// <summary>Crests were paid: a locked hero is unlocked, any other promoted.</summary>
    public void HeroSkinLevelUpGrade(int heroId)
    {
        if (!heroDic.TryGetValue(heroId, out var hero))
            return;
        if (hero.isUnlocked)
        {
            hero.gradeLevel++;
            Analytics.DoStatistics_HeroGradeUp($"{heroId}", $"{hero.gradeLevel}");
        }
        else
            Unlock(hero);
        OnSkinInfoRefreshAction.Raise();
    }

    public void HeroSkinLevelUp_Normal(int heroId)
    {
        if (UnlockedHero(heroId) is not { } hero)
            return;
        hero.level++;
        OnSkinInfoRefreshAction.Raise();
        Analytics.SetSuperProperties();
        Analytics.DoStatistics_HeroLevelUp($"{heroId}", 1, $"{hero.level}");
    }

    public void UnlockHeroSkin(int heroId, int skinId)
    {
        if (!heroDic.TryGetValue(heroId, out var hero) || hero.skinList.Contains(skinId))
            return;
        hero.skinList.Add(skinId);
        Analytics.DoStatistics_HeroSkinUnlock($"{skinId}");
    }

    public bool CheckNewHeroSkinList(int itemId) => newHeroSkinList.Contains(itemId);

    public void AddNewHeroOrSkin(int itemId)
    {
        if (CheckNewHeroSkinList(itemId))
            return;
        newHeroSkinList.Add(itemId);
        AppData.SaveData();
        OnSkinInfoRefreshAction.Raise();
    }

    /// <summary>He has looked at it.</summary>
    public void SpendNewHeroSkinId(int itemId)
    {
        if (!newHeroSkinList.Remove(itemId))
            return;
        AppData.SaveData();
        OnSkinInfoRefreshAction.Raise();
    }

    public void AddHeroShowId(int heroId, bool isExchange) => heroShowList.Add(new() { heroId = heroId, isExchange = isExchange });

    /// <summary>Heroes won since the last call.</summary>
    public List<NewHeroShowRecord> GetHeroShowList()
    {
        List<NewHeroShowRecord> list = [.. heroShowList];
        heroShowList.Clear();
        return list;
    }

    /// <summary>Skins since the last call that he had already.</summary>
    public List<int> GetExchangedSkins()
    {
        List<int> list = [.. exchangedSkins];
        exchangedSkins.Clear();
        return list;
    }

    private void Unlock(HeroData hero)
    {
        (hero.isUnlocked, hero.gradeLevel) = (true, 1);
        Analytics.DoStatistics_HeroUnlock($"{hero.heroId}");
        // His portrait comes with him, also when he was bought with crests.
        NewAvatarIdCheckIn(AvatarLock.Item, hero.heroId);
        WindowNodeControl.Instance?.OnPropItemUnLocked(hero.heroId);
        AddHeroShowId(hero.heroId, false);
    }
}
