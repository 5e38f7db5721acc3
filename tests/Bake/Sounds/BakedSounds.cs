using System.Globalization;
using System.Runtime.InteropServices;
using Tovik.Bake;
using Tovik.Bake.Sounds;

namespace Tovik.Tests.Bake.Sounds;

/// <summary>The game's own sounds, baked when they are not yet.</summary>
public sealed class BakedSounds
{
    public BakedSounds()
    {
        var root = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(root, "Tovik.slnx"))) root = Path.GetDirectoryName(root)!;
        using var workshop = new Workshop(root);
        SoundBaker.Run(workshop);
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
        public float[][] Read()
        {
            var bytes = System.IO.File.ReadAllBytes(Path.Combine(folder, File));
            var samples = MemoryMarshal.Cast<byte, short>(bytes.AsSpan(WaveFile.Header)).ToArray();
            var sides = bytes[22];
            return [.. Enumerable.Range(0, sides).Select(side => samples.Where((_, i) => i % sides == side).Select(sample => sample / 32768f).ToArray())];
        }
    }
}
