namespace Tovik.Protocol;

/// <summary>The file PopupConfig: when the shop's offers pop up, and how the difficulty follows the player. Lists are numbers with "/" between them.</summary>
public sealed record TuningFile(
    int Position_OpenGame, int Position_DefeateNum, int Position_Unlocked, string ModeSort, int SecretShop_P, string PopupLimit, float PiggBankShowPercent,
    float Params_X1, float Params_X2, float Params_X3, float Factor_Defealt, float Factor_Pay, float Factor_Pass, float Limit_N_Min, float Limit_N_Max,
    int? StartPowerUp = null, int? InsideLevelUp_Red = null, int? InsideLevelUp_Normal = null);
