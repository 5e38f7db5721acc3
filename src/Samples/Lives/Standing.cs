namespace Tovik.Samples;

/// <summary>A player's strength beside the one that growth.csv expects on his stage.</summary>
public sealed record Standing(int Level, int Power, int ExpectedPower, int Hp, int ExpectedHp, float Difficulty)
{
    public float PowerShare => (float)Power / ExpectedPower;

    public float HpShare => (float)Hp / ExpectedHp;

    public bool IsAsExpected => Math.Min(PowerShare, HpShare) >= Pace.Weakest && Math.Max(PowerShare, HpShare) <= Pace.Strongest;
}
