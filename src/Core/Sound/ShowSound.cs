namespace Tovik.Core;

/// <summary>Plays a sound whenever its object appears.</summary>
public sealed class ShowSound : Component
{
    public Clip clip = null!;
    public float volume = 1;

    protected override void OnEnable() => SoundSys.Instance?.PlayerSoundEffect(clip, volume);
}
