/*
 * Shows a league's picture, name and reward, and moves the mark of the player's own league each
 * time InitData is called.
 */
namespace Tovik.Game;

/// <summary>A league with its reward.</summary>
public sealed class UISeasonAwardItem : Component
{
    private const float CellSize = 150;

    public Image iconImage = null!;
    public Text nameText = null!;

    /// <summary>Marks the player's own.</summary>
    public Node mineGo = null!;
    public Node groupTrans = null!;
    public Template itemGo = null!;

    private bool isFilled;

    public void InitData(int danLv)
    {
        SeasonModeDlg.ShowLeague(danLv, iconImage, nameText);
        mineGo.On = SeasonDataMgr.Instance.snRecord.danLv == danLv;
        // The reward is filled in once, so a row must keep the danLv of its first call: another
        // would change name and picture but leave the old reward.
        if (!isFilled)
            itemGo.Fill(groupTrans, ConfigAssetsMgr.Instance._SeasonRewardConfig[danLv].awardList, CellSize);
        isFilled = true;
    }
}
