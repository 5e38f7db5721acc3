using System.Numerics;
using System.Runtime.InteropServices;
using Tovik.Runtime.Drawing;

namespace Tovik.Window.Graphics;

/// <summary>What is done to the colours of a piece, packed into bytes.</summary>
[StructLayout(LayoutKind.Sequential)]
internal readonly struct Paint
{
    /// <summary>Multiplied by its alpha, as the pictures are. A glowing one has no alpha left: it hides nothing.</summary>
    private readonly uint tint;

    /// <summary>A colour, and how much of it lies over the picture.</summary>
    private readonly uint cover;

    /// <summary>Dissolved, grey, and which of the sheet's smaller sizes is read.</summary>
    private readonly uint effect;

    public Paint(Color tint, bool glow = false, float grey = 0, Color cover = default, float dissolve = 0)
    {
        this.tint = Pack(new(tint.R * tint.A, tint.G * tint.A, tint.B * tint.A, glow ? 0 : tint.A));
        this.cover = cover.A <= 0 ? 0 : Pack(cover.Vector);
        effect = dissolve <= 0 && grey <= 0 ? 0 : Pack(new(dissolve, grey, 0, 0));
    }

    private Paint(in Paint other, uint level) => (tint, cover, effect) = (other.tint, other.cover, other.effect | level << 16);

    public Finish Finish => effect == 0 ? Finish.Plain : Finish.Altered;

    /// <summary>Reads the picture from a smaller size of its sheet: 1 is half as large, 2 a quarter.</summary>
    public Paint Reduced(float level) => new(this, (uint)(Math.Clamp(level / 8, 0, 1) * 255 + 0.5f));

    private static uint Pack(Vector4 shares)
    {
        shares = Vector4.Clamp(shares, Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
        return (uint)shares.X | (uint)shares.Y << 8 | (uint)shares.Z << 16 | (uint)shares.W << 24;
    }
}
