using System.Numerics;

namespace Tovik.Game;

/// <summary>A prize comes out of where it was won: first light in the colour of its quality, then the prize itself, which rises to the middle.</summary>
public sealed class PrizeFlash : Component
{
    private const float LightSeconds = 0.2f;
    private const float RiseSeconds = 0.35f;
    private const float Admired = 0.25f;
    private const float AdmiredLong = 1.2f;
    private const float Small = 0.3f;
    private const float FadeSeconds = 0.12f;

    /// <summary>Light, rays and prize.</summary>
    public Node flyingGo = null!;
    public Image lightImage = null!;
    public Image raysImage = null!;
    public Image iconImage = null!;

    /// <summary>What nothing but a jackpot has.</summary>
    public Node grandGo = null!;

    /// <summary>For each quality, from the lowest up.</summary>
    public List<Clip> clips = [];
    public Clip grandClip = null!;

    private Vector2 middle;

    /// <summary>The one for whose sake a draw is remembered.</summary>
    public static PropItem BestOf(IEnumerable<PropItem> won) => won.MaxBy(item => (Reveal.LightOf(item.itemId), ConfigAssetsMgr.Instance._itemConfig[item.itemId].propValue * item.number))!;

    /// <param name="isGrand">A jackpot, a grand prize or a sure one.</param>
    public IEnumerator<Wait> Show(Node from, int itemId, bool isGrand)
    {
        var quality = Reveal.LightOf(itemId);
        var light = SpriteResoursControl.Instance.GetEquipmentColor((Enums.EquipmentQuality)quality);
        (lightImage.color, raysImage.color) = (light, light with { A = 0.7f });
        iconImage.picture = ItemFace.IconOf(itemId);
        (iconImage.Node.On, grandGo.On, Node.On) = (false, isGrand, true);
        flyingGo.Area!.Place = from.Area!.Middle;
        flyingGo.Scale = new(Small);
        flyingGo.Motion().Real().ScaleTo(1, LightSeconds);
        SoundSys.Instance?.PlayerSoundEffect(isGrand ? grandClip : clips[quality - 1]);
        yield return Wait.Real(LightSeconds);
        iconImage.Node.On = true;
        iconImage.Node.Scale = new(Small);
        iconImage.Node.Motion().Real().ScaleTo(1, RiseSeconds).Ease(Ease.OutBack);
        flyingGo.Motion().Real().OffsetTo(middle, RiseSeconds);
        yield return Wait.Real(RiseSeconds + (isGrand ? AdmiredLong : Admired));
        flyingGo.Motion().Real().ScaleTo(0, FadeSeconds);
        yield return Wait.Real(FadeSeconds);
        Node.On = false;
    }

    protected override void OnWake() => middle = flyingGo.Area!.Offset;
}
