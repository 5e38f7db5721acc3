namespace Tovik.Game;

/// <summary>A place of the season's list.</summary>
public sealed class UISeasonRankItem : Component
{
    private const int NoPlaceText = 7030004;

    /// <summary>By so much the name makes room for the note below it.</summary>
    private const float NameAbove = 16;

    public Text rankText = null!;
    public Image iconImage = null!;
    public Image frameImage = null!;
    public Text nameText = null!;
    public Text scoreText = null!;
    public Text noteText = null!;

    /// <summary>The player's own.</summary>
    public Node maskGo = null!;

    public bool IsOwn => maskGo.On;

    /// <param name="note">What he should know about his place; only his own has one.</param>
    public void Show(RankDataRecord place, bool isOwn, string note)
    {
        rankText.text = $"{place.rankIndex}";
        nameText.text = place.ShownName;
        scoreText.text = Common.ConvertLongToString(place.score);
        noteText.text = note;
        (iconImage.picture, frameImage.picture) = (ItemFace.IconOf(place.avtarId), ItemFace.FrameOf(place.avtarFarmeId));
        nameText.Node.Area!.Offset = nameText.Node.Area.Offset with { Y = note == "" ? 0 : NameAbove };
        maskGo.On = isOwn;
    }

    /// <summary>The player before his first run.</summary>
    public void ShowPlayer()
    {
        var role = PlayerDataMgr.Instance.roleRecord;
        Show(new(0, SeasonPlace.PlayersFrom, role.avatarId, role.avatarFrameId, 0, role.name, 0), true, LanguageMgr.GetMessageByTextId(NoPlaceText));
        rankText.text = "-";
    }
}
