namespace Tovik.Runtime;

/// <summary>The one source of chance (xoroshiro128+): the same seed gives the same run.</summary>
public sealed class Rand
{
    private ulong a;
    private ulong b;

    public Rand(ulong seed) => Seed(seed);

    public void Seed(ulong seed)
    {
        a = Mix(seed + 0x9E3779B97F4A7C15);
        b = Mix(a + 0x9E3779B97F4A7C15);
    }

    public ulong Next()
    {
        var (x, y) = (a, b);
        var result = x + y;
        y ^= x;
        a = ulong.RotateLeft(x, 24) ^ y ^ (y << 16);
        b = ulong.RotateLeft(y, 37);
        return result;
    }

    /// <summary>A whole number from <paramref name="low"/> up to but not including <paramref name="high"/>; <paramref name="low"/> when there is none.</summary>
    public static int Int(int low, int high)
    {
        if (high <= low)
            return low;
        return low + (int)(World.Current.Random.Next() % (ulong)((long)high - low));
    }

    /// <summary>A fraction between both bounds, each of which can be reached.</summary>
    public static float Float(float low, float high) =>
        low + (high - low) * (float)((World.Current.Random.Next() >> 11) * (1.0 / ((1UL << 53) - 1)));

    public static float Value => Float(0, 1);

    /// <summary>True for so many of a hundred.</summary>
    public static bool Percent(float chance) => Float(0, 100) < chance;

    public static T Pick<T>(IReadOnlyList<T> list) => list[Int(0, list.Count)];

    private static ulong Mix(ulong z)
    {
        z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EB;
        return z ^ (z >> 31);
    }
}
