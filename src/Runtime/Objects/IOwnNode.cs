namespace Tovik.Runtime.Objects;

/// <summary>A component that can be seen: written inside another object, it stands on a child of its own.</summary>
public interface IOwnNode;
