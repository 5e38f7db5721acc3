/*
 * Throws a bottle in an arc and then tends its fire. InitData starts the flight, whose end calls
 * Land and so sets isBurn; from then on OnFrame moves and widens the fire, and BurnDown gives it
 * back when its time is up.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>A bottle that sets the ground on fire where it lands. In its last form the fire creeps after the hero.</summary>
public sealed class BurnBottle : BurningBullet
{
    private const int HotterRune = 11018;
    private const float FlyTime = 0.75f;
    private const float SpreadStep = 0.05f;

    public float flyDistance = 20;

    /// <summary>Height of the top of its way.</summary>
    public float flyHigh = 15;
    public Curve flyCurve = null!;

    private Action? land;
    private bool isBeSpread;
    private float spreadTime;
    private float sizeAddPrecent;
    private float startTransformSize;

    protected override float Exposes => Player.Instance.perks.Share(HotterRune);

    public void InitData(WeaponSkillInfo info, Vector3 direction, bool isSpread)
    {
        (m_Info, isBeSpread) = (info, isSpread);
        (spreadTime, sizeAddPrecent, startTransformSize) = (0, 1, info.size);
        Fall(info.duration);
        var from = Node.Position;
        var to = from + direction * (flyDistance * TovikOptionsMgr.Instance.GetAddValue(Enums.AttributeType.AddDistance));
        // The top of the arc is at the height flyHigh itself, not that much above the start. Land
        // is kept as one delegate, so a reused bottle doesn't allocate another.
        Node.Motion().MoveAlong([from, ((from + to) / 2) with { Y = flyHigh }, to], FlyTime).Ease(flyCurve).Then(land ??= Land);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // In flight isBurn is false, so neither the burning time nor the growth runs yet.
        if (!isBurn || !GameManager.Instance.IsPlaying)
            return;
        var delta = GameTime.Delta;
        if (m_Info.IsLastForm)
            Node.Position = Turn.Toward(Node.Position, Player.Instance.Node.Position with { Y = Node.Position.Y }, m_Info.speed * delta);
        if (isBeSpread && (spreadTime += delta) >= 1)
        {
            spreadTime = 0;
            // The step is a share of the starting size and doesn't compound: a size of 2 becomes
            // 2.1, then 2.2.
            sizeAddPrecent += SpreadStep;
            Node.Scale = new(startTransformSize * sizeAddPrecent);
        }
        BurnDown(delta);
    }
}
