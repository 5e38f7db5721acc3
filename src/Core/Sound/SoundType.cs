namespace Tovik.Core;

/// <summary>The effects that are asked for by kind. Each has a clip of its name.</summary>
public enum SoundType
{
    CommonButton,
    EnemyHit,
    PlayerHit,
    Skill_Rocket,
    AddExperience,
    EnemyDie,
    EnemyDie_Pull,
    EnemyDie_Special,
    EnemyDie_Boss,
    Warning_BigWave,
    Warning_Boss,
    Skill_BottleBoom,
    Skill_BurnKeep,
    CurrencyEffect_Gold,
    CurrencyEffect_Diamond,
    CurrencyEffect_Pow,
    CurrencyEffect_Exp,
    BossDie,
    OpenDlg,
    PropItemShow,
    CrossBowWind,
    Dracula,
    CloseDlg,
    CounterTick,
    CardShow,
    ResultSelect,
    BossRoar,
    OpenBox,
}
