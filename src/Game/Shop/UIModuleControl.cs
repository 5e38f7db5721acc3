namespace Tovik.Game;

/// <summary>Pays diamonds for the day's video of a page. Any page can have one.</summary>
public sealed class UIModuleControl : Component
{
    public Enums.GameModuleType m_Type = Enums.GameModuleType.Normal;

    /// <summary>The offer, and the mark that today's was taken.</summary>
    public Node normalGo = null!;
    public Node finishGo = null!;
    public Node redPointGo = null!;
    public Button vedioBtn = null!;
    public Text diamondText = null!;

    public int diamondNum => m_Type.VideoDiamonds();

    private AdLocation Place => AdLocation.ModuleVedio_01 + ((int)m_Type - 1);

    public void RefreshShow()
    {
        finishGo.On = ModuleDataMgr.Instance.CheckModuleVideoShow(m_Type);
        normalGo.On = redPointGo.On = vedioBtn.usable = !finishGo.On;
        diamondText.text = $"{diamondNum}";
    }

    public void VedioClick() => WindowNodeControl.Instance!.AskAfterVideo(Place, () => Claim(m_Type).Locking(vedioBtn));

    protected override void OnStart() => vedioBtn.Clicked += VedioClick;

    protected override void OnEnable()
    {
        RefreshShow();
        TAStatisticsControl.Instance.DoStatistics_ADShow(Place);
        ModuleDataMgr.Instance.OnModuleRewardRefreshAction += RefreshShow;
    }

    protected override void OnDisable() => ModuleDataMgr.Instance.OnModuleRewardRefreshAction -= RefreshShow;

    /// <summary>The page may show another module by the time that the answer comes.</summary>
    private Request Claim(Enums.GameModuleType module) =>
        Claims.Take(this, ServerSystem.GetModuleVedioReward((int)module, diamondNum), "ModuleReward", _ => ModuleDataMgr.Instance.AddModuleId(module));
}
