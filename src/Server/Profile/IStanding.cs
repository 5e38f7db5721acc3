namespace Tovik.Server;

/// <summary>A section that raises the player's standing, which others ask for: avatars, the sign-in, the idle earnings, golden tasks.</summary>
public interface IStanding : ISection
{
    int VipLevel(Turn turn) => 0;

    bool HasPetForm(Turn turn, int formId) => false;

    /// <summary>The value of a privilege of the VIP levels; 0 without it.</summary>
    int Privilege(Turn turn, int kind) => 0;

    /// <summary>The value of a perk of the cards; 0 without it.</summary>
    int CardPerk(Turn turn, int perk) => 0;

    /// <summary>The golden track of a pass that runs is bought.</summary>
    bool HasGoldPass(Turn turn) => false;
}
