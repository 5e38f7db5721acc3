namespace Tovik.Core;

/// <summary>The clip of a kind of effect, and how it is played.</summary>
public sealed class AudioClipStruct
{
    public SoundType type;
    public bool isLoop;

    /// <summary>Never a second copy while one plays.</summary>
    public bool isAlone;

    public Clip? clip;
    public float volume = 1;
    public float blend;
    public float pitch = 1;
}
