namespace Tovik.Game;

/// <summary>Whose service is meant. It travels as its name.</summary>
public enum SdkType
{
    None,
    SDKControl,
    TopOn,
    ZelSdk = 4,
    GoogleSdk,
}
