using System.Numerics;

namespace Tovik.Game;

/// <summary>The popup of a talent: what it gives, what it costs, and the button that learns it.</summary>
public sealed class UITalentShow : ClosesOutside
{
    /// <summary>From the middle of the talent to the popup's edge.</summary>
    private const float Gap = 108;

    /// <summary>The arrow keeps off the round corners.</summary>
    private const float Corner = 64;

    public Text nameText = null!;
    public Text desText = null!;
    public Text priceText = null!;
    public Image priceIconImage = null!;
    public Node btnGo = null!;
    public Node learn = null!;
    public Node ownedGo = null!;
    public Node arrow = null!;
    public Clip levelUpClip = null!;

    /// <summary>What it has to stay within.</summary>
    public Node room = null!;

    /// <summary>Talents whose answer is still out.</summary>
    private readonly HashSet<int> asked = [];
    private UITalentButton? shown;

    public void Show(UITalentButton button)
    {
        shown = button;
        var talent = button.Talent!;
        nameText.Show(talent.nameLanguageId);
        desText.text = LanguageMgr.Format(talent.desLanguageId, talent.addValue);
        priceText.text = "x" + Common.ConvertIntToString(talent.price);
        priceText.color = TalentLearning.IsTooDear(talent) ? new(1, 0.36f, 0.36f) : Color.White;
        priceIconImage.picture = ItemFace.IconOf(talent.itemId);
        ownedGo.On = PlayerDataMgr.Instance.IsLockTalent(talent.index);
        btnGo.On = !ownedGo.On;
        Node.On = true;
        Follow();
        Node.Scale = new(0.8f);
        Node.Motion().Real().ScaleTo(1, 0.18f).Ease(Ease.OutBack);
        if (btnGo.On)
            World.Current.Keys.LeadTo(learn);
    }

    /// <summary>Stands above its talent, or below it where there is no room; goes when the talent leaves the view.</summary>
    public void Follow()
    {
        if (!Node.On || shown == null)
            return;
        var (at, half) = (shown.Node.Area!.Place, Node.Area!.Extent / 2);
        var side = room.Area!.Contains(at with { Y = at.Y + Gap + 2 * half.Y }) ? 1 : -1;
        Bubbles.Put(Node, at + new Vector2(0, side * (Gap + half.Y)));
        arrow.Area!.Offset = new(Math.Clamp(at.X - Node.Area.Offset.X, Corner - half.X, half.X - Corner), -side * (half.Y - 4));
        Node.On = room.Area.Contains(at with { Y = at.Y + side * Gap });
    }

    public void Btn_OnLockedClick()
    {
        var (button, talent) = (shown!, shown!.Talent!);
        if (PlayerDataMgr.Instance.IsLockTalent(talent.index))
        {
            Debugger.Log("已解锁");
            return;
        }
        if (TalentLearning.Obstacle(talent) is { } why)
        {
            Toast.Refuse(why);
            if (TalentLearning.IsTooDear(talent))
                priceText.Node.Shake();
            return;
        }
        if (!asked.Add(talent.index))
            return;
        SoundSys.Instance?.PlayerSoundEffect(levelUpClip);
        TalentLearning.Learn(talent).Then(button, button.LightUp).Then(this, () => Node.On = shown != button).Finally(() => asked.Remove(talent.index));
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        if (World.Current.Keys.Highlighted == learn && shown != null)
            World.Current.Keys.LeadTo(shown.loadImage.Node);
    }

    // While the guide points at the button, a tap beside it must not take it away.
    protected override bool Keeps(Node? pressed) => TalentGuide.IsLeading || base.Keeps(pressed);
}
