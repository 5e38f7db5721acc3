using System.Numerics;

namespace Tovik.Core;

/// <summary>A text that jumps out of a hit, drifts up and fades. It is used again and again.</summary>
public sealed class ShowWave : Component
{
    private const int Sideways = 20;
    private const float Up = 80;

    /// <summary>Share of its way around the hero that it goes in a second.</summary>
    private const float Glide = 12;

    public Text? m_text;
    public float totalMoveTime = 0.5f;

    /// <summary>Stands behind every text, such as the "!" of a critical hit.</summary>
    public string after = "";

    private readonly Action end;
    private UIHintColorControl hintColorCtrl = null!;
    private Group m_CanvasGroup = null!;
    private Tween m_Sequeue;
    private Vector3 targetPos;
    private Vector2 stepVec3;
    private Vector2? aside;
    private float curMoveTime;

    public ShowWave() => end = End;

    /// <summary>In use; else it waits for its next text.</summary>
    public bool isMoveUpdate { get; private set; }

    protected override void OnWake()
    {
        hintColorCtrl = Get<UIHintColorControl>()!;
        m_CanvasGroup = Get<Group>()!;
        End();
    }

    /// <param name="percent">The hit's multiplier: a stronger one has another colour.</param>
    public void ShowText(ReadOnlySpan<char> _str, float percent, Vector3 transPos)
    {
        OnStartMove(transPos);
        isMoveUpdate = true;
        hintColorCtrl.SetColor(percent switch { <= 2 => 0, <= 4 => 1, <= 6 => 2, _ => 3 });
        m_CanvasGroup.alpha = 1;
        Write(_str);
        m_Sequeue.Stop();
        m_Sequeue = Node.Motion().ScaleTo(2, 0.2f).Ease(Ease.OutBack).Wait(0.3f).ScaleTo(1.5f, 0.3f).With().FadeTo(0, 0.3f).Then(end);
    }

    public void OnStartMove(Vector3 transPos)
    {
        (targetPos, curMoveTime, aside) = (transPos, 0, null);
        stepVec3 = new(Rand.Int(-Sideways, Sideways), Up);
    }

    /// <summary>Keeps to the place of the hit while the camera moves, also when the game stands still.</summary>
    public void UpdateMove()
    {
        if (!isMoveUpdate)
            return;
        curMoveTime += RealTime.Delta;
        var percent = Math.Clamp(curMoveTime / totalMoveTime, 0, 1);
        var overlay = UIDynamicEffectMgr.Instance;
        var at = overlay.WorldToScreen(targetPos) + stepVec3 * percent;
        var away = overlay.BesideHero(at) - at;
        // One that passes his middle would jump to his other side.
        aside = Vector2.Lerp(aside ?? away, away, MathF.Min(Glide * RealTime.Delta, 1));
        Node.Area!.Offset = at + aside.Value;
    }

    private void Write(ReadOnlySpan<char> text)
    {
        if (m_text == null)
            return;
        Span<char> all = stackalloc char[text.Length + after.Length];
        text.CopyTo(all);
        after.CopyTo(all[text.Length..]);
        m_text.Write(all);
    }

    private void End()
    {
        isMoveUpdate = false;
        m_CanvasGroup.alpha = 0;
    }
}
