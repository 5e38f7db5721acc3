/*
 * Draws a still copy of a world's scene straight through the graphics library, so that its time
 * can be held against that of the game's own window. The constructor takes ground, sprites and
 * camera once from what the world has drawn, so later movement doesn't show. Draw then lays down
 * the ground, all shadows and last the figures, so no shadow covers a figure.
 */
using System.Numerics;
using Raylib_cs;
using Tovik.Window.Graphics;
using Color = Raylib_cs.Color;

namespace Tovik.Benchmarks;

/// <summary>
/// The yardstick of drawing: the same ground, shadows and figures at the same places, handed to the graphics library one
/// by one without sorting, effects or anything else that a game needs.
/// </summary>
internal sealed class Bare
{
    private readonly Sheets sheets = new();
    private readonly List<(Picture Picture, Vector3 At, float Size, float Shadow)> figures = [];
    private readonly Ground ground;
    private readonly Picture shadow = Pictures.Find("effects/glow")!;
    private Camera3D camera;

    public Bare(World world)
    {
        ground = world.Drawn.Visuals.OfType<Ground>().First();
        // Farthest first, by the game's z before Turn negates it: without a depth test, the later
        // picture covers the earlier.
        foreach (var sprite in world.Drawn.Visuals.OfType<Sprite>().OrderByDescending(s => s.Node.Position.Z))
            figures.Add((sprite.picture!, Turn(sprite.Node.Position), sprite.size, sprite.shadow));
        var eye = world.Drawn.Camera!;
        camera = new Camera3D(Turn(eye.Node.Position), Turn(eye.Node.Position + eye.Node.Forward), Vector3.UnitY, eye.angle, CameraProjection.Perspective);
    }

    public void Draw()
    {
        Raylib.BeginMode3D(camera);
        // Must follow BeginMode3D, which turns the depth test on.
        Rlgl.DisableDepthTest();
        Raylib.BeginBlendMode(BlendMode.AlphaPremultiply);
        const float reach = 140;
        var repeats = reach * 2 / ground.repeat;
        Flat(sheets.Of(ground.picture).Id, new(0, 0, repeats, repeats), default, reach);
        var soft = sheets.Of(shadow);
        foreach (var (_, at, size, share) in figures)
            Flat(soft.Id, Share(shadow, soft), at with { Y = 0 }, size * share / 2);
        // Square to the line of sight, so that the pictures face the tilted camera; this holds
        // while the camera has no yaw or roll.
        var up = Vector3.Normalize(Vector3.Cross(Vector3.UnitX, camera.Target - camera.Position));
        foreach (var (picture, at, size, _) in figures)
        {
            var source = new Rectangle(picture.Source.X, picture.Source.Y, picture.Source.Width, picture.Source.Height);
            var sheet = sheets.Of(picture);
            // Pixel is one pixel's share of the sheet, so 1/1024 gives back 1024; rounding removes
            // the float error.
            var texture = new Texture2D { Id = sheet.Id, Width = (int)MathF.Round(1 / sheet.Pixel.X), Height = (int)MathF.Round(1 / sheet.Pixel.Y), Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
            // The middle sits 0.42 of the size up, so a figure of 5 reaches 0.4 below its point.
            Raylib.DrawBillboardPro(camera, texture, source, at + up * (size * 0.42f), up, new(size), new(size / 2), 0, Color.White);
        }
        Raylib.EndBlendMode();
        Raylib.EndMode3D();
    }

    /// <summary>The library's x and z make a right-handed ground, ours a left-handed one.</summary>
    private static Vector3 Turn(Vector3 at) => at with { Z = -at.Z };

    private static Rectangle Share(Picture picture, Window.Graphics.Sheet sheet) => new(
        picture.Source.X * sheet.Pixel.X, picture.Source.Y * sheet.Pixel.Y, picture.Source.Width * sheet.Pixel.X, picture.Source.Height * sheet.Pixel.Y);

    private static void Flat(uint texture, Rectangle part, Vector3 at, float half)
    {
        Rlgl.SetTexture(texture);
        Rlgl.Begin(DrawMode.Quads);
        Rlgl.Color4ub(255, 255, 255, 255);
        // Counter-clockwise seen from above; the other way round, culling would drop the quad.
        foreach (var (x, z) in ((float, float)[])[(0, 0), (0, 1), (1, 1), (1, 0)])
        {
            Rlgl.TexCoord2f(part.X + part.Width * x, part.Y + part.Height * z);
            Rlgl.Vertex3f(at.X + (x * 2 - 1) * half, 0, at.Z + (z * 2 - 1) * half);
        }
        Rlgl.End();
        Rlgl.SetTexture(0);
    }
}
