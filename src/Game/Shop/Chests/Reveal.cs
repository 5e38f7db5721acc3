/*
 * Plays the burst and the arrival of each piece as one timed routine. SetDown chooses the look,
 * shuts the box and puts out the lights; Bring starts Steps, which opens a shut box or dims the
 * lights of an open one, then shines and presents the piece. Both stop the routine that ran
 * before. SetDown has to come before the first Bring, because the jump takes its sound from the
 * chosen box. The motions work from the resting places that OnWake measures.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>
/// The moment in which something bursts open. It jumps, light in the colour of the quality comes out, and half a second later the
/// piece. Whatever holds a surprise can use it: <see cref="SetDown"/> puts it there, each <see cref="Bring"/> lets one more piece out.
/// </summary>
public sealed class Reveal : Component
{
    /// <summary>The light of a super piece.</summary>
    public const int Super = 6;

    private const int SuperText = 3010038;
    private const float JumpSeconds = 0.5f;
    private const float LightSeconds = 0.5f;
    private const float DimSeconds = 0.12f;
    private const float Settled = 0.3f;

    /// <summary>Pictures are read when they are first drawn: nobody sees this, and they are there when it bursts.</summary>
    private const float Unseen = 0.003f;

    public List<RevealBox> boxes = [];
    public List<RevealLight> lights = [];
    public Node boxGo = null!;
    public Image shutImage = null!;

    /// <summary>What stands there once the lid is up.</summary>
    public Group openLid = null!;
    public Image backImage = null!;
    public Image frontImage = null!;
    public Image farLight = null!;
    public Image middleLight = null!;
    public Image nearLight = null!;
    public List<Image> beams = [];
    public Image sparksImage = null!;
    public Node flashGo = null!;

    /// <summary>What flies out beside the piece.</summary>
    public List<Node> flying = [];
    public Node pieceGo = null!;
    public Image iconImage = null!;
    public Text countText = null!;
    public Node wordsGo = null!;
    public Text nameText = null!;
    public Image plateImage = null!;
    public Text titleText = null!;

    /// <summary>
    /// Resting offsets, index for index with flying. They are filled once, so flying must keep its
    /// order and length after OnWake.
    /// </summary>
    private readonly List<Vector2> places = [];
    private Vector2 pieceAt;
    private Vector2 boxAt;
    private RevealBox box = null!;
    private Routine? steps;

    /// <summary>Puts it there, shut.</summary>
    public void SetDown(int boxId)
    {
        // A routine left running would open the lid or present its piece over the box that is
        // being shut.
        steps?.Stop();
        // An unknown id gets the first look, so boxes must not be empty.
        box = boxes.Find(look => look.id == boxId) ?? boxes[0];
        (shutImage.picture, backImage.picture, frontImage.picture) = (box.shut, box.back, box.front);
        (shutImage.Node.On, openLid.alpha) = (true, Unseen);
        // Stopped before scale and offset are set back, or a jump in progress would go on moving
        // the box.
        boxGo.Stop();
        (boxGo.Scale, boxGo.Area!.Offset) = (Vector3.One, boxAt);
        Hide();
        foreach (var light in Lights())
        {
            // The fade or glow is stopped first, or it would bring back the alpha that the next
            // line sets to 0.
            light.Node.Stop();
            light.color = light.color with { A = 0 };
        }
    }

    /// <param name="shown">Called as soon as the piece can be seen.</param>
    public void Bring(PropItem item, Action? shown = null)
    {
        // If the piece before has not been presented yet, its shown callback is never called.
        steps?.Stop();
        steps = Run(Steps(item, shown));
    }

    /// <summary>The light in which an item is presented.</summary>
    public static int LightOf(int itemId) => ConfigAssetsMgr.Instance._equipmentConfig.GetInfo(itemId) is { isSuperEquipment: true }
        ? Super
        : Math.Clamp((int)ConfigAssetsMgr.Instance._itemConfig[itemId].quality, 1, Super);

    /// <summary>
    /// The offsets are taken here, before a motion has changed them; Rise and the jump need the
    /// places of the layout.
    /// </summary>
    protected override void OnWake()
    {
        (pieceAt, boxAt) = (pieceGo.Area!.Offset, boxGo.Area!.Offset);
        places.AddRange(flying.Select(thing => thing.Area!.Offset));
    }

    private IEnumerator<Wait> Steps(PropItem item, Action? shown)
    {
        // The result is used unchecked, so lights needs an entry for each value that LightOf
        // gives, 1 to 6: quality 0 becomes 1, and super equipment gives 6 whatever its quality.
        var light = lights.Find(light => light.quality == LightOf(item.itemId))!;
        Hide();
        // The shut picture tells the first piece after SetDown from the later ones. Those find the
        // box open, skip the jump and only wait 0.12 seconds while the old light dims to 0.15.
        if (shutImage.Node.On)
        {
            SoundSys.Instance?.PlayerSoundEffect(box.clip);
            // The four phases take 0.1 + 0.12 + 0.12 + 0.1 = 0.44 seconds, so the box is back in
            // place before the wait of 0.5 ends and the lid opens.
            boxGo.Motion().Real()
                .ScaleTo(new Vector3(1.14f, 0.82f, 1), 0.1f)
                .ScaleTo(new Vector3(0.9f, 1.16f, 1), 0.12f).With().OffsetYTo(boxAt.Y + 120, 0.12f)
                .ScaleTo(new Vector3(1.12f, 0.86f, 1), 0.12f).With().OffsetYTo(boxAt.Y, 0.12f).Ease(Ease.InQuad)
                .ScaleTo(1, 0.1f);
            yield return Wait.Real(JumpSeconds);
            (shutImage.Node.On, openLid.alpha) = (false, 1);
        }
        else
        {
            foreach (var lit in Lights())
                lit.Motion().Real().FadeTo(0.15f, DimSeconds);
            yield return Wait.Real(DimSeconds);
        }
        Shine(light);
        boxGo.Motion().Real().ScaleTo(new Vector3(1.1f, 0.9f, 1), 0.07f).ScaleTo(new Vector3(0.95f, 1.07f, 1), 0.1f).ScaleTo(1, 0.12f);
        yield return Wait.Real(LightSeconds);
        SoundSys.Instance?.PlayerSoundEffect(light.clip);
        Present(item, light);
        // Comes when the piece starts to rise, not when it has landed. Unboxing accepts taps from
        // here on, so the next Bring may cut off the wait below.
        shown?.Invoke();
        yield return Wait.Real(Settled);
    }

    private void Hide()
    {
        pieceGo.On = wordsGo.On = flashGo.On = false;
        foreach (var thing in flying)
            thing.On = false;
    }

    private IEnumerable<Image> Lights() => [farLight, middleLight, nearLight, sparksImage, .. beams];

    private void Shine(RevealLight light)
    {
        Colour(farLight, light.far);
        Colour(middleLight, light.middle);
        Colour(nearLight, light.near);
        Colour(sparksImage, light.sparks);
        foreach (var beam in beams)
            Colour(beam, light.beams);
        flashGo.On = true;

        static void Colour(Image image, Color colour)
        {
            // Starting from the target colour with alpha 0 lets the light fade in without a trace
            // of the last quality's colour.
            image.color = colour with { A = 0 };
            image.Node.Scale = new(0.5f);
            // Colour and size are done after 0.3 and 0.45 seconds, within the 0.5 that Steps waits
            // before Present.
            image.Motion().Real().ColorTo(colour, 0.3f).With().ScaleTo(1, 0.45f).Ease(Ease.OutBack);
        }
    }

    private void Present(PropItem item, RevealLight light)
    {
        var row = ConfigAssetsMgr.Instance._itemConfig[item.itemId];
        // The first picture found wins: gear, then pets, then the item's ordinary icon.
        iconImage.picture = Pictures.Find("gear/" + row.iconName) ?? Pictures.Find("pets/" + row.iconName) ?? ItemFace.IconOf(item.itemId);
        countText.text = item.number > 1 ? "x" + Common.ConvertIntToString(item.number) : "";
        nameText.Show(row.nameId);
        plateImage.picture = light.plate;
        if (light.quality == Super)
            titleText.Show(SuperText);
        else
            titleText.text = EquipmentDataMgr.GetEquipmentTitleName(light.quality, 0);
        Rise(pieceGo, pieceAt, 0.34f);
        // Each thing flies 0.03 seconds longer than the one before, the first 0.4 and the fourth
        // 0.49, so that they land one by one after the piece with its 0.34.
        for (var i = 0; i < flying.Count; i++)
            Rise(flying[i], places[i], 0.4f + 0.03f * i);
        wordsGo.On = true;
        wordsGo.Scale = new(0.3f);
        wordsGo.Motion().Real().ScaleTo(1, 0.3f).Ease(Ease.OutBack);
    }

    private void Rise(Node thing, Vector2 place, float seconds)
    {
        // Hide switches things off without stopping their motions, so an old flight is ended here
        // before the new start is set: a tenth of the size, 400 from the box's resting place.
        thing.Stop();
        thing.On = true;
        (thing.Scale, thing.Area!.Offset) = (new(0.1f), boxAt + new Vector2(0, 400));
        thing.Motion().Real().OffsetTo(place, seconds).Ease(Ease.OutCubic).With().ScaleTo(1, seconds).Ease(Ease.OutBack);
    }
}
