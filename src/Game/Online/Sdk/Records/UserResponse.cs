namespace Tovik.Game;

/// <summary>An answer about the account, which it carries as JSON text.</summary>
public sealed class UserResponse : SdkResponse
{
    public string? userData;
    public bool isSuccess;
}
