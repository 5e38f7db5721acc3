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

    /// <summary>The game has booked it too: what is left is only to be shown.</summary>
    public bool isBooked;

    /// <summary>What its page counts, as long as it has not: minutes of battle, and a defeat.</summary>
    public int minutes;
    public bool isLost;

    /// <summary>What the run has brought, until he has seen it.</summary>
    public List<PropItem> items = [];

    /// <summary>The popups that he has seen since.</summary>
    public List<string> seen = [];
}
