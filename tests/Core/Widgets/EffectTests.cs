/*
 * Checks small screen effects: a wiggling button, a drifting picture and canvases lifted by guide
 * steps. Put gives each one a node with an area under the UI root, and Live lets the animations
 * run.
 */
using System.Numerics;
using Tovik.Tests.Core.Screens;

namespace Tovik.Tests.Core.Widgets;

public sealed class EffectTests : ScreenWorld
{
    private static Node Put(string name)
    {
        var node = UI.Node.Add(new Node(name));
        Area.Of(node);
        return node;
    }

    [Fact]
    public void A_video_button_wiggles_in_a_pause_and_a_passing_picture_stands_still()
    {
        var button = Put("Video");
        button.Add<VedioButtonAnimation>();
        var image = Put("Clouds").Add<Image>();
        image.Node.Add(new MaterialOffsetAnimation { material = image, offsetXspeed = 1 });
        Live(0.5f);
        Assert.Equal(0.5f, image.shift.X, 0.05f);
        // With game time stopped the picture keeps its shift of 0.5, but the button goes on. It is
        // enlarged at 2.2 s, at rest at 3.4 s and enlarged again at 5.2 s.
        World.Clock.Scale = 0;
        Live(1.7f);
        Assert.True(button.Scale.X > 1.2f);
        Live(1.2f);
        Assert.Equal((1, Quaternion.Identity), (button.Scale.X, button.LocalRotation));
        Live(1.8f);
        Assert.True(button.Scale.X > 1.2f);
        Assert.Equal(0.5f, image.shift.X, 0.05f);
    }

    [Fact]
    public void A_guide_step_lifts_what_it_points_at()
    {
        // Lifted from the start, so that the next check shows that adding the control lowers it.
        var part = new Canvas { lifted = true };
        Put("Part").Add(part);
        Put("Screen").Add(new UICanvasOrderCtrl { targetOrder = 7, curGuideEnums = [Enums.GuideStepEnum.PetInfo_LevelUp], canvasList = [part] });
        Assert.False(part.lifted);
        NoviceGuideDataMgr.Instance.OnGruideStepEnterAction!(Enums.GuideStepEnum.PetInfo_LevelUp);
        Assert.Equal((true, 7), (part.lifted, part.order));
        // A step outside curGuideEnums puts the canvas down again, with order 1.
        NoviceGuideDataMgr.Instance.OnGruideStepEnterAction!(Enums.GuideStepEnum.Empty);
        Assert.Equal((false, 1), (part.lifted, part.order));
    }
}
