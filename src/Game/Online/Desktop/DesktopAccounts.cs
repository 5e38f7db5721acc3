using System.Security.Cryptography;

namespace Tovik.Game;

/// <summary>The accounts that were played in this folder. A name opens its account, so it is made at random and kept as a secret.</summary>
public static class DesktopAccounts
{
    /// <summary>The secret with the name of the account that plays.</summary>
    public const string Key = "account";

    private const string DeviceKey = "DeviceId";

    internal static string DeviceId
    {
        get
        {
            var id = Stored.Read(DeviceKey, static text => text != "" && text.All(char.IsAsciiHexDigit) ? text : null) ?? NewName();
            World.Current.Storage.Set(DeviceKey, id);
            return id;
        }
    }

    /// <summary>The name of the account that plays, made at the first question.</summary>
    public static string Present() => Kept(Key, NewName());

    internal static UserResponse LogIn() => Answer(() => (Present(), ZelUserData.Changed));

    /// <summary>Ties a platform to the present account, or changes to the account that it is tied to.</summary>
    internal static UserResponse Bind(string platform) => Answer(() =>
    {
        var present = Present();
        if (platform == "")
            return (present, ZelUserData.Changed);
        var tied = Kept($"{Key}-{platform.ToLowerInvariant()}", present);
        if (tied == present)
            return (present, ZelUserData.Bound);
        // Without its name, the account that is left could never be played again.
        World.Current.Storage.SetSecret($"{Key}-left-{World.Current.Clock.Utc():yyyyMMdd-HHmmss}", present);
        World.Current.Storage.SetSecret(Key, tied);
        return (tied, ZelUserData.Changed);
    });

    private static string NewName() => RandomNumberGenerator.GetHexString(32, lowercase: true);

    private static string Kept(string key, string otherwise)
    {
        var storage = World.Current.Storage;
        if (storage.Secret(key) is { Length: > 0 } name)
            return name;
        storage.SetSecret(key, otherwise);
        return otherwise;
    }

    /// <summary>An account whose name can't be kept would be lost at the next start, so that is a failed login.</summary>
    private static UserResponse Answer(Func<(string Account, string ReloadType)> find)
    {
        try
        {
            var (account, reloadType) = find();
            return new() { isSuccess = true, userData = SdkFormat.Write(new ZelUserData { account = account, reloadType = reloadType }) };
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return new() { err = error.Message };
        }
    }
}
