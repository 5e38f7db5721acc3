namespace Tovik.Core;

/// <summary>What there is to celebrate about a result that the server gets only at the next start.</summary>
public sealed class RunNews
{
    public bool isWon;
    public bool isFirstPass;

    /// <summary>Forms that the collection gains.</summary>
    public List<SkillRecord> skills = [];

    /// <summary>The server has taken the result.</summary>
    public bool isPaid;
}
