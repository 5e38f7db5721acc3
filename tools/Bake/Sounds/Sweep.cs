/*
 * Holds the points of a sweep and gives the value at any part of its time, moving by difference
 * or, for frequencies, by ratio.
 */
using System.Globalization;

namespace Tovik.Bake.Sounds;

/// <summary>A value that moves while a note sounds: "900 300 200" passes three points, evenly spread over its time.</summary>
public sealed class Sweep
{
    private readonly float[] points;
    private readonly bool geometric;

    public Sweep(params float[] points) => this.points = points;

    private Sweep(float[] points, bool geometric)
    {
        this.points = points;
        this.geometric = geometric;
    }

    public bool Still => points.Length == 1;

    public static Sweep Parse(string text) => new(Read(text));

    /// <summary>Frequencies move by ratio, as the ear hears them.</summary>
    public static Sweep ParseHertz(string text)
    {
        var points = Read(text);
        // At divides by a point and raises the ratio to a power, so 0 cannot be let in.
        if (Array.Exists(points, point => point <= 0))
            throw new FormatException("a frequency is above 0");
        return new Sweep(points, true);
    }

    private static float[] Read(string text) =>
        Array.ConvertAll(text.Split(' ', StringSplitOptions.RemoveEmptyEntries), word => float.Parse(word, CultureInfo.InvariantCulture));

    public float At(float part)
    {
        if (points.Length == 1)
            return points[0];
        var place = Math.Clamp(part, 0, 1) * (points.Length - 1);
        // The end belongs to the last pair: with three points, part 1 gives place 2, index 1 and
        // rest 1. For "900 300 200", part 0.25 gives place 0.5, so 600 by difference and about 520
        // by ratio.
        var index = Math.Min((int)place, points.Length - 2);
        var (from, to, rest) = (points[index], points[index + 1], place - index);
        return geometric ? from * MathF.Pow(to / from, rest) : from + (to - from) * rest;
    }
}
