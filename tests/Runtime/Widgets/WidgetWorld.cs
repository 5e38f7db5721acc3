/*
 * Gives widget tests a running world with a canvas, ways to put widgets on it and a finger to
 * touch them with. Coordinates count from the middle of the canvas, and input is followed at once
 * by a frame, so the effects can be checked right after the call. Dispose ends the world and
 * belongs at the end of each test.
 */
using System.Numerics;

namespace Tovik.Tests.Runtime.Widgets;

/// <summary>A display of 1080 x 1920 with one canvas, and a finger.</summary>
internal sealed class WidgetWorld : IDisposable
{
    public WidgetWorld()
    {
        Library.Open();
        // A logged line fails the test whether or not it is marked as an error.
        World.Log.Line += (error, text) => Assert.Fail(text);
        Canvas = World.Scene.Add(new Node("canvas"));
        Canvas.Add<Canvas>();
    }

    public World World { get; } = new();
    public Node Canvas { get; }

    public void Dispose() => World.Dispose();

    /// <summary>Puts a widget with its middle at a point of its parent.</summary>
    public T Put<T>(string name, float x, float y, float width, float height, Node? parent = null) where T : Component, new()
    {
        var node = new Node(name);
        var area = Area.Of(node);
        (area.Offset, area.Size) = (new(x, y), new(width, height));
        var component = (parent ?? Canvas).Add(node).Add<T>();
        // Widgets must accept touches for the finger to reach them; other components have no such
        // switch.
        if (component is Widget widget)
            widget.touch = true;
        return component;
    }

    public Button PutButton(string name, float x, float y, Node? parent = null) =>
        Put<Image>(name, x, y, 200, 100, parent).Node.Add<Button>();

    public void Press(float x, float y)
    {
        World.Input.Press(new(x, y));
        Tick();
    }

    public void Move(float x, float y)
    {
        World.Input.Move(new(x, y));
        Tick();
    }

    public void Release()
    {
        World.Input.Release();
        Tick();
    }

    public void Tap(float x, float y)
    {
        // Press and release fall into separate frames, so the widgets see the finger down before
        // it is lifted.
        Press(x, y);
        Release();
    }

    public void Tick(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
            World.Tick(1 / 60f);
    }

    /// <summary>Left, bottom, right and top edge of a widget on the canvas.</summary>
    public static Vector4 Edges(Node node)
    {
        // Low and High are offsets from Place, so the sum gives the corners. The node must have an
        // area.
        var area = node.Area!;
        var (low, high) = (area.Place + area.Low, area.Place + area.High);
        return new(low.X, low.Y, high.X, high.Y);
    }
}
