/*
 * Shows a band of places with its reward, and marks it if the player's league and place fall
 * within it.
 */
namespace Tovik.Game;

/// <summary>The reward of neighbouring places in a league.</summary>
public sealed class UISeasonRankAwardItem : Component
{
    private const float CellSize = 150;

    public Text nameText = null!;

    /// <summary>The player would get it now.</summary>
    public Node maskGo = null!;
    public Node groupTrans = null!;
    public Template itemGo = null!;

    private SeasonRoundRewardInfo? shown;

    public void InitData(SeasonRoundRewardInfo band)
    {
        // The first number is the place before the band, the second its last: 3 and 10 give
        // "4-10", 0 and 1 give just "1".
        var (above, last) = (band.rankList[0], band.rankList[1]);
        nameText.text = above + 1 == last ? $"{last}" : $"{above + 1}-{last}";
        maskGo.On = SeasonDataMgr.Instance.snRecord is var own && own.danLv == band.danLv && band.Holds(own.rankIndex);
        // The same band keeps its reward cells; the mark above is renewed regardless, since the
        // player's place can move.
        if (shown == band)
            return;
        shown = band;
        itemGo.Fill(groupTrans, band.awardList, CellSize);
    }
}
