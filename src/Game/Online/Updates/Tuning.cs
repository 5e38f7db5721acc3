namespace Tovik.Game;

/// <summary>The file that tunes the shop's offers and the difficulty. Nothing waits for it; without it the built-in values hold.</summary>
public sealed class Tuning
{
    private TuningFile? file;

    public static Tuning Instance => Global.Of<Tuning>();

    public void LoadPopupData(string contentBase)
    {
        if (file == null)
            RoutineHost.Instance.Run(PopupData(contentBase + Addresses.PopupConfig));
    }

    /// <summary>The values belong to no account: the managers of the next one get them too.</summary>
    public void HandOut()
    {
        if (file == null)
            return;
        ShopDataMgr.Instance.LoadingPositionData(file);
        PlayerDataMgr.Instance.LoadingPositionData(file);
    }

    private IEnumerator<Wait> PopupData(string url)
    {
        var request = Http.Begin(url);
        yield return Wait.Until(request);
        try
        {
            file = request.Error == null ? Wire.Read<TuningFile>(request.Text) : throw new IOException(request.Error);
            HandOut();
        }
        catch (Exception error) when (error is IOException or FormatException)
        {
            file = null;
            Debugger.LogError($"{url}: {error.Message}");
        }
    }
}
