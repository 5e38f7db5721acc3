using System.Numerics;

namespace Tovik.Game;

/// <summary>The icon of a guide's picture, which flies to where the feature is found from now on.</summary>
public sealed class GuideIconMove : Component
{
    private const float Landed = 0.6f;

    /// <summary>The name of a tab or button of the menu.</summary>
    public string targetName = "";

    private Vector2 startPos;

    public Node? targetIcon => MainWindow.Instance?.Node.Find(targetName);

    public void StartMove(float time)
    {
        var to = targetIcon?.Area!.Middle ?? Node.Area!.Place;
        Node.Motion().Real().MoveTo(new(to, Node.Position.Z), time).Ease(Ease.InOutQuad).With().ScaleTo(Landed, time)
            .Then(() => SoundSys.Instance?.PlaySoundByType(SoundType.PropItemShow));
    }

    protected override void OnWake() => startPos = Node.Area!.Offset;

    protected override void OnEnable()
    {
        Node.Stop();
        (Node.Scale, Node.Area!.Offset) = (Vector3.One, startPos);
    }
}
