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
        var chance = new Random(1);
        Walk(4);
        List<Node> seen = [Field.Hero, PetBehaviour.Instance.Node, World.Current.Scene.Components().OfType<BoomBoom>().First(bomb => bomb.m_BoomState == BoomBulletState.Follow).Node];
        var last = Places();
        Walk(1, () =>
        {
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
}
