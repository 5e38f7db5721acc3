/*
 * Names the feature buttons by fixed numbers; UIButtonStorageItem passes its value to
 * FeatureButton.Of to learn when it shows and what it opens.
 */
namespace Tovik.Game;

/// <summary>The feature buttons of the Level tab.</summary>
public enum PanelButtonType
{
    FirstGift,
    MonthlyCard,
    Foundation,
    NormalGift,
    BiggBank,
    Vip,
    Spend,
    SevenDay,
    Task,
    Activity,
    /// <summary>
    /// Counting resumes at 12 after Activity, which is 9, so 10 and 11 stay unused.
    /// </summary>
    SurpriseBox = 12,
    Turntable,
    Raffle,
    NewDaysGift,
    Invest,
    NewRaffle,
    GeneralRaffle_01,
    GeneralRaffle_02,
    GeneralRaffle_03,
    TimeGift_Total,
    HundradRaffle,
    NewSevenDay,

    // Those that stand alone.
    Setting = 100,
    Mail,
    SignIn,
    OffLine,
    Pass,
    Season,
    CallBox,
    SpecialMode,
    BoxStage,
    Test,
    Question,
}
