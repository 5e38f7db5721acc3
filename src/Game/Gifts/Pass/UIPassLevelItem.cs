using System.Numerics;

namespace Tovik.Game;

/// <summary>A stone of the way, with the road to its neighbours and the gifts of its level.</summary>
public sealed class UIPassLevelItem : Component
{
    /// <summary>The way swings so far to either side.</summary>
    private const float Swing = 70;

    /// <summary>Every fifth stone is larger.</summary>
    private const int Great = 5;
    private const float GreatScale = 1.2f;

    public Text levelText = null!;
    public Image stoneImage = null!;
    public Image upImage = null!;
    public Image downImage = null!;
    public Picture stone = null!;
    public Picture stoneLit = null!;
    public Picture road = null!;
    public Picture roadLit = null!;
    public UIPassGift free = null!;
    public UIPassGift gold = null!;

    private LoopPassDlg m_Dlg = null!;

    public int Level { get; private set; }

    public static float SideOf(int level) => level % 2 == 0 ? Swing : -Swing;

    public void InitData(PassInfo row, LoopPassDlg dlg)
    {
        (Level, m_Dlg) = (row.level, dlg);
        levelText.Write(Level);
        stoneImage.Node.Area!.Offset = new(SideOf(Level), stoneImage.Node.Area.Offset.Y);
        stoneImage.Node.Scale = new(Level % Great == 0 ? GreatScale : 1);
        var side = MathF.Sign(SideOf(Level));
        (upImage.Node.Scale, downImage.Node.Scale) = (new Vector3(-side, 1, 1), new Vector3(side, 1, 1));
        (upImage.Node.On, downImage.Node.On) = (Level < PassDataMgr.Instance.freeMaxLevel, Level > 1);
        free.Show(row.freeList[0]);
        gold.Show(m_Dlg.Record.goldRewardIndex >= Level ? row.goldList[0] : PlayerDataMgr.Instance.Received(row.goldList[0]));
        Refresh();
    }

    public void Refresh()
    {
        var pass = m_Dlg.Record;
        var isReached = Level <= pass.lv;
        stoneImage.picture = isReached ? stoneLit : stone;
        (upImage.picture, downImage.picture) = (Level < pass.lv ? roadLit : road, isReached ? roadLit : road);
        free.Refresh(isReached, pass.freeRewardIndex >= Level, isLocked: false);
        gold.Refresh(isReached, pass.goldRewardIndex >= Level, !pass.isGoldPass);
    }

    /// <summary>Both tracks share it, so that keys go on from the gifts of one to those of the other.</summary>
    public void Btn_OnClaimClick(Node gift) => m_Dlg.Claim(isGold: gift == gold.claimGo);

    internal void Jump(bool isGold, float after) => (isGold ? gold : free).Node.Motion().Real().Wait(after).ScaleTo(1.3f, 0.1f).ScaleTo(1, 0.16f).Ease(Ease.OutBack);
}
