namespace Tovik.Tables;

/// <summary>The numbers of the layers on which objects touch each other.</summary>
public static class Layer
{
    public const int Default = 0;
    public const int UI = 5;
    public const int bullet = 8;
    public const int Player = 9;
    public const int Enemy = 10;
    public const int Scene = 11;
    public const int Wall = 12;
    public const int Box = 13;
    public const int EnemyBullet = 14;
}
