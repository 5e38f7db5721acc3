using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Touch;

/// <summary>What an object is when others touch it.</summary>
public abstract class Shape : Component;
