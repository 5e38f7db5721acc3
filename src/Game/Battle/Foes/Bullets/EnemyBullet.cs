namespace Tovik.Game.Battle;

/// <summary>The plain shot of an enemy.</summary>
public sealed class EnemyBullet : FlyingShot;
