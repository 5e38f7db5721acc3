/*
 * Flies straight ahead while the game is playing and acts on what it touches. Living enemies use
 * up its passes, supply boxes only drop, and anything else is ignored.
 */
namespace Tovik.Game;

/// <summary>A shot that turns two ordinary enemies into sheep. No perk fires it yet.</summary>
public sealed class SheepBullet : AbstractBullet
{
    public Template? sheepPrefab;
    public float m_MoveSpeed = 30;

    private int penetrateNum;

    protected override void OnEnable()
    {
        base.OnEnable();
        // Set anew each time it is enabled, as a recycled shot would come back with its passes
        // used up. From 1, the first enemy leaves 0 and the second -1, which ends it.
        penetrateNum = 1;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (GameManager.Instance.IsPlaying)
            Node.Position += Node.Forward * (m_MoveSpeed * GameTime.Delta);
    }

    protected override void OnTouch(Shape own, Shape other)
    {
        if (penetrateNum < 0)
            return;
        if (other.Node.Up<Enemy>() is { m_State: not Enemy.EnemyState.Die } enemy)
            Change(enemy);
        else if (other.Node.Up<SupplyBox>() is { } box)
            box.Drop();
        else
            return;
        PlayClip();
        if (penetrateNum < 0)
            Recycle();
    }

    /// <summary>The strong ones use up a pass and stay what they are.</summary>
    private void Change(Enemy enemy)
    {
        penetrateNum--;
        if (enemy.m_Type is Enums.EnemyType.Special or Enums.EnemyType.Boss)
            return;
        // Read before the enemy is changed. The sheep's direction points from the hero to here, so
        // it runs away from him.
        var at = enemy.Node.Position;
        if (sheepPrefab != null)
            PerkLooks.Play(sheepPrefab, at).Get<Sheep>()!.InitData((at - Player.Instance.Node.Position) with { Y = 0 });
        enemy.ChangeSheep();
    }
}
