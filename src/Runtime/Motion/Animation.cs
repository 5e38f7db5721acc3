namespace Tovik.Runtime.Motion;

/// <summary>A short animation of an object and its parts.</summary>
internal sealed class Animation
{
    public string name = "";

    /// <summary>Objects of this style prefer it to others of its name.</summary>
    public string style = "";

    /// <summary>Seconds.</summary>
    public float time = 1;

    public bool loop;

    /// <summary>Begins at a different moment for each object, so that a crowd doesn't move as one.</summary>
    public bool mixed;

    public Track[] Tracks { get; set; } = [];
    public AnimationCall[] Calls { get; set; } = [];
}
