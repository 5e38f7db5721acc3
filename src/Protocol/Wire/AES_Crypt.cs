using System.Security.Cryptography;
using System.Text;

namespace Tovik.Protocol;

/// <summary>The cipher of all bodies: AES-128 in CBC mode with PKCS7 padding, written as Base64. Any thread may use it.</summary>
public sealed class AES_Crypt
{
    private readonly Lock gate = new();

    // Kept, because setting one up costs more than most bodies do.
    private readonly ICryptoTransform encryptor;
    private readonly ICryptoTransform decryptor;

    public AES_Crypt(string key, string IV)
    {
        var (bytes, vector) = (Encoding.UTF8.GetBytes(key), Encoding.UTF8.GetBytes(IV));
        Array.Resize(ref bytes, 16);
        using var aes = Aes.Create();
        (encryptor, decryptor) = (aes.CreateEncryptor(bytes, vector), aes.CreateDecryptor(bytes, vector));
    }

    public static string AesEncrypt(string str, string key, string IV) => new AES_Crypt(key, IV).AesEncrypt(str);

    public static string AesDecrypt(string str, string key, string IV) => new AES_Crypt(key, IV).AesDecrypt(str);

    public string AesEncrypt(string str) => Convert.ToBase64String(Through(encryptor, Encoding.UTF8.GetBytes(str)));

    /// <exception cref="FormatException">The text was not made with this key.</exception>
    public string AesDecrypt(string str)
    {
        try
        {
            return Encoding.UTF8.GetString(Through(decryptor, Convert.FromBase64String(str)));
        }
        catch (CryptographicException e)
        {
            throw new FormatException("The body does not decrypt.", e);
        }
    }

    private byte[] Through(ICryptoTransform transform, byte[] bytes)
    {
        lock (gate)
            return transform.TransformFinalBlock(bytes, 0, bytes.Length);
    }
}
