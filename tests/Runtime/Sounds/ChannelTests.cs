/*
 * Checks which take of a clip a channel picks, in turn or by chance. Make sets up a channel with
 * three takes, and Play collects the number of the take after each start.
 */
namespace Tovik.Tests.Runtime.Sounds;

public sealed class ChannelTests : IDisposable
{
    private readonly World world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void Takes_in_turn_start_again_after_a_pause()
    {
        var channel = Make(inTurn: true);

        Assert.Equal([0, 1, 2], Play(channel, 3, every: 0.3f));
        world.Tick(2);
        Assert.Equal([0, 1, 2, 0], Play(channel, 4, every: 0.3f));
    }

    [Fact]
    public void Takes_by_chance_never_repeat_at_once()
    {
        var heard = Play(Make(inTurn: false), 60, every: 0.1f);

        Assert.Equal(3, heard.Distinct().Count());
        // Pairs each take with the one after it.
        Assert.DoesNotContain(heard.Zip(heard.Skip(1)), pair => pair.First == pair.Second);
    }

    private Channel Make(bool inTurn)
    {
        var clip = new Clip("gem", 1, false, inTurn);
        // The file names are numbers, so that Play can read the take back with int.Parse.
        clip.Takes.AddRange([new("0", 0.2f), new("1", 0.2f), new("2", 0.2f)]);
        var channel = world.Scene.Add(new Node("channel")).Add<Channel>();
        channel.clip = clip;
        world.Tick(0.01f);
        return channel;
    }

    private List<int> Play(Channel channel, int times, float every)
    {
        var heard = new List<int>();
        for (var i = 0; i < times; i++)
        {
            channel.Play();
            // Read before the tick, while the take just chosen is still set.
            heard.Add(int.Parse(channel.Take!.File));
            world.Tick(every);
        }
        return heard;
    }
}
