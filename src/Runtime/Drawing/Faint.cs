using Tovik.Runtime.Objects;

namespace Tovik.Runtime.Drawing;

/// <summary>Makes an effect step back behind what matters more.</summary>
public sealed class Faint : Component, IFaint;
