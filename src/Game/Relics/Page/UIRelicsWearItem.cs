using System.Numerics;

namespace Tovik.Game;

/// <summary>A slot of the altar.</summary>
public sealed class UIRelicsWearItem : ItemFace
{
    private const int OpensAtText = 7520028;

    /// <summary>The dialog in which the relic was chosen takes so long to go.</summary>
    private const float Closing = 0.2f;

    public int slotId = AltarSlotData.FirstActive;
    public Node emptyGo = null!;
    public Node lockGo = null!;
    public Text levelText = null!;
    public Node redPointGo = null!;
    public Flourish wearEffect = null!;
    public Clip wearClip = null!;

    /// <summary>0 while it is empty.</summary>
    public int RelicsId { get; private set; }

    private static AltarDataMgr Altar => AltarDataMgr.Instance;

    private AltarSlotData Slot => Altar.GetAltarSlotData(slotId);

    public void InitData()
    {
        RelicsId = Altar.GetOnWearUpRelicsId(slotId);
        levelText.text = "Lv." + Slot.level;
        emptyGo.On = Slot.IsOpen(Altar.altarLv);
        lockGo.On = !emptyGo.On;
        loadImage.Node.On = RelicsId > 0 && ShowItem(RelicsId);
        RefreshRedPoint();
    }

    public void RefreshRedPoint() => redPointGo.On = Altar.CheckRelicsWearUpRedPoint(slotId);

    public void Btn_OnWearClick()
    {
        if (Slot.IsOpen(Altar.altarLv))
        {
            UIMgr.Instance.ShowDlg(UIDlgId.RelicsChange, $"{slotId}/{RelicsId}");
            return;
        }
        Toast.Refuse($"{LanguageMgr.GetMessageByTextId(OpensAtText)}Lv-{Slot.level}");
        lockGo.Shake();
    }

    /// <summary>Its relic comes from a cell of the list, or from the list's edge if that cell is out of view.</summary>
    public void FlyIn(Node cell)
    {
        var (relic, view) = (loadImage.Node, cell.Up<ScrollView>()!.Node.Area!);
        relic.Stop();
        relic.Area!.Place = Vector2.Clamp(cell.Area!.Place, view.Place + view.Low, view.Place + view.High);
        relic.Motion().Real().Wait(Closing).OffsetTo(Vector2.Zero, 0.4f).Ease(Ease.InOutQuad).With().ScaleTo(1.35f, 0.4f)
            .Then(Land).ScaleTo(1, 0.25f).Ease(Ease.OutBack);
    }

    protected override void OnDisable()
    {
        loadImage.Node.Stop();
        (loadImage.Node.Area!.Offset, loadImage.Node.Scale) = (Vector2.Zero, Vector3.One);
    }

    private void Land()
    {
        wearEffect.Play();
        SoundSys.Instance?.PlayerSoundEffect(wearClip);
    }
}
