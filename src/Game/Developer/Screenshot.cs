using System.Text.RegularExpressions;

namespace Tovik.Game;

/// <summary>Saves what is seen into the player's folder.</summary>
public sealed partial class Screenshot : Component
{
    /// <summary>So many were taken.</summary>
    public int index { get; private set; }

    public void Btn_OnScreenClick() => CaptureScreen($"Screenshot_{index}.png");

    public void Btn_OnCameraClick() => CaptureCamera(540, 960);

    /// <summary>At full size. The name is that of a PNG file, without any folder.</summary>
    public void CaptureScreen(string name)
    {
        if (!PlainName().IsMatch(name))
        {
            Debugger.LogError($"\"{name}\" is no name for a screenshot");
            return;
        }
        index++;
        var canvas = World.Current.Display.Canvas;
        Take(name, (int)canvas.X, (int)canvas.Y, null);
    }

    /// <summary>At any size, in place of the last one; the picture comes at the end of the frame.</summary>
    public void CaptureCamera(int width, int height, Action<Picture?>? taken = null) => Take("Screenshot.png", width, height, taken);

    private static void Take(string name, int width, int height, Action<Picture?>? taken) => World.Current.Photos.Wanted.Enqueue(new(name, width, height, file =>
    {
        Debugger.Log($"截屏了一张照片: {file}");
        taken?.Invoke(Photos.Open(file));
    }));

    [GeneratedRegex(@"^[\w\- ]+\.png\z")]
    private static partial Regex PlainName();
}
