/*
 * Plays sounds through the real "Sounds" template and reads the outcome from the mixer's channels.
 * Each case starts clips through SoundSys, lets the world run with Live, and then looks at which
 * channels still play, how loud they are or whether they are muted. The assembly's library has to
 * be open before the template can be made, so the constructor does that first. SoundManager holds
 * the switches for music and effects, and each call of its Set methods flips one of them.
 */
using System.Reflection;

namespace Tovik.Tests.Core;

public sealed class SoundTests : IDisposable
{
    private readonly World world = new();
    private readonly SoundSys sounds;
    private readonly Clip hit = new("Hit", 1, false, false);

    public SoundTests()
    {
        Library.Open(Assembly.Load("Tovik.Game"));
        sounds = Library.Template("Sounds").Make().Get<SoundSys>()!;
        // The single take lasts one second, which the waiting times below rely on.
        hit.Takes.Add(new("", 1));
    }

    private IEnumerable<Channel> Playing => world.Mixer.Channels.Where(c => c.Playing);

    public void Dispose() => world.Dispose();

    [Fact]
    public void Every_kind_is_heard_and_only_one_copy_of_what_goes_on()
    {
        foreach (var type in Enum.GetValues<SoundType>())
        {
            sounds.PlaySoundByType(type);
            var copies = Playing.Count();
            Assert.Equal(1, copies);
            sounds.PlaySoundByType(type);
            // A looping sound asked for twice must keep to one channel, while one that ends by
            // itself may overlap with its own copy.
            Assert.True(!Playing.First().loop || Playing.Count() == 1, $"{type} goes on twice");
            sounds.StopSoundByType(type);
            Assert.Empty(Playing);
        }
    }

    [Fact]
    public void A_storm_of_hits_stays_bearable_and_its_channels_serve_again()
    {
        for (var i = 0; i < 20; i++)
            sounds.PlayerSoundEffect(hit);
        var storm = Playing.Count();
        // Twenty hits in the same instant must neither shrink to a few nor take a channel each.
        Assert.InRange(storm, 8, 16);
        Live(1.1f);
        Assert.Empty(Playing);
        // By now each hit has run out, so the next one must reuse a free channel and leave the
        // count unchanged.
        var channels = world.Mixer.Channels.Count;
        sounds.PlayerSoundEffect(hit);
        Assert.Equal((1, channels), (Playing.Count(), world.Mixer.Channels.Count));
    }

    [Fact]
    public void The_music_steps_back_until_a_fanfare_is_over()
    {
        sounds.PlayBGMusic(BgMusicType.Main);
        var (music, loud) = (sounds._bgAudioSource!, sounds._bgAudioSource!.volume);
        var fanfare = new Clip("Fanfare", 1, false, false);
        fanfare.Takes.Add(new("", 3));
        sounds.aboveMusic.Add(fanfare);
        sounds.PlayerSoundEffect(fanfare);
        // The fanfare lasts 3 seconds: at 2.9 the music must still be lowered, and at 4.4 it must
        // be back at its old volume.
        Live(2.9f);
        Assert.True(music.volume < loud / 2);
        Live(1.5f);
        Assert.Equal(loud, music.volume, 0.001f);
    }

    [Fact]
    public void A_short_fanfare_within_a_long_one_brings_the_music_back_no_earlier_nor_does_a_new_tune()
    {
        sounds.PlayBGMusic(BgMusicType.Chapter1);
        var (music, loud) = (sounds._bgAudioSource!, sounds._bgAudioSource!.volume);
        // The long fanfare begins at 0 s and ends at 4 s; the short one begins at 0.5 s and ends
        // at 1.5 s.
        foreach (var seconds in (float[])[4, 1])
        {
            var fanfare = new Clip("Fanfare", 1, false, false);
            fanfare.Takes.Add(new("", seconds));
            sounds.aboveMusic.Add(fanfare);
            sounds.PlayerSoundEffect(fanfare);
            Live(0.5f);
        }
        // This leads to 3 s, when the short fanfare is long over but the long one still has a
        // second to go.
        Live(2);
        Assert.True(music.volume < loud / 2);
        sounds.FadeMusic(0.3f);
        Live(0.4f);
        Assert.Equal(0, music.volume);
        sounds.PlayBGMusic(BgMusicType.Main, 0.5f);
        // The clock now stands at 3.9 s, so the new tune must still be silent; a second later it
        // has to reach the full volume.
        Live(0.5f);
        Assert.Equal(0, music.volume);
        Live(1);
        Assert.Equal(loud, music.volume, 0.001f);
    }

    [Fact]
    public void The_end_of_a_run_stops_only_what_would_go_on()
    {
        sounds.PlaySoundByType(SoundType.Skill_BurnKeep);
        sounds.PlayerSoundEffect(hit);
        sounds.ClearSound();
        // The burning sound loops and is stopped, whereas the hit ends by itself and may finish.
        Assert.Equal(hit, Assert.Single(Playing).clip);
    }

    [Fact]
    public void What_goes_on_is_silent_while_the_effects_are_off()
    {
        sounds.PlaySoundByType(SoundType.Skill_BurnKeep);
        SoundManager.Instance.SetSoundEffectStatus();
        // A loop begun while effects are off still takes its channel, but muted, so that it can be
        // heard once they are switched on again.
        sounds.PlaySoundByType(SoundType.Dracula);
        Assert.Equal([true, true], Playing.Select(channel => channel.mute));
        SoundManager.Instance.SetSoundEffectStatus();
        Assert.Equal([false, false], Playing.Select(channel => channel.mute));
    }

    [Fact]
    public void In_a_throng_the_same_sound_begins_no_more_than_eleven_times_a_second()
    {
        var slap = new Clip("Slap", 1, false, false);
        slap.Takes.Add(new("", 0.1f));
        sounds.throng.Add(slap);
        // A hundred requests 0.01 s apart make one second, and Starts counts what really began,
        // including sounds already over.
        for (var i = 0; i < 100; i++)
        {
            sounds.PlayerSoundEffect(slap);
            Live(0.01f);
        }
        Assert.InRange(world.Mixer.Channels.Sum(channel => channel.Starts), 9, 12);
    }

    [Fact]
    public void The_switches_are_kept_and_the_music_follows_them_at_once()
    {
        sounds.PlayBGMusic(BgMusicType.Chapter1);
        Assert.Equal("Chapter1", Assert.Single(Playing).clip!.Name);
        SoundManager.Instance.SetBgMusicStatus();
        Assert.Empty(Playing);
        SoundManager.Instance.SetBgMusicStatus();
        Assert.Single(Playing);
        // This third flip leaves the music off, so both switches end up stored as "0".
        SoundManager.Instance.SetBgMusicStatus();
        SoundManager.Instance.SetSoundEffectStatus();
        // Unlike a loop, a sound that ends by itself is not begun at all while effects are off.
        sounds.PlayerSoundEffect(hit);
        Assert.Empty(Playing);
        Assert.Equal(("0", "0"), (world.Storage.Text("Key_BGMusicStatus"), world.Storage.Text("Key_SoundEffectStatus")));
    }

    private void Live(float seconds)
    {
        // Steps are at most 0.05 s with the rest in the last one, so Live(0.01f) is a single short
        // tick; the 0.001 keeps rounding from adding another.
        for (var left = seconds; left > 0.001f; left -= 0.05f)
            world.Tick(MathF.Min(left, 0.05f));
    }
}
