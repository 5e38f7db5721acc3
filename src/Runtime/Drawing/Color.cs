/*
 * Holds a colour as four floats and never clamps them, so a product or mix can leave 0 to 1.
 * Mixing passes through Vector4 to blend all four channels alike. Text, whether name or hex
 * digits, first becomes one uint with red in the highest byte and alpha in the lowest, which Of
 * splits.
 */
using System.Globalization;
using System.Numerics;

namespace Tovik.Runtime.Drawing;

/// <summary>Red, green, blue and how much of it is seen, each 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    /// <summary>
    /// White rather than black, so that mixing a white towards it lowers only alpha and doesn't
    /// darken on the way.
    /// </summary>
    public static readonly Color Clear = new(1, 1, 1, 0);

    public Color Fade(float alpha) => this with { A = A * alpha };

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public static Color Mix(Color a, Color b, float t) => From(Vector4.Lerp(a.Vector, b.Vector, t));

    public Vector4 Vector => new(R, G, B, A);

    public static Color From(Vector4 v) => new(v.X, v.Y, v.Z, v.W);

    /// <summary>Reads "#rgb", "#rrggbb", "#rrggbbaa" or one of the few names that texts use.</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        // Stays the result whenever false is returned.
        color = White;
        if (text.Length > 0 && text[0] == '#')
            text = text[1..];
        else
        {
            // Names match by exact case; hex digits without "#" end up as null here.
            uint? named = text switch
            {
                "white" => 0xFFFFFFFF,
                "black" => 0x000000FF,
                // Pure red can hardly be read on a dark ground.
                "red" => 0xFF5C5CFF,
                "green" => 0x00FF00FF,
                "blue" => 0x0000FFFF,
                "yellow" => 0xFFEB04FF,
                "orange" => 0xFFA500FF,
                "clear" => 0xFFFFFF00,
                _ => null,
            };
            if (named is { } known)
                color = Of(known);
            return named != null;
        }
        // Fails on a lone "#", on signs and spaces, and on more than 32 bits.
        if (!uint.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var bits))
            return false;
        switch (text.Length)
        {
            case 3:
                // Times 0x11 doubles a digit: "#f80" gives 0xFF8800FF, opaque.
                color = Of((bits >> 8 & 15) * 0x11000000 | (bits >> 4 & 15) * 0x110000 | (bits & 15) * 0x1100 | 255);
                return true;
            case 6:
                color = Of(bits << 8 | 255);
                return true;
            case 8:
                color = Of(bits);
                return true;
            default:
                return false;
        }
    }

    private static Color Of(uint rgba) => new((rgba >> 24) / 255f, (rgba >> 16 & 255) / 255f, (rgba >> 8 & 255) / 255f, (rgba & 255) / 255f);
}
