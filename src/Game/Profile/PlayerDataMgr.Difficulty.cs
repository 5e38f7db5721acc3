namespace Tovik.Game;

// The factor that follows the player's fortune: lower after defeats, higher after a first pass.
public sealed partial class PlayerDataMgr
{
    private const float factor_defealt = 0.05f;
    private const float factor_pass = 0.1f;
    private const float difficult_Min = 0.6f;
    private const float difficult_Max = 1.5f;

    public float params_x1;
    public float params_x2;
    public float params_x3;

    public float ReviseParams_X1() => MathF.Pow(AppData.Instance.difficult_N, params_x1);

    public float ReviseParams_X2() => MathF.Pow(AppData.Instance.difficult_N, params_x2);

    public float ReviseParams_X3() => MathF.Pow(AppData.Instance.difficult_N, params_x3);

    public void ChangeDifficult_Defealt() => ChangeDifficulty(-factor_defealt);

    public void ChangeDifficult_Pass() => ChangeDifficulty(factor_pass);

    private static void ChangeDifficulty(float change)
    {
        AppData.Instance.difficult_N = Math.Clamp(AppData.Instance.difficult_N + change, difficult_Min, difficult_Max);
        AppData.SaveData();
    }
}
