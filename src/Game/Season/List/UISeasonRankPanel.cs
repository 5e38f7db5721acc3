/*
 * Draws the ranking from the records that SeasonDataMgr holds, and fetches them anew on opening
 * and when the season's id changes. ShowClick redraws everything: the league, the podium, the
 * player's own row while he has no place, and through CreateRows the pooled rows from the fourth
 * place on. GoToPlayer needs those rows laid out already, as it reads their offsets to scroll and
 * to animate a climb.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>The list of the league: the first three in the arena, below them all others. It opens where the player stands.</summary>
public sealed class UISeasonRankPanel : Component
{
    private const int RiseText = 9650053;
    private const int MoreText = 9650055;
    private const int Podium = 3;
    private const float Step = 140;
    private const float LineStep = 80;
    private const float Climb = 0.7f;

    public Image iconImage = null!;
    public Text nameText = null!;
    public UICountdown cdText = null!;

    /// <summary>The first, second and third.</summary>
    public List<UISeasonPodium> topList = [];

    /// <summary>The player, as long as he has no place.</summary>
    public UISeasonRankItem playerRank = null!;
    public ScrollView scroll = null!;
    public Node groupTrans = null!;
    public Template itemGo = null!;

    /// <summary>Below the last place that rises.</summary>
    public Node riseGo = null!;
    public Text riseText = null!;

    /// <summary>Who stands here, and what the week's end does.</summary>
    public Node gameMesPanelGo = null!;

    private readonly List<UISeasonRankItem> itemList = [];
    /// <summary>
    /// The place at the last look. It starts at 0, which is greater than no place, so the first
    /// look shows no climb.
    /// </summary>
    private int lastPlace;

    /// <summary>The season whose list was asked for.</summary>
    private int season;

    private static SeasonDataMgr Data => SeasonDataMgr.Instance;

    public void Btn_OnSetMesActiveClick(int id) => gameMesPanelGo.On = id == 1;

    public void Btn_OnCloseClick() => Node.On = false;

    protected override void OnEnable()
    {
        gameMesPanelGo.On = false;
        Data.OnSeasonChange += Follow;
        LanguageMgr.Instance.RefreshTextEvent += ShowClick;
        ShowClick();
        GoToPlayer();
        Fetch();
    }

    protected override void OnDisable()
    {
        Data.OnSeasonChange -= Follow;
        LanguageMgr.Instance.RefreshTextEvent -= ShowClick;
    }

    private void Fetch()
    {
        season = Data.snRecord.seasonId;
        ServerSystem.SeasonActivityRank().Load(reply => Data.LoadingRankData(reply)).Then(this, GoToPlayer);
    }

    /// <summary>A new week has a list of its own.</summary>
    private void Follow()
    {
        ShowClick();
        // Season data also changes within a week; without this test each change would send another
        // request.
        if (season != Data.snRecord.seasonId)
            Fetch();
    }

    private void ShowClick()
    {
        var own = Data.snRecord;
        SeasonModeDlg.ShowLeague(own.danLv, iconImage, nameText);
        cdText.Until(own.endTime);
        for (var i = 0; i < topList.Count; i++)
            topList[i].Show(i < Data.Ranks.Count ? Data.Ranks[i] : null, own.rankIndex);
        playerRank.Node.On = own.rankIndex == 0;
        playerRank.ShowPlayer();
        CreateRows(own);
    }

    private void CreateRows(SeasonNormlRecord own)
    {
        var leagues = ConfigAssetsMgr.Instance._SeasonRewardConfig;
        var canRise = leagues.CanRise(own.danLv);
        // The line is drawn only when the league can be left upwards and somebody stands below the
        // last rising place.
        riseGo.On = canRise && Data.Ranks.Count > SeasonRewardConfig.Rising;
        if (canRise)
            riseText.text = LanguageMgr.Format(RiseText, SeasonRewardConfig.Rising, LanguageMgr.GetMessageByTextId(leagues[own.danLv + 1].desId));
        var (top, at) = (0f, 0);
        foreach (var place in Data.Ranks.Skip(Podium))
        {
            if (at == itemList.Count)
                itemList.Add(itemGo.Make(groupTrans).Get<UISeasonRankItem>()!);
            var row = itemList[at++];
            row.Node.On = true;
            // Y falls towards the bottom and the offset is the row's centre: the first row lies at
            // -70, the second at -210.
            row.Node.Area!.Offset = new(0, -top - Step / 2);
            var isOwn = place.rankIndex == own.rankIndex;
            // The note gives the points that he lacks to pass the last rising place. With 500
            // there and 480 of his own it says 21, as 20 would only draw level.
            row.Show(place, isOwn, isOwn && canRise && place.rankIndex > SeasonRewardConfig.Rising ? LanguageMgr.Format(MoreText, Common.ConvertLongToString(Data.Ranks[SeasonRewardConfig.Rising - 1].score - place.score + 1)) : "");
            top += Step;
            if (place.rankIndex == SeasonRewardConfig.Rising && riseGo.On)
            {
                riseGo.Area!.Offset = new(0, -top - LineStep / 2);
                top += LineStep;
            }
        }
        // Rows are kept for the next drawing, so surplus ones are hidden. GoToPlayer must
        // therefore test Node.On, or it could find a stale own row.
        for (; at < itemList.Count; at++)
            itemList[at].Node.On = false;
        groupTrans.Area!.Size = new(groupTrans.Area.Size.X, top);
    }

    /// <summary>Who has climbed since he last looked sees it.</summary>
    private void GoToPlayer()
    {
        var place = Data.snRecord.rankIndex;
        if (itemList.Find(item => item.Node.On && item.IsOwn) is { } row)
        {
            // Puts the middle of the row in the middle of the view. A row 700 down in a view 600
            // high, with a range of 1000, gives 0.4. A list without range stays at 0, which also
            // avoids the division.
            scroll.Value = scroll.Range > 0 ? (-row.Node.Area!.Offset.Y - scroll.Node.Area!.Extent.Y / 2) / scroll.Range : 0;
            if (lastPlace > place)
            {
                var goal = row.Node.Area!.Offset;
                // The row starts one step lower for each place gained, but four at most: from 9 to
                // 7 it starts 280 below its goal, from 20 to 7 only 560.
                row.Node.Area.Offset = goal - new Vector2(0, Math.Min(lastPlace - place, 4) * Step);
                // Changing the child index does not disturb the layout, because CreateRows goes by
                // itemList and sets the offsets itself.
                row.Node.Index = groupTrans.Children.Count;
                row.Node.Motion().Real().OffsetTo(goal, Climb).Ease(Ease.OutCubic);
            }
        }
        else
            scroll.Value = 0;
        lastPlace = place;
    }
}
