namespace Tovik.Core;

/// <summary>Lets a dialog pop up and shrink away, on real time: most of them open while the run stands still.</summary>
public sealed class DlgAction : Component
{
    /// <summary>The panel, without the veil behind it.</summary>
    public Node target = null!;

    private Tween m_Sequence;

    /// <summary>On its way out, and deaf to every press.</summary>
    public bool Closing
    {
        get => Area.Of(Node).Deaf;
        private set => Area.Of(Node).Deaf = value;
    }

    /// <summary>What lies below is covered from the first moment, also where the panel that hides it still grows.</summary>
    protected override void OnWake()
    {
        if (Node.Get<Widget>() == null)
            Node.Add<Zone>();
    }

    protected override void OnEnable() => Show();

    public void Show()
    {
        m_Sequence.Stop();
        Closing = false;
        target.Scale = new(0.005f);
        m_Sequence = target.Motion().Real().Wait(0.2f).ScaleTo(1.2f, 0.2f).ScaleTo(0.9f, 0.1f).ScaleTo(1, 0.05f);
        SoundSys.Instance?.PlaySoundByType(SoundType.OpenDlg);
    }

    public void Hide(bool isGuide)
    {
        m_Sequence.Stop();
        Closing = true;
        target.Scale = new(1);
        m_Sequence = target.Motion().Real().ScaleTo(1.2f, 0.1f).ScaleTo(0, 0.1f).Then(Close);
        SoundSys.Instance?.PlaySoundByType(SoundType.CloseDlg);
    }

    /// <summary>Ends the way out at once.</summary>
    public void Close()
    {
        m_Sequence.Stop();
        Closing = false;
        Node.On = false;
    }
}
