using Tovik.Server;
using Turn = Tovik.Server.Turn;

namespace Tovik.Samples;

/// <summary>A simulated player as he first comes to a stage. Any number of worlds can play him at once, each on a copy.</summary>
/// <param name="Account">All that the server has of him.</param>
/// <param name="Fortunes">What has moved his difficulty so far: true for a first pass, false for a defeat.</param>
public sealed record Arrival(int Stage, int Battles, Snapshot Account, IReadOnlyList<bool> Fortunes)
{
    /// <summary>The sections that count in a run.</summary>
    private static readonly Type[] Strength = [typeof(Role), typeof(Talents), typeof(Heroes), typeof(Equipment), typeof(Runes), typeof(Relics), typeof(Pets)];

    /// <summary>Gives an account his role level, talents, heroes, gear, runes, altar and pets in place of its own.</summary>
    public void Equip(Turn turn) => turn.Restore(Account, Strength);

    /// <summary>Logs this world in as him, with the tuning file in force.</summary>
    public void LogIn(Action<Turn>? has = null, GameServer? server = null)
    {
        SampleAccount.LogIn(Stage, turn =>
        {
            Equip(turn);
            has?.Invoke(turn);
        }, server);
        var profile = PlayerDataMgr.Instance;
        profile.LoadingPositionData(Wire.Read<TuningFile>(File.ReadAllText(Path.Combine(Library.Folder, "server", "PopupConfig.json"))));
        foreach (var isPass in Fortunes)
            (isPass ? (Action)profile.ChangeDifficult_Pass : profile.ChangeDifficult_Defealt)();
    }

    /// <summary>What the game makes of his account. Takes a world of its own, so not for a thread that has one.</summary>
    public Standing Measure()
    {
        using var world = new World();
        LogIn();
        var (profile, growth) = (PlayerDataMgr.Instance, ConfigAssetsMgr.Instance._growthConfig);
        return new(SampleAccount.Look(turn => turn.Of<Role>().level), profile.GetPlayerPower(), growth.PowerAt(Stage), profile.GetPlayerHp(), growth.HpAt(Stage), profile.difficult_N);
    }
}
