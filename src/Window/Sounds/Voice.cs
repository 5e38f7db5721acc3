using Raylib_cs;
using Tovik.Runtime.Sounds;

namespace Tovik.Window.Sounds;

/// <summary>What a channel plays on the device: a loaded sound, or a loop or piece of music that is read while it plays.</summary>
internal sealed class Voice
{
    private Sound? sound;
    private Music? music;
    private float volume;
    private float pitch;

    /// <summary>How many starts of the channel it has followed.</summary>
    public int Starts { get; set; }

    /// <param name="source">The loaded sound; null for one that is read from its file.</param>
    public void Begin(Channel channel, Sound? source)
    {
        End();
        (volume, pitch) = (-1, -1);
        if (source is { } loaded)
        {
            // Another voice on the same samples, so that many copies can sound together.
            sound = Raylib.LoadSoundAlias(loaded);
            Tune(channel);
            Raylib.PlaySound(sound.Value);
            return;
        }
        var stream = Raylib.LoadMusicStream(channel.Take!.File);
        if (!Raylib.IsMusicValid(stream))
            return;
        stream.Looping = channel.loop;
        music = stream;
        Tune(channel);
        Raylib.PlayMusicStream(stream);
    }

    public void Follow(Channel channel)
    {
        if (sound == null && music == null)
            return;
        if (!channel.Playing)
        {
            End();
            return;
        }
        Tune(channel);
        if (music is { } stream)
            Raylib.UpdateMusicStream(stream);
    }

    public void End()
    {
        if (sound is { } one)
        {
            Raylib.StopSound(one);
            Raylib.UnloadSoundAlias(one);
        }
        if (music is { } stream)
            Raylib.UnloadMusicStream(stream);
        (sound, music) = (null, null);
    }

    private void Tune(Channel channel)
    {
        var loud = channel.mute ? 0 : channel.volume * (channel.clip?.Volume ?? 1);
        if (loud != volume)
        {
            volume = loud;
            if (sound is { } one)
                Raylib.SetSoundVolume(one, loud);
            else
                Raylib.SetMusicVolume(music!.Value, loud);
        }
        if (channel.pitch == pitch)
            return;
        pitch = channel.pitch;
        if (sound is { } other)
            Raylib.SetSoundPitch(other, pitch);
        else
            Raylib.SetMusicPitch(music!.Value, pitch);
    }
}
