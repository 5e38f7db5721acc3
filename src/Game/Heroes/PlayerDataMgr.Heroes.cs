namespace Tovik.Game;

// The heroes and their skins: what he has, whom he plays, and what could be raised.
public sealed partial class PlayerDataMgr
{
    public int curHeroId = HeroConfig.FirstHero;

    /// <summary>Every hero of the table, the locked ones too; empty until their list has come.</summary>
    private readonly OrderedDictionary<int, HeroData> heroDic = [];

    /// <summary>Crests and skin shards.</summary>
    private Dictionary<int, int> heroPieceDic = [];

    /// <summary>Kept at hand, since the menu asks for the red point at every change.</summary>
    private HeroSkinInfo[] allSkins = [];

    public event Action? OnSkinInfoRefreshAction;

    public int CurHeroId => curHeroId;

    /// <summary>The skin of the present hero; without their list, his first one.</summary>
    public int CurSkinId => heroDic.GetValueOrDefault(curHeroId)?.skinId ?? Tables._HeroSkinConfig.FirstSkin(curHeroId);

    /// <summary>Also sets the magic dust in the wallet, without an event: whoever shows it asks again.</summary>
    public void LoadingHeroData(HeroesReply reply)
    {
        heroDic.Clear();
        foreach (var heroId in Tables._heroConfig.Keys)
            heroDic[heroId] = reply.heroList.TryGetValue(heroId, out var entry) ? HeroData.Of(entry) : HeroData.Locked(heroId);
        heroPieceDic = new(reply.heroPart);
        allSkins = [.. Tables._HeroSkinConfig.Rows];
        curHeroId = heroDic.ContainsKey(reply.userHero) ? reply.userHero : HeroConfig.FirstHero;
        CurrencyMgr.Instance.SetCurrencyByType(Enums.CurrencyType.MagicDust, reply.heroCoin);
        Analytics.SetSuperProperties();
        OnSkinInfoRefreshAction.Raise();
    }

    public HeroData GetHeroData(int heroId)
    {
        if (heroDic.TryGetValue(heroId, out var hero))
            return hero;
        Debugger.LogError("Hero data is not found : " + heroId);
        return heroDic[heroId] = HeroData.Locked(heroId);
    }

    public int GetPieceNum(int pieceId) => heroPieceDic.GetValueOrDefault(pieceId);

    /// <summary>Whether the hero himself is unlocked.</summary>
    public bool IsHeroSkinUnLocked(int heroId) => UnlockedHero(heroId) != null;

    public int GetHeroNumber() => heroDic.Values.Count(hero => hero.isUnlocked);

    public int GetMaxHeroLevel() => heroDic.Values.Select(hero => hero.level).Append(1).Max();

    public int GetMaxHeroGradeLevel() => heroDic.Values.Select(hero => hero.gradeLevel).Append(1).Max();

    public void ChangeHero(int heroId)
    {
        if (IsHeroSkinUnLocked(heroId))
            curHeroId = heroId;
    }

    public void ChangeHeroSkin(int heroId, int skinId)
    {
        if (heroDic.TryGetValue(heroId, out var hero) && hero.skinList.Contains(skinId))
            hero.skinId = skinId;
    }

    public bool CheckHeroLevelUp(int heroId) =>
        UnlockedHero(heroId) is { } hero
        && Tables._heroLevelConfig.LevelPrice(hero.Row, hero.gradeLevel, hero.level) is { } price
        && CurrencyMgr.Instance.CanPay(price);

    public bool CheckHeroGradeUp(int heroId) => UnlockedHero(heroId) is { } hero && HasCrestsForNextGrade(hero);

    public bool CheckStrengthenRedPoint(int heroId) => CheckHeroLevelUp(heroId) || CheckHeroGradeUp(heroId);

    /// <summary>A hero or a skin can be unlocked, a hero raised, or something new hasn't been looked at.</summary>
    public bool IsLevelUpOrUnlockedRedPoint()
    {
        if (curChapterId <= GameParam.UnLockChapter_Hero)
            return false;
        foreach (var (heroId, hero) in heroDic)
            if (HasCrestsForNextGrade(hero) || CheckHeroLevelUp(heroId))
                return true;
        foreach (var skin in allSkins)
            if (HasShardsFor(skin))
                return true;
        return newHeroSkinList.Count > 0;
    }

    private HeroData? UnlockedHero(int heroId) => heroDic.GetValueOrDefault(heroId) is { isUnlocked: true } hero ? hero : null;

    /// <summary>The next grade of a locked hero is the one that unlocks him.</summary>
    private bool HasCrestsForNextGrade(HeroData hero) => GetPieceNum(hero.Row.pieceId) >= hero.Row.GradePrice(hero.gradeLevel);
}
