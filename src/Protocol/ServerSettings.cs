using System.Runtime.CompilerServices;
using System.Security.Cryptography;
using System.Text.Json.Serialization;

namespace Tovik.Protocol;

/// <summary>What a game must know to play on a server: the content of that server's server.json.</summary>
/// <param name="httpServer">The base of the operations and of the content files, without a slash at its end.</param>
/// <param name="socketServer">Host, colon and port of the payment socket.</param>
public sealed record ServerSettings(string httpServer, string socketServer, string key, string iv, string password, string preamble, string paymentKey)
{
    // Not a field: a changed copy of the record would take it along.
    private static readonly ConditionalWeakTable<ServerSettings, AES_Crypt> Ciphers = [];

    [JsonIgnore]
    public AES_Crypt Cipher => Ciphers.GetValue(this, static settings => new(settings.key, settings.iv));

    /// <summary>New secrets, for a server that has no ports yet.</summary>
    public static ServerSettings Random() =>
        new("http://127.0.0.1:0", "", Secrets.Make(16), Secrets.Make(16), Secrets.Digits(6), Secrets.Make(23), Secrets.Make(32));

    /// <exception cref="IOException">The file cannot be read.</exception>
    /// <exception cref="FormatException">It is not the file of a server.</exception>
    public static ServerSettings Load(string file)
    {
        var settings = Wire.Read<ServerSettings>(File.ReadAllText(file));
        try
        {
            _ = settings.Cipher;
            return settings;
        }
        catch (Exception error) when (error is ArgumentException or CryptographicException)
        {
            throw new FormatException("The secrets make no cipher.", error);
        }
    }

    /// <summary>A record would print its secrets into whatever log it lands in.</summary>
    public override string ToString() => httpServer;
}
