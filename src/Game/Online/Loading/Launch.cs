namespace Tovik.Game;

/// <summary>What the program tells the loading screen.</summary>
public sealed class Launch
{
    /// <summary>The device's language, such as "ko_KR".</summary>
    public string Locale = "";

    /// <summary>Ends when the server can be reached, or fails with the reason. Each attempt of the boot asks again.</summary>
    public Func<Task<ServerSettings>> Server = static () => Task.FromResult(ServerSystem.Instance.Settings);

    /// <summary>The stage whose run begins at once, or the highest that the account has reached; 0 for the menu.</summary>
    public int Stage;

    /// <summary>Sets the test switch; the player stays who he is.</summary>
    public bool Developer;

    public static Launch Instance => Global.Of<Launch>();
}
