namespace Tovik.Game;

/// <summary>What the hero screens ask of the server. Each answer is booked for the hero that it was asked for, whatever is shown by then.</summary>
internal static class HeroRequests
{
    private const string GradeTag = "HeroGradeUp";

    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;

    public static Request Use(int heroId) => ServerSystem.ChangeHeroId(heroId).Ask(() => Profile.ChangeHero(heroId));

    public static Request Wear(int heroId, int skinId) => ServerSystem.ChangeHeroSkinId(heroId, skinId).Ask(() => Profile.ChangeHeroSkin(heroId, skinId));

    public static Request Unlock(int heroId) => ServerSystem.HeroUnlocked_Normal(heroId).Tagged(GradeTag).Ask(reply =>
    {
        Profile.HeroSkinLevelUpGrade(heroId);
        // The tip drops the price and presents the newcomer; not in the middle of a run, though.
        if (MainWindow.IsShown)
            Claims.Celebrate(Claims.Price(reply.items));
    });

    public static Request Promote(int heroId) => ServerSystem.HeroSkinLevelUp_Grade(heroId).Tagged(GradeTag).Ask(() => Profile.HeroSkinLevelUpGrade(heroId));

    public static Request LevelUp(int heroId) => ServerSystem.HeroSkinLevelUp_Small(heroId).Tagged("HeroLevelUp").Ask(() =>
    {
        TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.HeroLevelUp, 1);
        Profile.HeroSkinLevelUp_Normal(heroId);
    });

    public static Request UnlockSkin(int heroId, int skinId) => ServerSystem.HeroUnlocked_Skin(heroId, skinId).Tagged("HeroSkinUnlocked").Ask(() => Profile.UnlockHeroSkin(heroId, skinId));
}
