namespace Tovik.Runtime.Time;

/// <summary>Scaled time: frozen while the game's clock stands at 0.</summary>
public static class GameTime
{
    public static double Now => World.Current.Clock.Now;
    public static float Delta => World.Current.Clock.Delta;

    public static float Scale
    {
        get => World.Current.Clock.Scale;
        set => World.Current.Clock.Scale = value;
    }
}
