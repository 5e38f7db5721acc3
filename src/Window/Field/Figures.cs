/*
 * Gathers the visuals in view into two lists and draws them through four painters that share one
 * batch. Marks come first, then the shadows of sprites, then standing things of order 0 or less,
 * then the marks that show through, then the remaining standing things. Both lists live only for
 * one call of Draw: Collect fills them, and they are emptied at the end so that nothing is drawn
 * twice in the next frame.
 */
using System.Runtime.InteropServices;
using Tovik.Runtime.Drawing;
using Tovik.Window.Graphics;

namespace Tovik.Window.Field;

/// <summary>Draws what stands, lies and flies: first what lies on the ground, then the rest from the farthest to the nearest.</summary>
internal sealed class Figures(Batch batch, Sheets sheets, Bodies bodies)
{
    private readonly Flat flat = new(batch, sheets);
    private readonly Upright upright = new(batch, sheets, bodies);
    private readonly Strips strips = new(batch, sheets);
    private readonly Specks specks = new(batch, sheets, bodies);
    private readonly List<Mark> marks = [];
    private readonly List<Standing> standing = [];

    /// <param name="isThrong">So much that what lies below is drawn while the rest is still sorted.</param>
    public void Draw(Drawn drawn, in Eye eye, bool isThrong = false)
    {
        Collect(drawn, eye);
        var faint = eye with { Light = eye.Light.Fade(drawn.Faintness) };
        // The sort doesn't keep equal elements in place, so Turn decides between marks of the same
        // order. Without it, overlapping ones could swap from frame to frame.
        marks.Sort(static (a, b) => a.order != b.order ? a.order.CompareTo(b.order) : a.Turn.CompareTo(b.Turn));
        foreach (var mark in marks)
            flat.Draw(mark, in mark.IsFaint ? ref faint : ref eye);
        foreach (var one in standing)
            if (one.Visual is Sprite { shadow: > 0 } sprite)
                flat.Shadow(sprite, eye);
        if (isThrong)
            batch.Begin();
        // Sorts the list's own storage through a span, so nothing may be added to it meanwhile.
        CollectionsMarshal.AsSpan(standing).Sort();
        var next = 0;
        for (; next < standing.Count && standing[next].Visual.order <= 0; next++)
            Draw(standing[next].Visual, eye, faint);
        // Above the creatures, below the hero.
        foreach (var mark in marks)
            if (mark.through > 0)
                flat.Draw(mark, eye with { Light = eye.Light.Fade(mark.through) });
        // Goes on where the first loop stopped, so each standing thing is drawn once.
        for (; next < standing.Count; next++)
            Draw(standing[next].Visual, eye, faint);
        marks.Clear();
        standing.Clear();
    }

    private void Collect(Drawn drawn, in Eye eye)
    {
        var visuals = drawn.Visuals;
        for (var i = 0; i < visuals.Count; i++)
        {
            var visual = visuals[i];
            var at = visual.Node.Position;
            switch (visual)
            {
                case Sprite sprite:
                    var scale = sprite.Node.WorldScale;
                    // The radius is generous: size 2 at scale 1 is tested with 3 units around the
                    // node. The absolute scale keeps mirrored sprites in view.
                    if (sprite.tint.A > 0 && eye.Sees(at, sprite.size * 1.5f * MathF.Max(MathF.Abs(scale.X), MathF.Abs(scale.Y))))
                        standing.Add(new(visual, eye.Depth(at) - sprite.ahead));
                    break;
                case Mark mark:
                    // Half the diagonal reaches the corners however the mark is turned: size 6 by
                    // 8 gives 5.
                    if (mark.tint.A > 0 && eye.Sees(at, mark.size.Length() / 2 * mark.Node.WorldScale.X))
                        marks.Add(mark);
                    break;
                case Ground:
                    break;
                default:
                    // Beams, trails, lines and particles can reach far from their node, so its
                    // position alone can't rule them out here.
                    standing.Add(new(visual, eye.Depth(at)));
                    break;
            }
        }
    }

    private void Draw(Visual visual, in Eye clear, in Eye faint)
    {
        ref readonly var eye = ref visual.IsFaint ? ref faint : ref clear;
        switch (visual)
        {
            case Sprite sprite:
                upright.Draw(sprite, eye);
                break;
            case Beam beam:
                strips.Draw(beam, eye);
                break;
            case Trail trail:
                strips.Draw(trail, eye);
                break;
            case Line line:
                strips.Draw(line, eye);
                break;
            case Emitter emitter:
                specks.Draw(emitter, eye);
                break;
        }
    }

    /// <summary>Sorted by the visual's own order first, then from far to near.</summary>
    private readonly struct Standing(Visual visual, float depth) : IComparable<Standing>
    {
        public readonly Visual Visual = visual;
        private readonly int order = visual.order;
        private readonly int turn = visual.Turn;
        private readonly float depth = depth;

        /// <summary>
        /// Depth is compared the other way round: of 12 and 5 in the same order, 12 comes first and
        /// 5 is painted over it.
        /// </summary>
        public int CompareTo(Standing other) =>
            order != other.order ? order.CompareTo(other.order)
            : depth != other.depth ? other.depth.CompareTo(depth)
            : turn.CompareTo(other.turn);
    }
}
