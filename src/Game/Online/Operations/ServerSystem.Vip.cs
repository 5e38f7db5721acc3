/*
 * Builds the requests for VIP data, its videos and a claim by level and `pickupType`.
 */
namespace Tovik.Game;

public sealed partial class ServerSystem
{
    public static Call<VipReply> GetVipData() => new(Op.GetVipData);

    public static Call<VipClaimReply> BuyVipData(int level, int pickupType) => new(Op.BuyVipData, ("level", level), ("pickupType", pickupType));

    public static Call<VipVideoReply> GetVipAdData() => new(Op.GetVipAdData);
}
