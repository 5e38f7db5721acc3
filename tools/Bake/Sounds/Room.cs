namespace Tovik.Bake.Sounds;

/// <summary>The echo of a room: eight damped delay lines side by side, spread by four that let every tone pass.</summary>
public sealed class Room
{
    private static readonly int[] Combs = [1116, 1188, 1277, 1356, 1422, 1491, 1557, 1617];
    private static readonly int[] Passes = [556, 441, 341, 225];

    private readonly float[][] combs, passes;
    private readonly int[] combAt = new int[Combs.Length], passAt = new int[Passes.Length];
    private readonly float[] soft = new float[Combs.Length];
    private readonly float feedback;

    /// <param name="rate">Samples a second.</param>
    /// <param name="size">0 is a closet, 1 a hall.</param>
    /// <param name="spread">Shifts the walls a little: the left and the right ear hear different ones.</param>
    public Room(int rate, float size, int spread = 0)
    {
        feedback = 0.6f + 0.32f * size;
        combs = Array.ConvertAll(Combs, length => new float[(int)((length + spread) * rate / 44100f)]);
        passes = Array.ConvertAll(Passes, length => new float[(int)((length + spread) * rate / 44100f)]);
    }

    public float Next(float input)
    {
        var sum = 0f;
        for (var i = 0; i < combs.Length; i++)
        {
            ref var cell = ref combs[i][combAt[i]];
            sum += cell;
            soft[i] += 0.55f * (cell - soft[i]);
            cell = input + soft[i] * feedback;
            if (++combAt[i] == combs[i].Length)
                combAt[i] = 0;
        }
        for (var i = 0; i < passes.Length; i++)
        {
            ref var cell = ref passes[i][passAt[i]];
            var late = cell;
            cell = sum + late * 0.5f;
            sum = late - sum;
            if (++passAt[i] == passes[i].Length)
                passAt[i] = 0;
        }
        return sum * 0.12f;
    }
}
