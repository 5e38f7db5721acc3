/*
 * Sets one tentacle per shot at a random distance and angle around the launcher's node.
 * GetQuadrantId draws a quarter from quadrantIdList without putting it back and refills the list
 * when it is empty, so the first four shots of a volley land in four different quarters.
 * StartVolley empties the list, and each volley begins with a full choice.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>Calls tentacles out of the ground, one in each quarter around the hero before any comes twice.</summary>
public sealed class TentacleLauncher : VolleyLauncher
{
    private const int LongerRune = 11007;
    private const int LastBurstRune = 11008;
    private const int Quarter = 90;

    /// <summary>Least and greatest distance from the hero at size 1.</summary>
    public Vector2 callVec2 = new(20, 40);

    private readonly List<int> quadrantIdList = [];
    private float addDurationTime;
    private bool isEndShoot;

    protected override void ReadPerks()
    {
        addDurationTime = Player.Instance.perks.Value(LongerRune);
        isEndShoot = Player.Instance.RuneEntry_CheckSkill(LastBurstRune);
    }

    protected override void Begin() => StartVolley();

    protected override void StartVolley()
    {
        base.StartVolley();
        quadrantIdList.Clear();
    }

    protected override void OnFrame() => Tick(GameTime.Delta);

    protected override int Shoot()
    {
        // Ids 1 to 4 start at -180, -90, 0 and 90 degrees, which together make the full circle. Id
        // 3, for one, lands between 0 and 89.
        var angle = (GetQuadrantId() - 3) * Quarter + Rand.Int(0, Quarter);
        var way = new Vector3(0, 0, Rand.Float(callVec2.X, callVec2.Y) * info.size);
        Take<Tentacle>(Node.Position + Vector3.Transform(way, Turn.About(angle)), Quaternion.Identity).InitData(info, addDurationTime, isEndShoot);
        PlayShot();
        return 1;
    }

    private int GetQuadrantId()
    {
        if (quadrantIdList.Count == 0)
            quadrantIdList.AddRange([1, 2, 3, 4]);
        var at = Rand.Int(0, quadrantIdList.Count);
        var id = quadrantIdList[at];
        quadrantIdList.RemoveAt(at);
        return id;
    }
}
