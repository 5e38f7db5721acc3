namespace Tovik.Server;

/// <summary>What a login hands out. It ends with the next login, never by time, and only its fingerprint is stored.</summary>
internal static class Session
{
    public static string Make() => Secrets.Make(32);
}
