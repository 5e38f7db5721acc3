namespace Tovik.Core;

public static class Shaking
{
    /// <summary>A widget shakes its head: it is the reason why a press did nothing.</summary>
    public static void Shake(this Node node) => node.Motion().Real().TurnTo(12, 0.06f).TurnTo(-12, 0.1f).TurnTo(0, 0.08f);
}
