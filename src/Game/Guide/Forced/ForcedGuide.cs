using static Tovik.Game.UIMenuBar;
using static Tovik.Tables.Enums.GuideStepEnum;

namespace Tovik.Game;

/// <summary>Forced steps that belong together. They are done when the last one is.</summary>
/// <param name="Screens">Those through which they lead.</param>
internal sealed record ForcedGuide(Enums.GuideStepEnum First, Enums.GuideStepEnum Last, params Func<bool>[] Screens)
{
    private static readonly ForcedGuide[] All =
    [
        new(Talent, Talent, Built.Tab(MenuType.Talent)),
        new(Talent_FirstTalent_01, Talent_UnlockButton_01, Built.Tab(MenuType.Talent)),
        new(Talent_FirstTalent_02, Talent_UnlockButton_03, Built.Tab(MenuType.Talent)),
        new(Shop_ButtonClick, Shop_OpenSilverBox, Built.Tab(MenuType.Shop)),
        new(Equipment_ButtonClick, Equipment_WearUp, Built.Tab(MenuType.Equipment)),
        new(PlayGame_GameBtn, PlayGame_StartBtn),
        new(OffLine_ButtonClick, OffLine_GetFreeEarning, Built.Dialog(UIDlgId.Offline)) { Feature = Enums.GuideStep.UnlockedOffLine },
        new(Compose_BtnClick, Compose_FastBtn, Built.Dialog(UIDlgId.Compose)),
        new(FastOffLine_BtnCLick, FastOffLine_Vedio, Built.Dialog(UIDlgId.Offline), Built.Tip(UITipId.QuickEarning)) { Feature = Enums.GuideStep.UnlockedOffLine },
        new(OpenPetBox_GoShop, OpenPetBox_Button, Built.Tab(MenuType.Shop), Built.Tab(MenuType.Pet)) { Feature = Enums.GuideStep.UnlockedPet },
        new(PetInfo_PetPanle, PetInfo_FightUp, Built.Tab(MenuType.Pet), Built.Dialog(UIDlgId.PetLevelUp)) { Feature = Enums.GuideStep.UnlockedPet },
        new(Tree_Button, Tree_GetPiece, Built.Dialog(UIDlgId.Tree)) { Feature = Enums.GuideStep.UnlockedPet },
        // Only leads from the collection to the first talent: who skips one means both.
        new(Other_TalentPageBtn, Talent_UnlockButton_01, Built.Tab(MenuType.Talent)),
        new(Other_SkillRewardGet, Other_SkillRewardGet, Built.Tab(MenuType.Talent)),
        new(ChapterBox_GetAward, ChapterBox_GetAward),
    ];

    /// <summary>It is announced before them. The others belong to the first hours.</summary>
    public Enums.GuideStep? Feature { get; private init; }

    public bool Exists => Array.TrueForAll(Screens, isBuilt => isBuilt());

    public static ForcedGuide? Of(Enums.GuideStepEnum step) => Array.Find(All, group => step == group.First || step > group.First && step <= group.Last);
}
