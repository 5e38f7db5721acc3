/*
 * Applies clip poses to one object, relative to how it stood at rest. For each moment Show
 * remembers the rest values of newly changed aspects, mixes the track's pose with the one left
 * behind, and writes the result through Write, Draw and the node's On. Animator calls Leave on its
 * parts before it begins another clip, so that the mix starts from the pose last shown.
 */
using System.Numerics;
using Tovik.Runtime.Drawing;
using Tovik.Runtime.Objects;
using Tovik.Runtime.Widgets;

namespace Tovik.Runtime.Motion;

/// <summary>
/// An object that clips move. It remembers how the object stood when a clip first changed something of it, and brings
/// that back when no clip changes it any more.
/// </summary>
internal sealed class Part(Node node)
{
    private readonly Sprite? sprite = node.Get<Sprite>();
    private readonly Image? image = node.Get<Image>();
    private readonly ITinted? tinted = node.Get<ITinted>();
    private readonly IFaded? faded = node.Get<IFaded>();
    private readonly IFilled? filled = node.Get<IFilled>();

    /// <summary>
    /// The aspects that clips hold at present. A rest value below counts only while its flag is set
    /// here.
    /// </summary>
    private Changes changed;
    private Pose now = Pose.Rest;
    private Pose before = Pose.Rest;

    private Vector3 place;
    private Quaternion rotation;
    private float lean;
    private Vector3 scale;
    private float fill;
    private Color color;
    private float alpha;
    private Picture? picture;
    private bool on;

    public Node Node => node;

    /// <summary>Whatever comes next comes out of the pose that is seen now.</summary>
    public void Leave() => before = now;

    /// <summary>Shows a moment of a clip, or of the way there from the pose before. Without a track it is at rest.</summary>
    public void Show(Track? track, float t, float share)
    {
        var wanted = track?.Changes ?? Changes.None;
        // Aspects of the former clip are written too, or they would stay as it left them.
        var changes = wanted | changed;
        if (changes == Changes.None)
            return;
        // Only newly taken aspects: remembering a held one again would make a half-animated value
        // its rest.
        Remember(wanted & ~changed);
        var pose = track?.At(t) ?? Pose.Rest;
        // Fill is written as it is, not relative to rest, so the way back must aim at the
        // remembered value, say 0.4, and not at the 1 of Pose.Rest.
        if ((changes & ~wanted & Changes.Fill) != 0)
            pose.Shape.Z = fill;
        // Released aspects stay held until the mix is complete; the write at share 1 then puts
        // them at rest and lets them go.
        changed = share < 1 ? changes : wanted;
        now = share < 1 ? Pose.Mix(before, pose, share) : pose;
        Write(changes);
        // Pictures and On can't be mixed, so they switch at once, whatever the share.
        if ((changes & Changes.Picture) != 0)
            Draw((wanted & Changes.Picture) != 0 ? track!.Picture(t) : picture);
        if ((changes & Changes.On) != 0)
            node.On = (wanted & Changes.On) != 0 ? track!.on!.At(t) > 0.5f : on;
    }

    /// <summary>
    /// Where the object lacks a component, a neutral value is kept: fill 1, white, alpha 1.
    /// </summary>
    private void Remember(Changes changes)
    {
        if ((changes & Changes.Place) != 0)
            place = node.Area is { } area ? new(area.Offset, 0) : node.LocalPosition;
        if ((changes & Changes.Turn) != 0)
            (rotation, lean) = (node.LocalRotation, sprite?.lean ?? 0);
        if ((changes & Changes.Shape) != 0)
            scale = node.Scale;
        if ((changes & Changes.Fill) != 0)
            fill = filled?.Fill ?? 1;
        if ((changes & Changes.Tint) != 0)
            (color, alpha) = (tinted?.Tint ?? Color.White, faded?.Alpha ?? 1);
        if ((changes & Changes.Picture) != 0)
            picture = sprite?.picture ?? image?.picture;
        if ((changes & Changes.On) != 0)
            on = node.On;
    }

    private void Write(Changes changes)
    {
        // A flipped sprite mirrors its sideways movement and its turn.
        var side = sprite is { flip: true } ? -1 : 1;
        if ((changes & Changes.Place) != 0)
            Move(now.Place.AsVector3() * new Vector3(side, 1, 1));
        if ((changes & Changes.Turn) != 0)
        {
            if (sprite != null)
                sprite.lean = lean + now.Place.W * side;
            else
                node.LocalRotation = rotation * (node.Area != null ? Turn.Roll(now.Place.W) : Turn.About(now.Place.W));
        }
        // Depth follows width, as a pose has no number for it.
        if ((changes & Changes.Shape) != 0)
            node.Scale = scale * new Vector3(now.Shape.X, now.Shape.Y, now.Shape.X);
        if ((changes & Changes.Fill) != 0 && filled != null)
            filled.Fill = now.Shape.Z;
        if ((changes & Changes.Tint) != 0)
            Paint(Color.From(now.Tint));
    }

    private void Move(Vector3 heights)
    {
        if (node.Area is { } area)
        {
            // Poses count in the object's own heights: 0.5 at an extent of 40 moves it by 20 from
            // rest.
            area.Offset = place.AsVector2() + heights.AsVector2() * area.Extent.Y;
            return;
        }
        var way = heights * (sprite?.size ?? 1);
        // A figure sways on the screen, wherever the object that carries it looks.
        if (heights.X != 0 && sprite != null && node.Parent is { } parent)
            way = Vector3.Transform(way, Quaternion.Conjugate(parent.Rotation));
        node.LocalPosition = place + way;
    }

    private void Paint(Color by)
    {
        // Alpha goes to one place only. Left in the colour as well, 0.5 would be applied twice on
        // an object that has both.
        if (faded != null)
        {
            faded.Alpha = alpha * by.A;
            by = by with { A = 1 };
        }
        if (tinted != null)
            tinted.Tint = color * by;
    }

    private void Draw(Picture? shown)
    {
        if (sprite != null)
            sprite.picture = shown;
        else if (image != null)
            image.picture = shown;
    }
}
