namespace Tovik.Runtime.Drawing;

/// <summary>What is to be seen in a world at this moment.</summary>
public sealed class Drawn
{
    private readonly List<Visual> visuals = [];
    private int turns;

    public Camera? Camera { get; set; }

    /// <summary>Colour of the distance, where fog begins and where nothing else is left, in units from the camera's target.</summary>
    public Color Fog { get; set; } = new(0.46f, 0.7f, 0.35f);
    public float FogStart { get; set; } = 90;
    public float FogEnd { get; set; } = 140;

    /// <summary>How strongly what is <see cref="IFaint"/> is drawn, 0 to 1.</summary>
    public float Faintness { get; set; } = 1;

    public IReadOnlyList<Visual> Visuals => visuals;

    internal void Add(Visual visual)
    {
        visual.Seat = visuals.Count;
        visual.Turn = ++turns;
        visuals.Add(visual);
    }

    internal void Remove(Visual visual)
    {
        var last = visuals[^1];
        visuals[visual.Seat] = last;
        last.Seat = visual.Seat;
        visuals.RemoveAt(visuals.Count - 1);
    }
}
