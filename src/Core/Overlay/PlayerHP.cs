namespace Tovik.Core;

/// <summary>The bar that follows the hero: his HP, and over it his shield while he has one.</summary>
public sealed class PlayerHP : Component
{
    private const float Fill = 0.3f;

    public Image fillImage = null!;
    public Image fillImage_Shield = null!;

    private Tween m_Sequence;
    private Tween m_Sequence_2;

    protected override void OnEnable() => fillImage_Shield.Node.On = false;

    public void FillInfoShow(float percent) => m_Sequence = fillImage.Motion().InsteadOf(m_Sequence).Real().FillTo(percent, Fill);

    public void FillInfoShowShield(float percent)
    {
        m_Sequence_2 = fillImage_Shield.Motion().InsteadOf(m_Sequence_2).Real().FillTo(percent, Fill);
        fillImage_Shield.Node.On = percent > 0;
    }
}
