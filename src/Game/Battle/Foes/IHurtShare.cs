using System.Numerics;

namespace Tovik.Game;

/// <summary>A source of lasting damage that hurts more in some places than in others, such as a black hole.</summary>
public interface IHurtShare
{
    /// <summary>The share of the damage that arrives at a place.</summary>
    float GetHurtPercent(Vector3 at);
}
