using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Tovik.Protocol;

/// <summary>Texts that nobody may guess.</summary>
public static class Secrets
{
    public static string Make(int length) => RandomNumberGenerator.GetString("ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789", length);

    public static string Digits(int length) => RandomNumberGenerator.GetString("0123456789", length);

    /// <summary>Tells a text from all others without giving it away.</summary>
    public static string Fingerprint(string text) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text)));

    /// <summary>Takes the same time however much of a guess is right.</summary>
    public static bool Match(string guess, string secret) =>
        CryptographicOperations.FixedTimeEquals(MemoryMarshal.AsBytes(guess.AsSpan()), MemoryMarshal.AsBytes(secret.AsSpan()));
}
