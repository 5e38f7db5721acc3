namespace Tovik.Game;

/// <summary>The plain shot of an enemy.</summary>
public sealed class EnemyBullet : FlyingShot;
