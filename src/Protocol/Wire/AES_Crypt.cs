using System.Security.Cryptography;
using System.Text;

namespace Tovik.Protocol;

/// <summary>The cipher of all bodies: AES-128 in CBC mode with PKCS7 padding, written as Base64.</summary>
public sealed class AES_Crypt(string key, string IV)
{
    public string AesEncrypt(string str) => AesEncrypt(str, key, IV);

    /// <exception cref="FormatException">The text was not made with this key.</exception>
    public string AesDecrypt(string str) => AesDecrypt(str, key, IV);

    public static string AesEncrypt(string str, string key, string IV)
    {
        using var aes = Keyed(key);
        return Convert.ToBase64String(aes.EncryptCbc(Encoding.UTF8.GetBytes(str), Encoding.UTF8.GetBytes(IV)));
    }

    public static string AesDecrypt(string str, string key, string IV)
    {
        using var aes = Keyed(key);
        try
        {
            return Encoding.UTF8.GetString(aes.DecryptCbc(Convert.FromBase64String(str), Encoding.UTF8.GetBytes(IV)));
        }
        catch (CryptographicException e)
        {
            throw new FormatException("The body does not decrypt.", e);
        }
    }

    private static Aes Keyed(string key)
    {
        var bytes = Encoding.UTF8.GetBytes(key);
        Array.Resize(ref bytes, 16);
        var aes = Aes.Create();
        aes.Key = bytes;
        return aes;
    }
}
