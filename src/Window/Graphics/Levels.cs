using System.Runtime.InteropServices;
using Raylib_cs;

namespace Tovik.Window.Graphics;

/// <summary>Hands the pixels of a page to the graphics driver, with all smaller sizes.</summary>
internal static unsafe partial class Levels
{
    private const int Flat = 0x0DE1, Shrinking = 0x2801, NearestLevel = 0x2701, Rgba = 0x1908, Rgba8 = 0x8058, Byte = 0x1401;

    public static uint Load(byte* pixels, int width, int height, int levels)
    {
        if (!OperatingSystem.IsLinux())
            return Rlgl.LoadTexture(pixels, width, height, PixelFormat.UncompressedR8G8B8A8, levels);
        // Linux's drivers take the memory twice, and copy the page, unless they hear before its pixels that smaller sizes follow.
        GenTextures(1, out var id);
        BindTexture(Flat, id);
        TexParameter(Flat, Shrinking, NearestLevel);
        for (var level = 0; level < levels; level++)
        {
            var (wide, high) = (Math.Max(width >> level, 1), Math.Max(height >> level, 1));
            TexImage(Flat, level, Rgba8, wide, high, 0, Rgba, Byte, pixels);
            pixels += wide * high * sizeof(uint);
        }
        BindTexture(Flat, 0);
        return id;
    }

    [LibraryImport("libGL.so.1", EntryPoint = "glGenTextures")]
    private static partial void GenTextures(int count, out uint id);

    [LibraryImport("libGL.so.1", EntryPoint = "glBindTexture")]
    private static partial void BindTexture(int kind, uint id);

    [LibraryImport("libGL.so.1", EntryPoint = "glTexParameteri")]
    private static partial void TexParameter(int kind, int name, int value);

    [LibraryImport("libGL.so.1", EntryPoint = "glTexImage2D")]
    private static partial void TexImage(int kind, int level, int inside, int width, int height, int border, int format, int type, byte* pixels);
}
