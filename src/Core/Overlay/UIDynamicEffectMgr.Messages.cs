using System.Numerics;

namespace Tovik.Core;

// Words that rise and are gone, and banners. A banner's template moves and ends itself.
public sealed partial class UIDynamicEffectMgr
{
    private const float Aside = 1000;

    /// <summary>So many seconds a failure stands still to be read, before it rises like the rest.</summary>
    private const float Readable = 1;

    public Template commonTipsTemplate = null!;
    public Template commonTipsTemplate_mml = null!;
    public Template m_powerDownGo = null!;
    public Template enemyWarningGo = null!;
    public Clip? m_woringAudioClip;
    public Template flashBoomGo = null!;
    public Template stageHintTemplate = null!;
    public Template dailyBuffTemplate = null!;
    public UIPropItemDesShow itemShow = null!;

    private readonly List<Node> banners = [];
    private Node? lastMessage;

    /// <summary>Something about the run is being said.</summary>
    public bool HasBanner => banners.Exists(banner => banner.Exists());

    /// <summary>Lets a line rise, from the middle of the canvas unless another place is given. A new one takes the place of the last.</summary>
    public void ShowCommonTipsEffect(Node? startTrans, string dataStr) => Float(commonTipsTemplate, startTrans, dataStr, 0);

    /// <summary>The same in the style of a failure.</summary>
    public void ShowCommonTipsEffect_Other(Node? startTrans, string dataStr) => Float(commonTipsTemplate_mml, startTrans, dataStr, Readable);

    /// <summary>Shows the stamina that a run cost, then starts the run.</summary>
    public void CreatePowerEffect(Action? cb, int num)
    {
        var text = Line(m_powerDownGo, Vector2.Zero, $"-{num}");
        text.Motion().LocalYTo(100, 0.7f).Then(() => cb?.Invoke()).Then(text.Destroy);
    }

    public void CreateEnemyWarning(string str)
    {
        var banner = Banner(enemyWarningGo);
        banner.Get<ShowHint>()!.ShowText(str);
        banner.On = true;
        SoundSys.Instance?.PlayerSoundEffect(m_woringAudioClip);
    }

    public void CreateFlashBoom() => flashBoomGo.Model.Copy(Node, true);

    /// <summary>Says what the run is about.</summary>
    public void ShowStageHintEffect(Node? startTrans, int chapterId)
    {
        var banner = Banner(stageHintTemplate);
        banner.Get<IBanner>()!.InitData(chapterId);
        banner.On = true;
    }

    /// <summary>Lets one of the day's entries glide in, each a little later and lower than the one before.</summary>
    public void ShowStageHintEffect(int entryId, int id)
    {
        var banner = Banner(dailyBuffTemplate);
        banner.Get<IBanner>()!.InitData(entryId);
        banner.On = true;
        banner.Area!.Offset = new(-Aside, 300 - 150 * id);
        banner.Motion().Real().Wait(0.25f * (id + 1)).OffsetXTo(0, 0.2f).Wait(2).OffsetXTo(-Aside, 0.2f).Then(banner.Destroy);
    }

    public void ShowPropItemDesHint(UIMgr.DescribeClassHigh sac)
    {
        itemShow.Node.On = true;
        itemShow.SetHint(sac, Size);
    }

    /// <summary>It speaks of the run, and goes with it.</summary>
    private Node Banner(Template template)
    {
        banners.RemoveAll(banner => !banner.Exists());
        banners.Add(template.Model.Copy(Node, false));
        return banners[^1];
    }

    private void Float(Template template, Node? start, string text, float still)
    {
        if (lastMessage.Exists())
            lastMessage.Destroy();
        var at = UIAnchoredPositionChange(start ?? centerTrans);
        var line = lastMessage = Line(template, at, text);
        line.Motion().Real().Wait(still).OffsetTo(at + new Vector2(0, 100), 1).Then(line.Destroy);
    }

    private Node Line(Template template, Vector2 at, string text)
    {
        var line = template.Model.Copy(Node, false);
        line.Area!.Offset = at;
        line.Get<ShowTitleText>()!.ShowTitleTextStr(text);
        line.On = true;
        return line;
    }
}
