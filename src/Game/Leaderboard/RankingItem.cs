namespace Tovik.Game;

/// <summary>A line of the spend board.</summary>
public sealed class RankingItem : Component
{
    public Text index = null!;
    public Text nameText = null!;
    public Text id = null!;
    public Text score = null!;
    public Image iconImage = null!;
    public Image frameImage = null!;

    /// <summary>Seen only on a place that somebody holds.</summary>
    public List<Node> hideObjList = [];

    /// <summary>Seen only on a free one, and says so.</summary>
    public Node no = null!;

    /// <summary>The player's own.</summary>
    public Node mineGo = null!;

    public void Init(PlayersRanking place)
    {
        index.text = $"{place.place}";
        foreach (var part in hideObjList)
            part.On = !place.IsFree;
        no.On = place.IsFree;
        mineGo.On = place.holder is { } own && $"{own.playerId}" == PlayerDataMgr.Instance.GetRoleId;
        (nameText.text, id.text) = ("", "");
        if (place.holder is not { } holder)
            return;
        (nameText.text, id.text, score.text) = (holder.playerName, $"ID:{holder.playerId}", Price.Written(Common.ParseInt(holder.score)));
        (iconImage.picture, frameImage.picture) = (ItemFace.IconOf(holder.avatarId), ItemFace.FrameOf(holder.avatarFrame));
    }
}
