namespace Tovik.Game;

/// <summary>What the tuning file says about the difficulty. It is the same for every player, so it outlives the profile.</summary>
public sealed class DifficultyTuning
{
    /// <summary>The exponents that turn N into a multiplier: for enemies, for lamps, for the cards of a level-up.</summary>
    public float params_x1;
    public float params_x2;
    public float params_x3;

    /// <summary>The steps of N.</summary>
    public float factor_defealt = 0.05f;
    public float factor_pay = 0.1f;
    public float factor_pass = 0.1f;

    public float difficult_Min = 0.6f;
    public float difficult_Max = 1.5f;

    /// <summary>Chances in percent.</summary>
    public int startPowerUp;
    public int levelUpRed;
    public int levelUpNormal;
}
