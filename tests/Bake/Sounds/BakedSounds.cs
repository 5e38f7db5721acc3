/*
 * Bakes the sounds of the project itself, not of a temporary folder, and offers each row of the
 * resulting sounds.tsv as a Clip. A clip keeps only its folder and its row, and loads the samples
 * anew at each Read. As a class fixture it is made once for all tests of the class.
 */
using System.Globalization;
using Raylib_cs;
using Tovik.Bake;
using Tovik.Bake.Sounds;

namespace Tovik.Tests.Bake.Sounds;

/// <summary>The game's own sounds, baked when they are not yet.</summary>
public sealed class BakedSounds
{
    public BakedSounds()
    {
        using var workshop = new Workshop(Project.Root);
        SoundBaker.Run(workshop);
        // The first line holds the headings.
        Clips = [.. File.ReadLines(Path.Combine(workshop.Output, "sounds.tsv")).Skip(1).Select(line => new Clip(workshop.Output, line.Split('\t')))];
    }

    public List<Clip> Clips { get; }

    public sealed class Clip(string folder, string[] row)
    {
        public string Name => row[0];
        public string File => row[1];
        public double Seconds => double.Parse(row[2], CultureInfo.InvariantCulture);
        public bool Loop => row[3] == "1";

        /// <summary>The sides of the sound, each sample from -1 to 1.</summary>
        public unsafe float[][] Read()
        {
            var wave = Raylib.LoadWave(Path.Combine(folder, File));
            Assert.True(Raylib.IsWaveValid(wave), File);
            // Taken as 16-bit samples with the sides interleaved. In stereo, sample 3 of side 1 is
            // at 3 * 2 + 1 = 7.
            var samples = new ReadOnlySpan<short>(wave.Data, (int)(wave.SampleCount * wave.Channels));
            var sides = new float[wave.Channels][];
            for (var side = 0; side < sides.Length; side++)
            {
                sides[side] = new float[wave.SampleCount];
                for (var i = 0; i < wave.SampleCount; i++)
                    sides[side][i] = samples[i * sides.Length + side] / 32768f;
            }
            // The span points into the wave's own memory, so this may come only after everything
            // is copied.
            Raylib.UnloadWave(wave);
            return sides;
        }
    }
}
