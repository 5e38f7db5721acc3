namespace Tovik.Game;

/// <summary>An account of the publisher. Its name opens it, so none of this belongs in a log.</summary>
public sealed class ZelUserData : BaseUserData
{
    /// <summary>As a reload type: the game has to sign in with this account.</summary>
    public const string Changed = "1";

    /// <summary>As a reload type: a platform was tied to the account that is playing.</summary>
    public const string Bound = "2";

    public string? account;
    public string? pwd;
    public string? token;
    public string? mobile;
    public int is_bind_mobile;
    public int is_bind_google;
    public int is_bind_facebook;
    public string? type;
    public string? new_user_pwd;
    public int new_user;
    public int new_game_user;
    public long new_game_user_regtime;
    public string? online_time;
    public string? msg;
    public GoogleBean? google;
    public FacebookBean? facebook;
    public string? reloadType;

    public sealed class GoogleBean
    {
        public string? nickname;
    }

    public sealed class FacebookBean
    {
        public string? nickname;
        public string? avatar;
    }
}
