using static Tovik.Game.UIMenuBar;
using static Tovik.Tables.Enums;

namespace Tovik.Game;

/// <summary>The rules of a tab.</summary>
/// <param name="IsUnlocked">It is drawn without a lock.</param>
/// <param name="Opens">A tap switches to it.</param>
/// <param name="Refuse">Says why a tap doesn't.</param>
/// <param name="Counter">What the top bar shows beside diamonds and gold.</param>
internal sealed record MenuTab(Func<bool> IsUnlocked, Func<bool> Opens, Action Refuse, TopResourcesType Counter = TopResourcesType.Power)
{
    private const int LockedText = 9010004;

    private static readonly Dictionary<MenuType, MenuTab> All = new()
    {
        [MenuType.Shop] = new(HasWon, HasWon, () => Unlocking.SayLocked(1)),
        [MenuType.Equipment] = new(After(GuideStep.UnlockedEquipment), HasWon, () => Unlocking.SayLocked(1)),
        [MenuType.Level] = new(() => true, () => true, () => { }),
        [MenuType.Talent] = new(After(GuideStep.UnlockedTalent), After(GuideStep.UnlockedTalent), () => Toast.Refuse(LockedText), TopResourcesType.HighTalent),
        [MenuType.Pet] = new(After(GuideStep.UnlockedPet), After(GuideStep.UnlockedPet), () => Unlocking.SayLocked(GameParam.UnLockChapter_Pet), TopResourcesType.PetPiece),
    };

    public static MenuTab Of(MenuType type) => All[type];

    /// <summary>The forced step that follows when the finger pointed at this tab.</summary>
    public static GuideStepEnum? NextStep(MenuType type, GuideStepEnum step) => (type, step) switch
    {
        (MenuType.Shop, GuideStepEnum.Shop_ButtonClick) => GuideStepEnum.Shop_OpenSilverBox,
        (MenuType.Shop, GuideStepEnum.OpenPetBox_GoShop) => GuideStepEnum.OpenPetBox_Button,
        (MenuType.Equipment, GuideStepEnum.Equipment_ButtonClick) => GuideStepEnum.Equipment_WearUp,
        (MenuType.Level, GuideStepEnum.PlayGame_GameBtn) => GuideStepEnum.PlayGame_StartBtn,
        (MenuType.Talent, GuideStepEnum.Talent) => NoviceGuideDataMgr.Instance.LeadsToCollection
            ? GuideStepEnum.Other_SkillRewardGet
            : GuideStepEnum.Talent_FirstTalent_01,
        (MenuType.Pet, GuideStepEnum.PetInfo_PetPanle) => GuideStepEnum.PetInfo_PetItemSelect,
        (MenuType.Pet, GuideStepEnum.Tree_Button) => GuideStepEnum.Tree_Button,
        _ => null,
    };

    private static bool HasWon() => Unlocking.Passed(1);

    private static Func<bool> After(GuideStep step) => () => IsCheckGuide(step);
}
