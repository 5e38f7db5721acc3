/*
 * Names the numbers of currencies, item kinds and qualities; six separate enums share the same
 * ladder from White at 1 to Red at 6.
 */
namespace Tovik.Tables;

// Items and currencies. The numbers stand in tables, saves and requests.
public static partial class Enums
{
    public enum CurrencyType
    {
        Diamond = 1, Gold = 2, WhiteKey = 3, YellowKey = 4, Talent = 5, SBoxKey = 10, MagicDust = 12, PetBoxKey = 16,
        Arcana_Small = 18, Arcana_Big = 19, ReviveStone = 20, WaterCoin = 21, Ticket_One = 22, Ticket_Two = 24, Ticket_Three = 26,
        Ticket_Four = 28, Ticket_Five = 30, CallKey_Hero = 32, CallKey_Rune = 33, CallKey_Skill = 34, CallKey_Parts = 35,
    }

    public enum ItemType { CommonCurrency = 1, OtherCurrency, EquipmentCoupon, GiftPack, Equipment, GameInsideProp, Entry, Pet }

    public enum UseType { Normal, Employ }

    /// <summary>
    /// Gold is 1 and Diamond 2 here, the reverse of CurrencyType, so a cast between the two enums
    /// would swap them.
    /// </summary>
    public enum ShopPropType { Gold = 1, Diamond, WhiteKey, YellowKey, Drawing, Equipment, Power, Tanlent }

    public enum PropQuality { White = 1, Green, Blue, Purple, Orange, Red }

    /// <summary>
    /// EquipmentInfo relies on order and number: pieces below Purple merge with two others, and
    /// Parse keeps at most quality minus one entries, 3 for Purple.
    /// </summary>
    public enum EquipmentQuality { White = 1, Green, Blue, Purple, Orange, Red }

    public enum HeroQuality { White = 1, Green, Blue, Purple, Orange, Red }

    public enum PetQuality { White = 1, Green, Blue, Purple, Orange, Red }

    public enum RuneQuality { White = 1, Green, Blue, Purple, Orange, Red }

    public enum BoxQuality { White = 1, Green, Blue, Purple, Orange, Red }
}
