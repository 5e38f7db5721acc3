namespace Tovik.Runtime.Widgets;

/// <summary>The player's language, as far as texts on screen need it.</summary>
public sealed class Wording
{
    /// <summary>Gives the text of an id. The game sets it; until then the id itself is shown.</summary>
    public Func<int, string> Find { get; set; } = static id => $"#{id}";

    /// <summary>Whose letters are drawn: the same character can look different in two languages.</summary>
    public string Language { get; private set; } = "English";

    /// <summary>Counts the changes, so that every text knows when to read itself anew.</summary>
    internal int Version { get; private set; }

    /// <summary>Changes the letters of every text, inactive ones too, and asks for their words again.</summary>
    public void Use(string language)
    {
        Language = language;
        Version++;
    }
}
