namespace Tovik.Game;

/// <summary>A lamp of a ring round which a light runs.</summary>
public abstract class RingLamp : Component
{
    public enum Light { Flash, Held }

    /// <summary>The frame of a lamp that was won.</summary>
    public Image selectGo = null!;

    /// <summary>The light that passes over it.</summary>
    public Image farmeImage = null!;
    public Clip m_ResultSelectClip = null!;

    private Tween farmeSequence;

    public void FarmeLampTween(Light behaviorId)
    {
        farmeSequence.Stop();
        farmeImage.color = Color.White;
        farmeImage.Node.On = true;
        var light = farmeImage.Node.Motion().Real();
        farmeSequence = behaviorId == Light.Flash ? light.FadeTo(0, 0.15f) : light.FadeTo(0.9f, 0.1f).FadeTo(1, 0.1f).Loop();
    }

    public void ResultSelect()
    {
        SoundSys.Instance?.PlayerSoundEffect(m_ResultSelectClip);
        selectGo.Node.On = true;
        Node.Motion().Real().ScaleTo(1.2f, 0.1f).ScaleTo(0.9f, 0.15f).ScaleTo(1, 0.05f);
    }

    public void HideAll()
    {
        farmeSequence.Stop();
        farmeImage.Node.On = selectGo.Node.On = false;
    }
}
