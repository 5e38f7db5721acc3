namespace Tovik.Core;

/// <summary>An entry of the skill collection.</summary>
public sealed class SkillRecord
{
    public int id;
    public int level;
}
