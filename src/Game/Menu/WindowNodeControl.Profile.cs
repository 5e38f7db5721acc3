namespace Tovik.Game;

// What the main scene asks the server about the profile.
public sealed partial class WindowNodeControl
{
    private static readonly int[] AllModules = [1, 2, 3, 4, 5, 6, 7];

    /// <summary>Sets the stamina to what the server has.</summary>
    public Request RefreshState(IEnumerable<int> modules) => ServerSystem.RedPointCheck(modules)
        .Load(state => PowMgr.Instance.CheckServerPowerInfo(state.strength, state.strengthSeconds, state.maxStrength));

    /// <summary>Buys a <see cref="StaminaOffer"/>.</summary>
    public Request PowExChange(int type, Action<StaminaPurchasesReply> cb) => ServerSystem.PowerExchange(type).Ask(cb);

    /// <summary>Fetches what the login doesn't tell, or what may have changed since.</summary>
    private void LoadProfile()
    {
        var profile = PlayerDataMgr.Instance;
        ServerSystem.GetHeroSkinData().Load(profile.LoadingHeroData);
        ServerSystem.RelicsListData().Load(AltarDataMgr.Instance.LoadingData);
        ServerSystem.RoleChapterData().Load(profile.LoadingChapterData);
        ServerSystem.GetDailyChallengeData().Load(profile.LoadingDailyChallengeData);
        ServerSystem.GetRoleAvatarList().Load(profile.LoadingRoleInfoData);
        RefreshState(AllModules);
    }
}
