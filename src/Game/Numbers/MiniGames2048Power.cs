/*
 * Shows the energy held against the most that can be held, redrawn at each change the data manager
 * raises, with a countdown that fetches the server's state when it runs out.
 */
namespace Tovik.Game;

/// <summary>The board's energy, and the time until more comes.</summary>
public sealed class MiniGames2048Power : Component
{
    private const int FullText = 1012013;

    public Text numText = null!;
    public UICountdown timeText = null!;

    private static MiniGames2048DataMgr Data => MiniGames2048DataMgr.Instance;

    protected override void OnEnable()
    {
        Data.OnGetRewardRefreshAction += RefreshText;
        RefreshText();
    }

    protected override void OnDisable() => Data.OnGetRewardRefreshAction -= RefreshText;

    private void RefreshText()
    {
        // Moves not yet answered are already deducted: 30 from the server with two under way shows
        // 28.
        var (held, most) = (Data.Strength, Data.Energy.Most);
        numText.Write(string.Create(null, stackalloc char[24], $"{held}/{most}"));
        // NextEnergy is set only by a server state, so without one there is nothing to count
        // towards.
        if (held < most && Data.miniGames2048Data != null)
            timeText.Until(Data.NextEnergy, static () => Loads.Instance.Fetch(Op.Get2048Data));
        else
        {
            timeText.Stop();
            timeText.showText!.Show(FullText);
        }
    }
}
