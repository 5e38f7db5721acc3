namespace Tovik.Game;

/// <summary>The states of a reward that has to be earned first, such as the chest of a stage.</summary>
public static class AwardStatue
{
    public const int Claimed = 0;
    public const int Claimable = 1;
    public const int NotReached = 2;
}
