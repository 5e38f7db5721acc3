namespace Tovik.Tables;

/// <summary>What an item is, which decides where it is kept and how it is shown.</summary>
public enum ItemKind
{
    /// <summary>Tokens, and what only lies on the field or serves as a picture: its row says which.</summary>
    Other,
    Currency,
    Stamina,
    Experience,

    /// <summary>Stands for points and does nothing when it is given.</summary>
    Sign,
    ActivityScore,
    PetPiece,
    RaffleTicket,
    BoardSkill,
    Drawing,
    HeroPiece,
    Hero,
    TimeBox,
    Avatar,
    AvatarFrame,
    Pet,
    SkinPiece,
    Skin,
    Relic,
    RelicPiece,
    Rune,
    Equipment,
}
