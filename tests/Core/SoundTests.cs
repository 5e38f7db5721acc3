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
        hit.Takes.Add(new("", 1));
    }

    private IEnumerable<Channel> Playing => world.Mixer.Channels.Where(c => c.Playing);

    public void Dispose() => world.Dispose();

    [Fact]
    public void Every_kind_is_heard_and_only_one_copy_of_what_goes_on()
    {
        foreach (var type in Enum.GetValues<SoundType>())
        {
            sounds.ClearSound();
            sounds.PlaySoundByType(type);
            var copies = Playing.Count();
            Assert.Equal(1, copies);
            sounds.PlaySoundByType(type);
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
        Assert.InRange(storm, 8, 16);
        for (var i = 0; i < 11; i++)
            world.Tick(0.1f);
        Assert.Empty(Playing);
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
        for (var i = 0; i < 29; i++)
            world.Tick(0.1f);
        Assert.True(music.volume < loud / 2);
        for (var i = 0; i < 15; i++)
            world.Tick(0.1f);
        Assert.Equal(loud, music.volume, 0.001f);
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
        SoundManager.Instance.SetBgMusicStatus();
        SoundManager.Instance.SetSoundEffectStatus();
        sounds.PlayerSoundEffect(hit);
        Assert.Empty(Playing);
        Assert.Equal(("0", "0"), (world.Storage.Text("Key_BGMusicStatus"), world.Storage.Text("Key_SoundEffectStatus")));
    }
}
