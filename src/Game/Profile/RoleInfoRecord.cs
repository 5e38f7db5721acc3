namespace Tovik.Game;

/// <summary>The role card: what the player is called and how he is pictured.</summary>
public sealed class RoleInfoRecord
{
    public string name = "";
    public int avatarId = PalyerIconConfig.FirstAvatar;
    public int avatarFrameId = PalyerIconConfig.FirstFrame;
    public List<int> avatarList = [PalyerIconConfig.FirstAvatar];
    public List<int> avatarFrameList = [PalyerIconConfig.FirstFrame];

    /// <summary>The last change of the name, in local time.</summary>
    public DateTime expireTime = World.Current.Clock.Utc().ToLocalTime();

    /// <summary>How often the name was changed.</summary>
    public int exchangNameNum;
}
