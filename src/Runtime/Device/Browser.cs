namespace Tovik.Runtime.Device;

/// <summary>Shows pages of the web outside the game. Whoever runs the world does it.</summary>
public sealed class Browser
{
    public event Action<string>? Opened;

    /// <summary>
    /// Opens an address. Texts can come from elsewhere, and the system would start a program for some of them: only pages
    /// are opened.
    /// </summary>
    public void Open(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var page) && (page.Scheme == Uri.UriSchemeHttp || page.Scheme == Uri.UriSchemeHttps))
            Opened.Raise(page.AbsoluteUri);
        else
            World.Current.Log.Error($"\"{address}\" is no page to open");
    }
}
