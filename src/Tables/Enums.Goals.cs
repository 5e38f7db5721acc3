/*
 * Names the numbers of guide steps, counted tasks, gifts, modules and daily buttons. The two guide
 * enums keep to separate ranges, and EquipmentInfo.TaskEvents picks from the task enum by the
 * qualityIndex of a piece.
 */
namespace Tovik.Tables;

// Guides, tasks and gifts. The numbers stand in tables, saves and requests.
public static partial class Enums
{
    /// <summary>
    /// Runs without gaps from 777000 to 777024, below the lowest number of GuideStepEnum, so a bare
    /// number tells which of the two enums it belongs to.
    /// </summary>
    public enum GuideStep
    {
        Empty = 777000, FirstEnterGame = 777001, UnlockedTalent = 777002, UnlockedShop = 777003, UnlockedEquipment = 777004,
        UnlockedOffLine = 777005, UnlockedFirstGift = 777006, UnlockedSevenDay = 777007, UnlockedMonthCard = 777008,
        UnlockedFoundation = 777009, FirstHaveKey = 777010, UnlockedSignIn = 777011, UnlockedChallenge = 777012,
        UnlockedDailyGift = 777013, UnlockedTask = 777014, UnlockedPiggBank = 777015, UnlockedDialChallenge = 777016,
        UnlockedFreeEarningBox = 777017, UnlockedBoxStage = 777018, UnlockedPet = 777019, UnlockedHero = 777020,
        UnlockedRune = 777021, UnlockedRelics = 777022, Unlocked2048Game = 777023, UnlockedSeasonGame = 777024,
    }

    /// <summary>
    /// The numbers come in blocks with gaps, such as 888021 and 888022 for equipment. Each member
    /// spells its number out, so a new one fits into a block without moving the others.
    /// </summary>
    public enum GuideStepEnum
    {
        Empty = 888000, Talent = 888001, Talent_FirstTalent_01 = 888004, Talent_UnlockButton_01 = 888005,
        Talent_FirstTalent_02 = 888006, Talent_UnlockButton_02 = 888007, Talent_FirstTalent_03 = 888008,
        Talent_UnlockButton_03 = 888009, Shop_ButtonClick = 888011, Shop_OpenSilverBox = 888012, Equipment_ButtonClick = 888021,
        Equipment_WearUp = 888022, PlayGame_GameBtn = 888025, PlayGame_StartBtn = 888026, OffLine_ButtonClick = 888031,
        OffLine_GetFreeEarning = 888032, Compose_BtnClick = 888051, Compose_FastBtn = 888052, FastOffLine_BtnCLick = 888061,
        FastOffLine_Fast = 888062, FastOffLine_Vedio = 888063, OpenPetBox_GoShop = 888071, OpenPetBox_Button = 888072,
        PetInfo_PetPanle = 888081, PetInfo_PetItemSelect = 888082, PetInfo_LevelUp = 888083, PetInfo_FightUp = 888084,
        Tree_Button = 888091, Tree_Water = 888092, Tree_GetPiece = 888093, Other_TalentPageBtn = 889001,
        Other_SkillRewardGet = 889002, ChapterBox_GetAward = 889003,
    }

    /// <summary>
    /// EquipmentInfo.TaskEvents returns the NewEquipment members: a qualityIndex of 4 counts for
    /// both Qua4 and Big4, 5 or more for Big4 and Big5, and 1 for none. Big4 thus means four or
    /// higher, while Qua2 to Qua4 mean exactly that index.
    /// </summary>
    public enum TaskOverAllType
    {
        LogIn = 1, PowCut = 2, EnemyKill = 3, EnemyKill_Boss = 4, OpenBox = 5, OpenBox_High = 6, Result_Main = 7,
        Result_Challenge = 8, Result_Success = 9, LevelPass_Main = 10, MainLevel_Start = 11, RoleLv = 12, ShopBuy_Daily = 13,
        Equipment_LvUp = 14, Equipment_LvMax = 15, Equipment_Compose = 16, NewEquipment_Qua2 = 17, NewEquipment_Qua3 = 18,
        NewEquipment_Qua4 = 19, NewEquipment_Big4 = 20, NewEquipment_Big5 = 21, OffLine_Normal = 22, OffLine_Fast = 23,
        OffLine_TotalTime = 24, Talent_LvUp = 25, Talent_LvUp_Normal = 26, Talent_LvUp_High = 27, Video = 28, PayTimes = 29,
        PayAmount = 30, OpenPetBox = 31, RaffleNum = 32, TovikSkill_Region = 33, TovikSkill_Rune = 34, TovikSkill_Sword = 35,
        WearUp_Total = 36, DiamondCut = 37, PetLvUp = 38, PetRafining = 39, WaterTree = 40, DailyTaskScore = 41, SeasonScore = 42,
        SeasonGameTimes = 43, SeasonGiftTimes = 44, PowerCut2048 = 45, ScoreAdd2048 = 46, AltarLevelUp = 47, HeroLevelUp = 48,
    }

    public enum GiftType { Permanent = 1, TimeLimit, Activity }

    /// <summary>
    /// Counts up from Normal, so Call_Hero is 4 and Call_Parts is 7.
    /// </summary>
    public enum GameModuleType { Normal = 1, MonthCard, IncvestBank, Call_Hero, Call_Rune, Call_Skill, Call_Parts }

    public enum EveryDayBtnType { canBeClaimed, already, remedy }
}
