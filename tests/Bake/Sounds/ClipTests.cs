/*
 * Listens to the samples of the baked clips from BakedSounds: there is one for each SoundType,
 * none is too loud or too quiet, and loops join without a click.
 */
namespace Tovik.Tests.Bake.Sounds;

public class ClipTests(BakedSounds sounds) : IClassFixture<BakedSounds>
{
    [Fact]
    public void Every_kind_of_sound_has_its_clip() => Assert.Empty(Enum.GetNames<SoundType>().Except(sounds.Clips.Select(clip => clip.Name)));

    [Fact]
    public void Nothing_clips_and_nothing_is_silent() => Assert.All(sounds.Clips, clip =>
    {
        var loudest = clip.Read().Max(side => side.Max(MathF.Abs));
        Assert.InRange(loudest, 0.2f, 0.95f);
    });

    [Fact]
    public void A_loop_has_no_seam()
    {
        var loops = sounds.Clips.Where(clip => clip.Loop).ToList();
        Assert.NotEmpty(loops);
        Assert.All(loops, clip =>
        {
            foreach (var side in clip.Read())
            {
                // When a loop starts over, its last sample is followed by its first, so this is
                // the step that is heard there.
                var seam = MathF.Abs(side[0] - side[^1]);
                var alike = 0;
                // More than one step in 200 must be at least as large as the seam: with 44100
                // samples, at least 221.
                for (var i = 1; i < side.Length; i++)
                    if (MathF.Abs(side[i] - side[i - 1]) >= seam)
                        alike++;
                // A click stands out; a seam that nobody hears is a step like hundreds of others.
                Assert.True(alike > side.Length / 200, $"{clip.Name} clicks");
            }
        });
    }
}
