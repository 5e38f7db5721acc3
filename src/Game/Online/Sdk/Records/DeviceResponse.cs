namespace Tovik.Game;

/// <summary>What tells this device from others.</summary>
public sealed class DeviceResponse : SdkResponse
{
    public string? uuid;
}
