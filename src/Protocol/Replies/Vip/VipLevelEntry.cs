namespace Tovik.Protocol;

/// <param name="giftId">The product that is sold at this level.</param>
/// <param name="vipUpLvTip">1 until the player has been told that he reached it.</param>
public sealed record VipLevelEntry(int giftId, int level, VipGiftState expPickupStatus, VipGiftState giftPickupStatus, int vipUpLvTip);
