namespace Tovik.Tables;

/// <summary>One of the handicaps of a challenge: two numbers whose meaning hangs on its place.</summary>
public sealed class ChallengeParam
{
    public int param_x;
    public int param_y;
}
