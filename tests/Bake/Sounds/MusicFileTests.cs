/*
 * Writes 2000 tiny stereo tunes in parallel and checks that each begins with "qoaf", the mark of a
 * QOA file, so that writers disturbing one another show up as a broken start.
 */
using Tovik.Bake.Sounds;

namespace Tovik.Tests.Bake.Sounds;

public class MusicFileTests
{
    [Fact]
    public void Tunes_written_side_by_side_are_all_music()
    {
        var folder = Directory.CreateTempSubdirectory("tovik-music").FullName;
        try
        {
            var files = Enumerable.Range(0, 2000).Select(i => Path.Combine(folder, $"{i}")).ToList();
            Parallel.ForEach(files, file => MusicFile.Write(file, [new float[64], new float[64]], 44100));
            Assert.All(files, file => Assert.Equal("qoaf"u8, File.ReadAllBytes(file).AsSpan(0, 4)));
        }
        finally
        {
            Directory.Delete(folder, true);
        }
    }
}
