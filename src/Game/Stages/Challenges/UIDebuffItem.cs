namespace Tovik.Game;

/// <summary>A line that slides in from the left and out to the right, also while the run stands still.</summary>
public sealed class UIDebuffItem : Component
{
    private const float Aside = 1440;

    public Text m_text = null!;

    /// <summary>What moves within the row.</summary>
    public Node loadRect = null!;

    private Tween m_Sequence;

    public void ShowText(string text) => m_text.text = text;

    public void Move(int index, float moveTime)
    {
        loadRect.Area!.Offset = new(-Aside, 0);
        Slide(0, moveTime);
    }

    public void Remove(float moveTime) => Slide(Aside, moveTime);

    private void Slide(float to, float seconds)
    {
        m_Sequence.Stop();
        m_Sequence = loadRect.Motion().Real().OffsetXTo(to, seconds);
    }
}
