/*
 * Builds the session requests. `Game_Register` reads `Instance` while building, so names and
 * password must be set first; it sends `UserName_Arraignment` unless that equals `NoReviewer`,
 * else `UserName`.
 */
namespace Tovik.Game;

public sealed partial class ServerSystem
{
    public static Call UpdatePing() => new(Op.UpdatePing);

    public static Call Game_Init() => new(Op.Game_Init);

    /// <summary>Logs in, and makes the account if there is none of that name.</summary>
    public static Call<LoginReply> Game_Register(string advId) => new(Op.Game_Register,
        ("userName", Instance.UserName_Arraignment != NoReviewer ? Instance.UserName_Arraignment : Instance.UserName),
        ("password", Instance.Settings.password), ("advId", advId), ("extend", ExtendData()));

    /// <summary>
    /// Takes no arguments: the four amounts are always sent as 0.
    /// </summary>
    public static Call ResultCheck() => new(Op.ResultCheck, ("gold", 0), ("diamonds", 0), ("expr", 0), ("strength", 0));

    public static Call VedioSuccessEscalation() => new(Op.VedioSuccessEscalation);
}
