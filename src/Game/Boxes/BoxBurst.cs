using System.Numerics;

namespace Tovik.Game;

/// <summary>
/// A box that is opened where it stands: it hops, its lid flies off, and light in the colour of the best thing in it comes out.
/// Then the reward is shown.
/// </summary>
public sealed class BoxBurst : Component
{
    private const float Shut = 0.14f;
    private const float Hop = 0.28f;
    private const float Shine = 0.38f;
    private static readonly Vector2 LidFrom = new(0, 190);
    private static readonly Vector2 LidTo = new(210, 420);

    /// <summary>All that hops.</summary>
    public Node bodyGo = null!;
    public Image lightImage = null!;
    public Image coreImage = null!;
    public Clip? clip;

    /// <summary>The box, where it changes.</summary>
    public Image? boxImage;

    /// <summary>What looks out of it, and the lid that is put on before it flies off.</summary>
    public Node? thingsGo;
    public Node? lidGo;

    private Routine? steps;
    private Vector2 bodyAt;
    private Vector2 lidAt;

    public bool IsBusy => steps is { Ended: false };

    /// <param name="won">What was in it. All of it is booked already.</param>
    public void Celebrate(List<PropItem> won)
    {
        Reset();
        steps = Claims.Present(this, won, Steps(won));
    }

    protected override void OnWake() => (bodyAt, lidAt) = (bodyGo.Area!.Offset, lidGo?.Area!.Offset ?? default);

    protected override void OnEnable() => Reset();

    private void Reset()
    {
        steps?.Stop();
        foreach (var part in (ReadOnlySpan<Node?>)[bodyGo, thingsGo, lidGo, lightImage.Node, coreImage.Node])
            part?.Stop();
        (bodyGo.Scale, bodyGo.Area!.Offset) = (Vector3.One, bodyAt);
        lightImage.Node.On = coreImage.Node.On = false;
        thingsGo?.Scale = Vector3.One;
        lidGo?.On = false;
    }

    private IEnumerator<Wait> Steps(List<PropItem> won)
    {
        SoundSys.Instance?.PlayerSoundEffect(clip);
        if (lidGo != null)
        {
            thingsGo?.Motion().Real().ScaleTo(new Vector3(0.9f, 0.02f, 1), Shut * 0.8f);
            lidGo.On = true;
            (lidGo.Area!.Offset, lidGo.LocalRotation) = (lidAt + LidFrom, Quaternion.Identity);
            lidGo.Motion().Real().OffsetTo(lidAt, Shut).Ease(Ease.InQuad);
            yield return Wait.Real(Shut);
        }
        bodyGo.Motion().Real()
            .ScaleTo(new Vector3(1.12f, 0.86f, 1), Hop * 0.3f)
            .ScaleTo(new Vector3(0.93f, 1.1f, 1), Hop * 0.35f).With().OffsetYTo(bodyAt.Y + 70, Hop * 0.35f)
            .ScaleTo(1, Hop * 0.35f).With().OffsetYTo(bodyAt.Y, Hop * 0.35f).Ease(Ease.InQuad);
        yield return Wait.Real(Hop);
        var best = won.Count > 0 ? won.Max(item => (int)ConfigAssetsMgr.Instance._itemConfig[item.itemId].quality) : 1;
        lightImage.color = SpriteResoursControl.Instance.GetEquipmentColor((Enums.EquipmentQuality)best);
        coreImage.color = Color.White;
        foreach (var light in (ReadOnlySpan<Image>)[lightImage, coreImage])
        {
            (light.Node.On, light.Node.Scale) = (true, new(0.2f));
            light.Motion().Real().ScaleTo(1.15f, Shine * 0.6f).Ease(Ease.OutCubic).ScaleTo(1, Shine * 0.4f);
        }
        lidGo?.Motion().Real().OffsetTo(lidAt + LidTo, Shine).Ease(Ease.OutCubic).With().TurnBy(-220, Shine);
        thingsGo?.Motion().Real().ScaleTo(1, Shine).Ease(Ease.OutBack);
        yield return Wait.Real(Shine);
        lidGo?.On = false;
        lightImage.Motion().Real().FadeTo(0, 0.5f);
        coreImage.Motion().Real().FadeTo(0, 0.3f);
        Claims.Celebrate(won);
    }
}
