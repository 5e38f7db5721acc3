/*
 * Sorts an item id into a kind by its number alone, without a table; SecondCopy relies on it to
 * choose what a duplicate turns into.
 */
namespace Tovik.Tables;

/// <summary>What the id of an item says about it.</summary>
public static class Items
{
    /// <summary>
    /// The first matching arm wins. The single ids stand before the currency arm, so 7 is
    /// Experience even if CurrencyType defines it. Ids in a gap, such as 107 or 82050, end as
    /// Other, as does one below 36 that neither an arm nor the enum knows.
    /// </summary>
    public static ItemKind KindOf(int id) => id switch
    {
        6 => ItemKind.Stamina,
        7 => ItemKind.Experience,
        8 or 9 => ItemKind.Sign,
        11 => ItemKind.ActivityScore,
        13 => ItemKind.PetPiece,
        17 => ItemKind.RaffleTicket,
        >= 36 and <= 39 => ItemKind.BoardSkill,
        < 36 when Enum.IsDefined((Enums.CurrencyType)id) => ItemKind.Currency,
        >= 101 and <= 106 => ItemKind.Drawing,
        >= 301 and <= 399 => ItemKind.HeroPiece,
        >= 401 and <= 499 => ItemKind.Hero,
        >= 501 and <= 510 => ItemKind.TimeBox,
        >= 601 and <= 699 => ItemKind.Avatar,
        >= 701 and <= 799 => ItemKind.AvatarFrame,
        >= 20000 and <= 29999 => ItemKind.Pet,
        >= 30101 and <= 39999 => ItemKind.SkinPiece,
        >= 40101 and <= 49999 => ItemKind.Skin,
        >= 81101 and <= 82000 => ItemKind.Relic,
        >= 82100 and <= 82999 => ItemKind.RelicPiece,
        >= 710000 and <= 729999 => ItemKind.Rune,
        >= 1010000 and <= 1070000 => ItemKind.Equipment,
        _ => ItemKind.Other,
    };
}
