/*
 * Builds the requests that redeem a code, list the mail in a given language and read one mail.
 */
namespace Tovik.Game;

public sealed partial class ServerSystem
{
    public static Call<ItemsReply> RedeemCode(string cdkey) => new(Op.RedeemCode, ("cdkey", cdkey));

    public static Call<MailsReply> GetRoleMailList(string language) => new(Op.GetRoleMailList, ("language", language));

    /// <summary>
    /// `index` goes out under the key `id`.
    /// </summary>
    public static Call<ItemsReply> ReadRoleMail(int index) => new(Op.ReadRoleMail, ("id", index));
}
