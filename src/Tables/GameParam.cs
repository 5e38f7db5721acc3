namespace Tovik.Tables;

/// <summary>The stages that open the features: each is there once the player's stage is above its number.</summary>
public static class GameParam
{
    public const int UnLockChapter_Pet = 12;
    public const int UnLockChapter_Hero = 6;
    public const int UnLockChapter_Rune = 15;
    public const int UnLockChapter_MonthCard = 2;
    public const int UnLockChapter_Foundation = 3;
    public const int UnLockChapter_PiggBank = 4;
    public const int UnLockChapter_NormalGift = 5;
    public const int UnLockChapter_InverstBank = 7;
    public const int UnLockChapter_DaysGift = 2;
    public const int UnLockChapter_Relics = 24;
    public const int UnLockChapter_DailyStage = 15;
    public const int UnLockChapter_Challenge = 6;
    public const int UnLockChapter_2048Game = 9;
    public const int UnLockChapter_SeasonRank = 24;
}
