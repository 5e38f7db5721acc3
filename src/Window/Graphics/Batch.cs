using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Tovik.Window.Graphics;

/// <summary>
/// Collects four-cornered pieces and draws them in the order in which they came. Pieces in a row that lie on the same
/// sheet are drawn in one call, unless some of them need another shader.
/// </summary>
internal sealed unsafe partial class Batch : IDisposable
{
    /// <summary>As many pieces as two-byte corner numbers can reach.</summary>
    private const int Most = 16384;
    private const int Buffers = 3, Float = 0x1406, Byte = 0x1401;

    /// <summary>More than a picture is ever drawn in.</summary>
    private const int Parts = 8;

    private readonly Vertex[] corners;
    private readonly uint[] arrays = new uint[Buffers];
    private readonly uint[] buffers = new uint[Buffers];
    private readonly int room;
    private readonly uint order;
    private readonly Shader[] shaders;
    private readonly List<Stretch> stretches = [];
    private int count;
    private int turn;
    private Matrix4x4 view;

    /// <param name="shaders">One for each finish that is asked for.</param>
    /// <param name="room">How many pieces are collected before they are drawn.</param>
    public Batch(Shader[] shaders, int room = Most)
    {
        (this.shaders, this.room) = (shaders, room);
        corners = new Vertex[room * 4];
        var numbers = new ushort[room * 6];
        for (var i = 0; i < room; i++)
            foreach (var (place, corner) in ((int, int)[])[(0, 0), (1, 1), (2, 2), (3, 0), (4, 2), (5, 3)])
                numbers[i * 6 + place] = (ushort)(i * 4 + corner);
        fixed (ushort* data = numbers)
            order = Rlgl.LoadVertexBufferElement(data, numbers.Length * sizeof(ushort), false);
        for (var i = 0; i < Buffers; i++)
        {
            arrays[i] = Rlgl.LoadVertexArray();
            Rlgl.EnableVertexArray(arrays[i]);
            buffers[i] = Rlgl.LoadVertexBuffer(null, corners.Length * sizeof(Vertex), true);
            Part(0, 3, Float, 0);
            Part(1, 2, Float, 12);
            Part(2, 4, Byte, 20);
            Part(3, 4, Byte, 24);
            Part(4, 4, Byte, 28);
            Rlgl.EnableVertexBufferElement(order);
            Rlgl.DisableVertexArray();
        }
    }

    /// <summary>How often the graphics card was asked to draw since the last reset.</summary>
    public int Calls { get; set; }

    /// <summary>How many pieces are collected.</summary>
    public int Count => count;

    /// <summary>The part of the window, in pixels from its lower left corner, outside which nothing is drawn.</summary>
    public Clip? Clip { get; set; }

    /// <summary>Half the size in pixels of what is drawn into.</summary>
    public Vector2 Half { get; set; }

    /// <summary>Room for the corners of one piece: lower left, lower right, upper right, upper left.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public Span<Vertex> Add(uint sheet, Finish finish = Finish.Plain, Vector2 pixel = default)
    {
        if (count == room)
            Draw();
        if (stretches.Count == 0 || !stretches[^1].Takes(sheet, finish, Clip))
            stretches.Add(new(sheet, finish, Clip, count, pixel));
        return corners.AsSpan(count++ * 4, 4);
    }

    public Span<Vertex> Add(Sheet sheet) => Add(sheet, sheet.Finish);

    public Span<Vertex> Add(Sheet sheet, Finish finish) => Add(sheet.Id, finish, sheet.Pixel);

    public Span<Vertex> Add(Sheet sheet, in Paint paint) => Add(sheet, paint.Finish == Finish.Plain ? sheet.Facing : paint.Finish);

    /// <summary>Sets from where everything is seen that follows.</summary>
    public void Look(Matrix4x4 view)
    {
        Draw();
        this.view = view;
        foreach (var shader in shaders)
        {
            shader.Use();
            shader.Set("view", view);
        }
    }

    /// <summary>The same number for the same pieces.</summary>
    public int Fingerprint()
    {
        var print = new HashCode();
        print.AddBytes(MemoryMarshal.AsBytes(corners.AsSpan(0, count * 4)));
        foreach (var stretch in stretches)
            print.Add(stretch);
        return print.ToHashCode();
    }

    /// <summary>Forgets what was collected.</summary>
    public void Drop()
    {
        stretches.Clear();
        count = 0;
    }

    /// <summary>Draws what was collected, and lets a software renderer fill its pixels while the rest is still gathered.</summary>
    public void Begin()
    {
        Draw();
        if (OperatingSystem.IsLinux())
            Flush();
    }

    /// <summary>
    /// A software renderer keeps the pages with which a part was drawn until it needs the part's place again. So it gets as many parts
    /// again, of nothing, while it is still busy.
    /// </summary>
    public void Forget(uint sheet)
    {
        for (var i = 0; i < Parts; i++)
        {
            var corners = Add(sheet);
            for (var c = 0; c < corners.Length; c++)
                corners[c] = new(new(c is 1 or 2 ? 1 : 0, c < 2 ? 0 : 1, 0), default, new(default));
            Begin();
        }
    }

    /// <summary>Draws what was collected.</summary>
    public void Draw()
    {
        if (count == 0)
            return;
        turn = (turn + 1) % Buffers;
        Reduce();
        Rlgl.EnableVertexArray(arrays[turn]);
        fixed (Vertex* data = corners)
            Rlgl.UpdateVertexBuffer(buffers[turn], data, count * 4 * sizeof(Vertex), 0);
        Rlgl.ActiveTextureSlot(0);
        Clip? clip = null;
        Shader? shader = null;
        for (var i = 0; i < stretches.Count; i++)
        {
            var stretch = stretches[i];
            if (stretch.Clip != clip)
                Graphics.Clip.Apply(clip = stretch.Clip);
            var wanted = shaders[(int)stretch.Finish];
            if (shader != wanted)
                (shader = wanted).Use();
            Rlgl.EnableTexture(stretch.Sheet);
            Rlgl.DrawVertexArrayElements(stretch.From * 6, (EndOf(i) - stretch.From) * 6, null);
        }
        if (clip != null)
            Graphics.Clip.Apply(null);
        Rlgl.DisableTexture();
        Rlgl.DisableVertexArray();
        Calls += stretches.Count;
        Drop();
    }

    public void Dispose()
    {
        for (var i = 0; i < Buffers; i++)
        {
            Rlgl.UnloadVertexArray(arrays[i]);
            Rlgl.UnloadVertexBuffer(buffers[i]);
        }
        Rlgl.UnloadVertexBuffer(order);
    }

    [LibraryImport("libGL.so.1", EntryPoint = "glFlush")]
    private static partial void Flush();

    /// <summary>Finds out which size of its sheet each facing picture is read from, as the graphics card does for each pixel of all others.</summary>
    private void Reduce()
    {
        for (var i = 0; i < stretches.Count; i++)
        {
            var (stretch, end) = (stretches[i], EndOf(i));
            if (stretch.Finish != Finish.Facing || stretch.Pixel == default)
                continue;
            for (var piece = stretch.From; piece < end; piece++)
            {
                var four = corners.AsSpan(piece * 4, 4);
                var shrunk = MathF.Max(Shrunk(four[0], four[1], stretch.Pixel), Shrunk(four[0], four[3], stretch.Pixel));
                if (shrunk <= 1)
                    continue;
                var paint = four[0].Paint.Reduced(MathF.Log2(shrunk) / 2);
                for (var c = 0; c < four.Length; c++)
                    four[c].Paint = paint;
            }
        }
    }

    /// <summary>How many pixels of the sheet lie on one of the picture between two corners, squared.</summary>
    private float Shrunk(in Vertex from, in Vertex to, Vector2 pixel)
    {
        var depth = Vector4.Transform(from.Place, view).W;
        var way = Vector4.Transform(new Vector4(to.Place - from.Place, 0), view);
        return ((to.Spot - from.Spot) / pixel).LengthSquared() * depth * depth / (new Vector2(way.X, way.Y) * Half).LengthSquared();
    }

    private int EndOf(int stretch) => stretch + 1 < stretches.Count ? stretches[stretch + 1].From : count;

    private static void Part(uint place, int numbers, int type, int offset)
    {
        Rlgl.SetVertexAttribute(place, numbers, type, type == Byte, sizeof(Vertex), offset);
        Rlgl.EnableVertexAttribute(place);
    }

    private readonly record struct Stretch(uint Sheet, Finish Finish, Clip? Clip, int From, Vector2 Pixel)
    {
        public bool Takes(uint sheet, Finish finish, Clip? clip) => Sheet == sheet && Finish == finish && Clip == clip;
    }
}
