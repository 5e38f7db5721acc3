using System.Numerics;

namespace Tovik.Runtime.Motion;

/// <summary>
/// Draws a value to its goal like a damped spring that never swings over. It keeps its speed between calls, so the goal
/// may move. After the given time six tenths of the way are done, after twice that time nine.
/// </summary>
public static class Smooth
{
    public static float Toward(float now, float goal, ref float speed, float time, float delta)
    {
        var speeds = new Vector3(speed);
        var next = Toward(new Vector3(now), new Vector3(goal), ref speeds, time, delta).X;
        speed = speeds.X;
        return next;
    }

    public static Vector2 Toward(Vector2 now, Vector2 goal, ref Vector2 speed, float time, float delta)
    {
        var speeds = new Vector3(speed, 0);
        var next = Toward(new Vector3(now, 0), new Vector3(goal, 0), ref speeds, time, delta).AsVector2();
        speed = speeds.AsVector2();
        return next;
    }

    public static Vector3 Toward(Vector3 now, Vector3 goal, ref Vector3 speed, float time, float delta)
    {
        var rate = 2 / MathF.Max(time, 0.0001f);
        var left = MathF.Exp(-rate * delta);
        var way = now - goal;
        var pull = speed + way * rate;
        speed = (speed - pull * (rate * delta)) * left;
        return goal + (way + pull * delta) * left;
    }

    /// <summary>Goes after a goal that moves, and stays as far behind in short frames as in long ones.</summary>
    /// <param name="last">Where the goal was in the frame before.</param>
    public static Vector3 After(Vector3 now, Vector3 goal, ref Vector3 last, ref Vector3 speed, float time, float delta)
    {
        if (delta <= 0)
            return now;
        // Seen from the goal, which goes on evenly, it comes to rest at this distance.
        var pace = (goal - last) / delta;
        speed -= pace;
        var next = Toward(now + goal - last, goal - pace * time, ref speed, time, delta);
        speed += pace;
        last = goal;
        return next;
    }
}
