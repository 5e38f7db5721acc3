/*
 * Names the numbers of equipment slots, attributes, entries, dress, runes, relics and avatars.
 */
namespace Tovik.Tables;

// Heroes and what they wear. The numbers stand in tables, saves and requests.
public static partial class Enums
{
    /// <summary>
    /// Weapon to Shoes are 101 to 106, the first three digits of an equipment id. Their order
    /// matters: EquipmentInfo.AddsPower takes everything up to Glove.
    /// </summary>
    public enum EquipmentType { Weapon = 101, Necklace, Glove, Clothes, Belt, Shoes }

    public enum PlayerAttributeType { Power = 1, Hp, Reduce, HpRecover_Meat }

    public enum EntryType
    {
        AddPower = 4, AddHp = 5, Other = 6, HeroSkill = 7, LevelUp = 8, LevelDown = 9, SkinUp = 10, Rune = 11, AddPowerNum = 12,
        AddHpNum = 13, AddPower_Mix = 14, AddHp_Mix = 15, AddHpAndPower = 16, AltarRelics = 17,
    }

    public enum HeroDressType { Head = 1, Hand, Back }

    public enum RuneType { Power = 1, Hp }

    public enum RelicsType { Active = 1, Passive }

    public enum AvatarType { Avatar = 1, AvatarFrame }
}
