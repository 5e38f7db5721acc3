/*
 * Fires level rockets at a near enemy, one per Shoot, while the base class counts shots and rest
 * through Tick. Two runes are read as the weapon wakes and kept in fields. One shortens the
 * cool-down at each refresh, the other gives launched rockets a callback that throws smaller ones.
 */
namespace Tovik.Game;

/// <summary>Sends rockets to the nearest targets. With a rune the last form's rockets split where they blow up.</summary>
public sealed class RocketLauncher : VolleyLauncher
{
    private const int FasterRune = 11011;
    private const int SplitRune = 11012;
    private const float FasterBy = 0.5f;
    private const float SplinterHurt = 0.3f;

    /// <summary>The hero's attack queue from which it takes its targets.</summary>
    public int attackQueueId;

    private float shootCd;
    private int splinters;
    private Action<Node>? split;

    public override void OnRefresh()
    {
        base.OnRefresh();
        // Comes after the base has read the numbers again, or the cut would be lost; it stops at
        // info.limitCd.
        ShortenCd(shootCd);
    }

    protected override void ReadPerks()
    {
        shootCd = Player.Instance.RuneEntry_CheckSkill(FasterRune) ? FasterBy : 0;
        splinters = Player.Instance.perks.Value(SplitRune);
    }

    protected override void Begin() => StartVolley();

    protected override void OnFrame() => Tick(GameTime.Delta);

    protected override int Shoot()
    {
        // With no enemy the volley stays open and tries again next frame, and the rest does not
        // begin.
        if (Player.Instance.GetCloseInEnemy(attackQueueId) is not { } target)
            return 0;
        var from = Node.Position;
        var rocket = Take<RocketBullet>(from, Turn.Look(target.Position with { Y = from.Y } - from));
        rocket.InitData(info, 1, splinters > 0 ? split ??= CreateSmallRocket : null);
        return 1;
    }

    private void CreateSmallRocket(Node trans)
    {
        for (var i = 0; i < splinters; i++)
        {
            // Three splinters leave at 0, 120 and 240 degrees from the level heading.
            var way = Turn.About(360f * i / splinters) * Turn.Look(trans.Forward with { Y = 0 });
            // Null keeps a small rocket from splitting again.
            Take<RocketBullet>(m_bulletPre, trans.Position, way).InitData(info, SplinterHurt, null);
        }
    }
}
