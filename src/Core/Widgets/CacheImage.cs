/*
 * Hands a picture to the callback, from the file named after its id if that opens, else from the
 * web. A kept picture arrives before DownLoad returns, a fetched one later, once Http has its
 * answer. When anything fails the callback is not called.
 */
namespace Tovik.Core;

/// <summary>Loads a picture from the web once and keeps it as a file. Each request has its own handler.</summary>
public sealed class CacheImage
{
    private const string name = "{0}.png";

    private readonly Action<Picture> cacheEvent;

    private CacheImage(Action<Picture> callback) => cacheEvent = callback;

    public static CacheImage Cache(Action<Picture> callback) => new(callback);

    public void DownLoad(string? url, string identifyId)
    {
        if (string.IsNullOrEmpty(url))
            return;
        if (World.Current.Storage.Folder is not { } path)
        {
            Debugger.LogError("There is no folder to keep pictures in");
            return;
        }
        // The id comes from elsewhere and must not lead to any other file.
        if (identifyId.Length is 0 or > 64 || !identifyId.All(c => char.IsAsciiLetterOrDigit(c) || c is '-' or '_'))
        {
            Debugger.LogError($"\"{identifyId}\" can't name a picture");
            return;
        }
        var file = Path.Combine(path, string.Format(System.Globalization.CultureInfo.InvariantCulture, name, identifyId));
        // The url plays no part here: a new one under an old id still gives the kept picture. A
        // file that doesn't open is fetched again and replaced.
        if (File.Exists(file) && Photos.Open(file) is { } kept)
            cacheEvent(kept);
        else
            LoadNetWorkTexture(url, file);
    }

    private void LoadNetWorkTexture(string url, string file) => Http.Get(url, request =>
    {
        if (request == null)
            return;
        if (World.Current.Photos.ToPng(request.Bytes) is not { } png)
        {
            Debugger.LogError($"Failed to load image: {url}, it is no picture");
            return;
        }
        // Moved into place only when complete, so a write that breaks off leaves no torn picture
        // under the name that DownLoad looks for.
        File.WriteAllBytes(file + ".new", png);
        File.Move(file + ".new", file, true);
        if (Photos.Open(file) is { } picture)
            cacheEvent(picture);
    });
}
