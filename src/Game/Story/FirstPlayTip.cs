namespace Tovik.Game;

/// <summary>The intro: the tale of the valley rises line by line, and the valley shows what it tells.</summary>
public sealed class FirstPlayTip : Component
{
    private const int Lines = 15;
    [Series(Lines)] private const int FirstLineText = 1012019;
    private const float LineApart = 144;
    private const float ReadAt = 288;
    private const float LinesSeen = 3;
    private const float Slow = 1;
    private const float Fast = 0.3f;
    private const float PassPerMove = 1.5f;
    private const float TapWindow = 0.3f;
    private const float FastWindow = 1;
    private const float SeenAfter = 0.5f;

    public Node nextBtnGo = null!;
    public Node hurryGo = null!;

    /// <summary>The whole sky, which takes the taps that hurry.</summary>
    public Node skyGo = null!;
    public Node itemTextGo = null!;
    public Node parentTans = null!;
    public int minLanguageId = FirstLineText;
    public int maxLanguageId = FirstLineText + Lines - 1;
    public List<Cue> cueList = [];

    private readonly List<Text> itemList = [];
    private double tapUntil;
    private double fastUntil;

    private bool IsFast => GameTime.Now < fastUntil;

    /// <summary>Two taps in quick succession hurry the tale, and each further one keeps it so.</summary>
    public void Btn_OnPointFastClick()
    {
        if (IsFast || GameTime.Now < tapUntil)
            fastUntil = GameTime.Now + FastWindow;
        tapUntil = GameTime.Now + TapWindow;
    }

    public void Btn_OnCloseClick()
    {
        UIMgr.Instance.HideTip(UITipId.FirstPlay);
        MarkSeen();
        Opening.AfterIntro();
    }

    protected override void OnEnable()
    {
        ShowHurry(true);
        itemTextGo.On = false;
        tapUntil = fastUntil = 0;
        foreach (var line in itemList)
            line.Node.Destroy();
        itemList.Clear();
        for (var id = minLanguageId; id <= maxLanguageId; id++)
        {
            var line = itemTextGo.Copy(parentTans, true).Get<Text>()!;
            line.Show(id);
            line.color = Color.White with { A = itemList.Count == 0 ? 1 : 0 };
            line.Node.Area!.Offset = new(0, ReadAt - LineApart * itemList.Count);
            itemList.Add(line);
        }
        Run(Scroll());
        Delay.DelayInvoke(this, MarkSeen, SeenAfter, false);
    }

    private static void MarkSeen()
    {
        AppData.Instance.isFirstPlayPPT = true;
        AppData.SaveData();
    }

    private IEnumerator<Wait> Scroll()
    {
        for (var stepId = 0; stepId < itemList.Count; stepId++)
        {
            var seconds = IsFast ? Fast : Slow;
            for (var i = 0; i < itemList.Count; i++)
            {
                var above = stepId - i;
                itemList[i].Motion().FadeTo(above < 0 ? 0 : Math.Max(0, 1 - above / LinesSeen), seconds).With().OffsetYTo(ReadAt + above * LineApart, seconds);
            }
            foreach (var cue in cueList)
                cue.go.On = stepId >= cue.line;
            yield return Wait.Seconds(PassPerMove * seconds);
        }
        ShowHurry(false);
    }

    /// <summary>Either the tale can be hurried, or it is told and leads on.</summary>
    private void ShowHurry(bool isTelling)
    {
        (nextBtnGo.On, hurryGo.On) = (!isTelling, isTelling);
        skyGo.Get<Button>()!.usable = isTelling;
    }

    /// <summary>What appears in the valley with a line, counted from 0.</summary>
    public sealed class Cue
    {
        public int line;
        public Node go = null!;
    }
}
