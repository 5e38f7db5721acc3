/*
 * Holds one group of prizes and shows it closed or open by the number of draws made. InitData
 * fills in the prizes; Refresh, which the dialog calls again as draws are made, changes only the
 * look, with maskGo as the state that text, picture and dimming go by.
 */
namespace Tovik.Game;

/// <summary>A window of the machine: prizes that come only after a number of draws.</summary>
public sealed class UIHundradRaffleShowItem : Component
{
    private const int UnlockedText = 8600003;
    private const int PrizesText = 9631075;
    private const float CellSize = 70;

    public Node groupTrans = null!;
    public Template itemGo = null!;
    public Image loadImage = null!;
    public Picture open = null!;
    public Picture closed = null!;

    /// <summary>Dims what is still closed.</summary>
    public Group dimGroup = null!;
    public Node maskGo = null!;
    public Text unlockedText = null!;

    private int unlockedIndex;

    public void InitData(int unLockedId)
    {
        unlockedIndex = unLockedId;
        // Filled before Refresh, which counts these children for the text of an open group.
        itemGo.Fill(groupTrans, ConfigAssetsMgr.Instance._HundredRaffleConfig.GetInfoList(unLockedId).ConvertAll(row => row.award), CellSize);
        Refresh();
    }

    public void Refresh()
    {
        // Opens at the number itself: a group of 100 is closed at 99 draws and open at 100.
        maskGo.On = HundredRaffleDataMgr.Instance.m_Record.curRaffleNum < unlockedIndex;
        unlockedText.text = maskGo.On ? LanguageMgr.Format(UnlockedText, unlockedIndex) : LanguageMgr.Format(PrizesText, groupTrans.Children.Count);
        loadImage.picture = maskGo.On ? closed : open;
        dimGroup.alpha = maskGo.On ? 0.45f : 1;
    }
}
