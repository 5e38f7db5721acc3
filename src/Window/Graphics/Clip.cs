using Raylib_cs;

namespace Tovik.Window.Graphics;

/// <summary>A rectangle of the window in pixels from its lower left corner.</summary>
internal readonly record struct Clip(int X, int Y, int Width, int Height)
{
    public static void Apply(Clip? clip)
    {
        if (clip is not { } c)
        {
            Rlgl.DisableScissorTest();
            return;
        }
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(c.X, c.Y, c.Width, c.Height);
    }
}
