using System.Security.Cryptography;
using System.Text;

namespace Tovik.Protocol;

/// <summary>The store's word that an order is paid: posted as plain JSON, answered with an <see cref="Answer"/>.</summary>
/// <param name="alias">The product as the store knows it.</param>
public sealed record PayNotice(string orderId, string alias, string roleId, string sign)
{
    public static PayNotice Signed(string orderId, string alias, string roleId, string paymentKey)
    {
        var hash = HMACSHA256.HashData(Encoding.UTF8.GetBytes(paymentKey), Encoding.UTF8.GetBytes($"{orderId}\n{alias}\n{roleId}"));
        return new PayNotice(orderId, alias, roleId, Convert.ToHexStringLower(hash));
    }

    public bool IsSignedWith(string paymentKey) => Secrets.Match(sign, Signed(orderId, alias, roleId, paymentKey).sign);
}
