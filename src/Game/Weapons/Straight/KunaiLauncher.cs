/*
 * Throws one kunai per shot along the hero's facing, with the height taken out. Shoot counts its
 * throws in totalShootNum, whose parity picks the hand and, for a red kunai, the side of its first
 * swing.
 */
namespace Tovik.Game;

/// <summary>Throws kunai where the hero looks, from one hand and the other.</summary>
public sealed class KunaiLauncher : VolleyLauncher
{
    private const float Stray = 1.5f;

    public Node m_firePos_1 = null!;
    public Node m_firePos_2 = null!;

    private int isLastBoomPercent;
    private int totalShootNum;

    protected override void Reset()
    {
        base.Reset();
        totalShootNum = 0;
    }

    protected override void ReadPerks() => isLastBoomPercent = Player.Instance.m_SpecialStruct.ninja_redKunaiHurt;

    protected override void OnStep() => Tick(Clock.Step);

    protected override int Shoot()
    {
        // The count is read before it grows, so throw 0 leaves m_firePos_1 and throw 1 leaves
        // m_firePos_2.
        var isOdd = totalShootNum++ % 2 == 1;
        var hand = isOdd ? m_firePos_2 : m_firePos_1;
        var at = hand.Position + hand.Right * Rand.Float(-Stray, Stray);
        var way = Turn.Look(Player.Instance.Node.Forward with { Y = 0 });
        if (IsRed)
            Take<Kunai_Red>(at, way).InitData(info, isLastBoomPercent, isOdd);
        else
            Take<Kunai>(at, way).InitData(info);
        PlayShot();
        return 1;
    }
}
