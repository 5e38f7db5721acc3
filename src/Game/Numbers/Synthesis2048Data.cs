namespace Tovik.Game;

/// <summary>The report of one move on the board.</summary>
public sealed class Synthesis2048Data
{
    /// <summary>The levels that its merges have made.</summary>
    public List<int> level = [];

    /// <summary>Its points, and those of the board before it.</summary>
    public int nowScore;
    public int score;
}
