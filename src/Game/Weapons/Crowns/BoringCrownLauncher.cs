using System.Numerics;

namespace Tovik.Game;

/// <summary>Throws crowns that bounce about the screen. In its last form it lets hunters loose, once, and they stay.</summary>
public sealed class BoringCrownLauncher : VolleyLauncher
{
    private const int FasterRune = 11001;
    private const int TwinRune = 11002;

    private float addSpeedPercent = 1;
    private int createRedNum = 1;

    /// <summary>Let loose so far.</summary>
    private int hunters;

    /// <summary>The hunters are out: there is nothing left to throw.</summary>
    protected override bool IsRested => hunters == 0 && base.IsRested;

    /// <summary>All hunters come, however many crowns of a volley were thrown before.</summary>
    public override void LevelUp()
    {
        base.LevelUp();
        if (IsRed && hunters == 0)
            StartVolley();
    }

    protected override void Reset()
    {
        base.Reset();
        hunters = 0;
    }

    protected override void ReadPerks()
    {
        addSpeedPercent = 1 + Player.Instance.perks.Share(FasterRune);
        createRedNum = Math.Max(1, Player.Instance.perks.Value(TwinRune));
    }

    protected override void Begin() => StartVolley();

    protected override void OnFrame() => Tick(GameTime.Delta);

    protected override int Shoot()
    {
        if (IsRed)
            CreateSentry();
        else
            Take<BoringCrown>(Node.Position, Turn.About(Rand.Int(-180, 180))).InitData(info, addSpeedPercent);
        PlayShot();
        return 1;
    }

    private void CreateSentry()
    {
        for (var i = 0; i < createRedNum; i++)
            Take<BoringCrown_Red>(Node.Position, Quaternion.Identity).InitData(info, ++hunters);
    }
}
