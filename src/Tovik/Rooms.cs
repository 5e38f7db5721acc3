using System.Reflection;

namespace Tovik;

/// <summary>The rooms whose components the content may name.</summary>
internal static class Rooms
{
    public static Assembly Game => Assembly.Load("Tovik.Game");
}
