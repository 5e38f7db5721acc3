namespace Tovik.Game;

/// <summary>An owned option: only its picture, a small cell with a star for each level, or a whole card.</summary>
public sealed class UIHorseLampShowItem : Component
{
    private const float Away = -1152;

    /// <summary>All that an empty cell hides.</summary>
    public Node loadGo = null!;
    public Image iconImage = null!;

    public Node? starGo;
    public List<Node> starList = [];
    public Node? redStarGo;

    /// <summary>What only a card has.</summary>
    public Image? loadImage;
    public Text? nameText;
    public Text? mesText;
    public Clip? m_cardShowClip;

    public void InitData(bool isShow, Picture? sprite)
    {
        loadGo.On = isShow;
        iconImage.picture = sprite;
        iconImage.Node.Scale = new(1);
    }

    public void InitData(bool isShow, Picture? sprite, int level)
    {
        InitData(isShow, sprite);
        starGo?.On = level > 0 && !WeaponSkillInfo.IsLastFormAt(level);
        redStarGo?.On = WeaponSkillInfo.IsLastFormAt(level);
        for (var i = 0; i < starList.Count; i++)
            starList[i].On = i < level;
    }

    /// <summary>A card that comes in from the left when those before it have arrived.</summary>
    public void InitData(Picture? sprite, string name, string text, int level, Picture frame, int index, float moveTime)
    {
        InitData(true, sprite, level);
        nameText?.text = name;
        mesText?.text = text;
        loadImage?.picture = frame;
        loadGo.Area!.Offset = new(Away, 0);
        loadGo.Motion().Real().Wait(index * moveTime).Then(() => SoundSys.Instance?.PlayerSoundEffect(m_cardShowClip)).OffsetXTo(0, moveTime).Ease(Ease.OutBack);
    }
}
