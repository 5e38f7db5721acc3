/*
 * Plays a battle with a roaming player, then feeds the recorded finger into a second battle with
 * the same seed and compares the two frame by frame. A Witness component in each world does the
 * recording while the world ticks. Anything that draws on chance or time from outside the world
 * makes the two records part.
 */
using System.Numerics;

namespace Tovik.Tests.Game.Battle;

public sealed class ReplayTests
{
    private const float Minute = 60;

    [Fact]
    public void The_same_touches_and_chance_give_the_same_battle()
    {
        var first = Watch(out var battle);
        using (battle)
            battle.Until(() => BattleWorld.Waves.timer > Minute, 200, () =>
            {
                // The hero roams only in frames in which GetPast returns false.
                if (!battle.GetPast())
                    battle.Roam();
            });
        // A battle in which little happened would prove little.
        Assert.True(first.Kills > 20);

        var second = Watch(out battle);
        using (battle)
            foreach (var (point, down) in first.Touches)
            {
                // One recorded entry stands for one frame, so there has to be exactly one Tick for
                // each, with the finger set before it.
                battle.World.Input.Move(point);
                if (down)
                    battle.World.Input.Press(point);
                else
                    battle.World.Input.Release();
                battle.World.Tick(BattleWorld.Frame);
            }
        // The first frame that differs is reported with both texts, which points to whatever went
        // astray first.
        for (var i = 0; i < first.Seen.Count; i++)
            Assert.True(first.Seen[i] == second.Seen[i], $"frame {i}:\n{first.Seen[i]}\n{second.Seen[i]}");
    }

    private static Witness Watch(out BattleWorld battle)
    {
        battle = new BattleWorld(seed: 7);
        return battle.World.Lasting.Add(new Node("Witness")).Add<Witness>();
    }

    /// <summary>Writes down the finger, the kills and where everything stands in each frame.</summary>
    private sealed class Witness : Component
    {
        public readonly List<(Vector2 Point, bool Down)> Touches = [];
        public readonly List<string> Seen = [];

        public int Kills { get; private set; }

        protected override void OnFrame()
        {
            // Renewed in each frame so that the hero outlives the minute. It happens in both
            // battles alike and so causes no difference.
            BattleWorld.Hero.StartInvincible(1);
            var world = World.Current;
            Kills = BattleWorld.Run.KillEnemyNumber;
            Touches.Add((world.Input.Point, world.Input.Down));
            Seen.Add($"{Kills} {string.Join(' ', world.Scene.Roots.Where(r => r.Active).Select(r => $"{r.Name} {r.Position}"))}");
        }
    }
}
