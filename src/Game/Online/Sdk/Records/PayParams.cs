namespace Tovik.Game;

/// <summary>What is to be paid, and whom the store tells when it is.</summary>
public class PayParams
{
    public string? alias;
    public string? orderId;
    public string? payFinishUrl;
    public string? serverId;
    public string? roleId;
}
