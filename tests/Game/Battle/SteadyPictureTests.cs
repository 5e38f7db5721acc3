/*
 * Measures from frame to frame how far things move on the screen or in the world, to find jerks
 * that a look at the end state would miss. The field is ticked with frame lengths that the tests
 * choose, since trouble arises where frames and physics steps do not coincide. Positions are taken
 * after each tick and compared with those of the tick before.
 */
using System.Numerics;
using Tovik.Tests.Game.Battle.Waves;

namespace Tovik.Tests.Game.Battle;

public sealed class SteadyPictureTests
{
    /// <summary>The physics have fifty steps a second, displays any number of frames.</summary>
    [Theory]
    [InlineData(50)]
    [InlineData(60)]
    [InlineData(75)]
    [InlineData(120)]
    [InlineData(144)]
    [InlineData(240)]
    [InlineData(30, 240)]
    public void Who_walks_straight_on_stands_still_in_the_picture(int slowest, int fastest = 0)
    {
        using var field = new Field();
        Field.Begin(Enums.StageType.Normal, 0, 0, Field.Wave(0), Field.Wave(600));
        PetBehaviour.Instance!.Come(Field.Hero, ConfigAssetsMgr.Instance._petConfig.GetInfo(20711), 0);
        TovikOptionsMgr.Instance.ChooseTovikOption((int)Enums.TovikOptionsType.BoomBoom);
        field.World.Input.Stick = Vector2.Normalize(new(2, 1));
        // A fixed seed gives the same uneven frames each time.
        var chance = new Random(1);
        // Pet, bomb and camera need time to fall into step with the hero before anything is
        // measured.
        Walk(4);
        List<Node> seen = [Field.Hero, PetBehaviour.Instance.Node, World.Current.Scene.Components().OfType<BoomBoom>().First(bomb => bomb.m_BoomState == BoomBulletState.Follow).Node];
        var last = Places();
        Walk(1, () =>
        {
            // Who moves along with the camera must shift by at most 1 on the screen. At 240 frames
            // a second almost five frames fall on one physics step, so anything moved by physics
            // alone would stand and then leap.
            Assert.All(Places().Zip(last, Vector2.Distance), jump => Assert.InRange(jump, 0, 1));
            last = Places();
        });

        List<Vector2> Places() => seen.ConvertAll(node => UIDynamicEffectMgr.Instance.WorldToScreen(node));

        void Walk(float seconds, Action? each = null)
        {
            for (var left = seconds; left > 0;)
            {
                var frame = 1 / (fastest == 0 ? slowest : float.Lerp(slowest, fastest, chance.NextSingle()));
                field.World.Tick(frame);
                left -= frame;
                each?.Invoke();
            }
        }
    }

    /// <summary>Also those that lie close, are met on the way or are called while they fly already.</summary>
    [Fact]
    public void Gems_glide_to_the_hero_without_a_leap()
    {
        using var field = new Field();
        Field.Begin(Enums.StageType.Normal, 0, 0, Field.Wave(0), Field.Wave(600));
        // Lays 24 gems in a spiral, from 2 to 25 units away and 50 degrees apart.
        for (var i = 0; i < 24; i++)
            EnemyDropSpawner.Instance.SpawnerDrop_Item(201, Vector3.Transform(new(0, 0, 2 + i), Turn.About(50 * i)));
        var gems = EnemyDropSpawner.Instance.ExpList.ConvertAll(gem => gem.Get<ExperiencePropTrigger>()!);
        var last = gems.ConvertAll(gem => gem.look.Position);
        for (var frame = 0; frame < 120; frame++)
        {
            // The second call, at frame 25, meets gems that are already flying.
            if (frame is 0 or 25)
                EnemyDropSpawner.Instance.CollectAllExp();
            field.World.Input.Stick = new(MathF.Sin(frame / 20f), MathF.Cos(frame / 20f));
            field.World.Tick(1 / 60f);
            for (var i = 0; i < gems.Count; i++)
            {
                // Gems already collected have left the list and are not measured. What counts is
                // the visible part, not the node; 1.8 units in a frame are 108 a second.
                if (EnemyDropSpawner.Instance.ExpList.Contains(gems[i].Node))
                    Assert.InRange(Vector3.Distance(gems[i].look.Position, last[i]), 0, 1.8f);
                last[i] = gems[i].look.Position;
            }
        }
    }

    [Fact]
    public void A_boss_who_falls_behind_does_not_turn_round_in_every_frame()
    {
        using var field = new Field();
        Field.Begin(Enums.StageType.Normal, 0, 0, Field.Wave(0), Field.Wave(600));
        EnemySpawnerMgr.Instance.SpawnBoss(203, new(0, 0, 20), 0);
        var boss = EnemySpawnerMgr.Instance.m_enemyList[^1].Get<BossBehavior>()!;
        // Far more than the 10 seconds played here.
        boss.m_WaitingTimeVec2 = new(99, 99);
        field.World.Input.Stick = Vector2.UnitX;
        var (turns, side) = (0, true);
        for (var i = 0; i < 600; i++)
        {
            field.World.Tick(1 / 60f);
            // C# evaluates the left operand first, so the old side is compared with the new one
            // while the new one is stored for the next frame.
            turns += side == (side = boss.Node.Forward.X > 0) ? 0 : 1;
        }
        Assert.InRange(turns, 0, 20);
    }
}
