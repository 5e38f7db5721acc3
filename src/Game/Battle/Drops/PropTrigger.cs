using System.Numerics;

namespace Tovik.Game;

/// <summary>A pickup: hops out, waits for the hero, flies to him and does its work.</summary>
public sealed class PropTrigger : Drop
{
    private const float ArrowMargin = 75;

    public Enums.PropType propType;

    /// <summary>How much of its effect there is.</summary>
    public int number = 100;
    public Clip? m_audioClip;

    private UIBoxHint? hintBox;
    private StayTime stay;
    private bool isOver;
    private int propItemId = 1;

    public void InitData(int itemId)
    {
        propItemId = itemId;
        isOver = false;
        stay = default;
        hintBox = null;
        Hop();
    }

    /// <summary>The treasure chest that it is, until it opens; or 0.</summary>
    public int Chest => propType == Enums.PropType.TreasureBox && !isOver ? propItemId : 0;

    public void Collect() => isTrigger = true;

    /// <summary>Also one that has only just fallen, and still hops elsewhere.</summary>
    public void HopTo(Vector3 place)
    {
        if (place == Node.Position)
            return;
        Node.Stop();
        Node.Position = place;
        Hop();
    }

    public void PropAction()
    {
        isOver = true;
        if (propType == Enums.PropType.TreasureBox)
        {
            UIMgr.Instance.ShowDlg(UIDlgId.RunHorseLamp, Upgrades(propItemId));
            HideArrow();
        }
        else
            PickupEffect.Do(propType, number);
        if (m_audioClip != null)
            SoundSys.Instance?.PlayerSoundEffect(m_audioClip);
        Player.Instance.HeroEntry_EatPropRecoveryHp();
    }

    protected override void OnDisable() => HideArrow();

    protected override void OnFrame()
    {
        if (isOver || !GameManager.Instance.IsPlaying || Player.Instance.IsDie)
            return;
        if (propType == Enums.PropType.Mushroom && !isTrigger && stay.IsLeftBehind(Node.Position))
        {
            isOver = true;
            EnemyDropSpawner.Instance.RemoveProp(Node);
            Player.Instance.CreateMushroom();
            return;
        }
        if (!isDown)
            return;
        if (!isTrigger)
            isTrigger = IsNear;
        else if (Fly())
        {
            PropAction();
            EnemyDropSpawner.Instance.RemoveProp(Node);
        }
    }

    // The camera has moved by then, or the arrow would tremble.
    protected override void OnLateFrame()
    {
        if (propType == Enums.PropType.TreasureBox && !isOver && GameManager.Instance.IsPlaying && !Player.Instance.IsDie)
            PointAt();
    }

    /// <summary>How many upgrades a chest gives. Fortune turns a few of them up or down.</summary>
    private static int Upgrades(int itemId)
    {
        var fortune = PlayerDataMgr.Instance.ReviseParams_X2();
        var chance = Rand.Value;
        return itemId switch
        {
            211 => chance < fortune - 1 ? 3 : 5,
            210 => chance < fortune - 1 ? 1 : 3,
            209 => chance >= fortune ? 3 : 1,
            _ => 1,
        };
    }

    /// <summary>An arrow at the picture's edge leads to a chest out of view.</summary>
    private void PointAt()
    {
        if (World.Current.Drawn.Camera is not { } camera)
            return;
        var seen = camera.ToViewport(Node.Position);
        if (seen is { X: > 0 and < 1, Y: > 0 and < 1, Z: > 0 })
        {
            hintBox?.Node.On = false;
            return;
        }
        var half = World.Current.Display.Canvas / 2;
        var (low, high) = PlayWindow.Instance?.OpenField ?? (-half.Y, half.Y);
        var at = Vector2.Clamp(UIDynamicEffectMgr.Instance.WorldToScreen(Node),
            new Vector2(-half.X, low) + new Vector2(ArrowMargin), new Vector2(half.X, high) - new Vector2(ArrowMargin));
        var angles = new Vector3(0, Turn.Angle(Vector3.UnitZ, Node.Position - Hero), 0);
        if (hintBox == null)
            hintBox = UIDynamicEffectMgr.Instance.CreateBoxHint(at, angles);
        else
        {
            hintBox.Node.On = true;
            hintBox.SetDirection(at, angles);
        }
    }

    private void HideArrow()
    {
        if (hintBox.Exists())
            UIDynamicEffectMgr.Instance.RemoveBox(hintBox);
        hintBox = null;
    }
}
