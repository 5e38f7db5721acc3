namespace Tovik.Game;

/// <summary>A pet that the player owns.</summary>
public sealed class PetRecord
{
    public int petId;
    public int lv = 1;

    /// <summary>Its passive skills, as rows of their table.</summary>
    public List<int> skillList = [];
}
