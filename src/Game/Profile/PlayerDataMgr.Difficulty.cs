/*
 * Moves the difficulty factor N within the limits of the tuning file and turns it into
 * multipliers. N itself is kept in AppData and saved there; steps, limits, exponents and chances
 * sit in DifficultyTuning. The ChangeDifficult methods go through SaveDifficultParams, and the
 * ReviseParams methods compute from the present N at each call, so no multiplier has to be
 * refreshed.
 */
namespace Tovik.Game;

// The factor N that follows the player's fortune: lower after defeats and purchases, higher after a first pass.
public sealed partial class PlayerDataMgr
{
    public float difficult_N => AppData.Instance.difficult_N;

    public int Probality_StartPowerUp { get => Tuning.startPowerUp; set => Tuning.startPowerUp = value; }

    public int Probality_InsideLevelUp_Red { get => Tuning.levelUpRed; set => Tuning.levelUpRed = value; }

    public int Probality_InsideLevelUp_Normal { get => Tuning.levelUpNormal; set => Tuning.levelUpNormal = value; }

    private static DifficultyTuning Tuning => Global.Of<DifficultyTuning>();

    public void LoadingPositionData(TuningFile file)
    {
        (Tuning.params_x1, Tuning.params_x2, Tuning.params_x3) = (file.Params_X1, file.Params_X2, file.Params_X3);
        (Tuning.factor_defealt, Tuning.factor_pay, Tuning.factor_pass) = (file.Factor_Defealt, file.Factor_Pay, file.Factor_Pass);
        (Tuning.difficult_Min, Tuning.difficult_Max) = (file.Limit_N_Min, file.Limit_N_Max);
        ReportDifficulty(difficult_N);
        LoadingProbalityData(file);
    }

    /// <summary>A chance that the file doesn't name stays as it was.</summary>
    public void LoadingProbalityData(TuningFile file)
    {
        Probality_StartPowerUp = file.StartPowerUp ?? Probality_StartPowerUp;
        Probality_InsideLevelUp_Red = file.InsideLevelUp_Red ?? Probality_InsideLevelUp_Red;
        Probality_InsideLevelUp_Normal = file.InsideLevelUp_Normal ?? Probality_InsideLevelUp_Normal;
    }

    /// <summary>
    /// An N of 0.9 with exponent 2 gives 0.81. An N of 1 gives 1 whatever the exponent, and so does
    /// the exponent 0 that stands until a file is loaded.
    /// </summary>
    public float ReviseParams_X1() => MathF.Pow(difficult_N, Tuning.params_x1);

    public float ReviseParams_X2() => MathF.Pow(difficult_N, Tuning.params_x2);

    public float ReviseParams_X3() => MathF.Pow(difficult_N, Tuning.params_x3);

    public void ChangeDifficult_Defealt() => SaveDifficultParams(difficult_N - Tuning.factor_defealt);

    public void ChangeDifficult_Pay() => SaveDifficultParams(difficult_N - Tuning.factor_pay);

    public void ChangeDifficult_Pass() => SaveDifficultParams(difficult_N + Tuning.factor_pass);

    /// <summary>
    /// With the default limits, 1.45 plus a step of 0.1 is cut to 1.5, and 0.62 less 0.05 is raised
    /// to 0.6.
    /// </summary>
    private void SaveDifficultParams(float n)
    {
        // Math.Clamp would throw on a file with its limits in the wrong order.
        n = n < Tuning.difficult_Min ? Tuning.difficult_Min : Math.Min(n, Tuning.difficult_Max);
        // Compared before the assignment below, as difficult_N reads that same field; a step that
        // ends at the limit where N already stood is not reported.
        if (n != difficult_N)
            ReportDifficulty(n);
        AppData.Instance.difficult_N = n;
        AppData.SaveData();
    }

    /// <summary>
    /// Sent as whole percent. Rounding comes before the cast, which alone would cut 94.99 to 94.
    /// </summary>
    private static void ReportDifficulty(float n) => SetUserProperty("difficulty_value", (int)MathF.Round(n * 100));

    private static void SetUserProperty(string name, int value) => Analytics.UserSet(TAStatisticsControl.UserSetType.UserSet, name, value);
}
