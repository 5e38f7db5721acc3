using System.Numerics;

namespace Tovik.Game;

/// <summary>A bottle that sets the ground on fire where it lands. In its last form the fire creeps after the hero.</summary>
public sealed class BurnBottle : AreaBullet
{
    private const float FlyTime = 0.75f;
    private const float SpreadStep = 0.05f;

    public float flyDistance = 20;

    /// <summary>Height of the top of its way.</summary>
    public float flyHigh = 15;
    public Curve flyCurve = null!;

    public Node bottleGo = null!;
    public Node fireEffectGo = null!;

    private Action? land;
    private bool isBeSpread;
    private bool isBurn;
    private float m_KeepTime;
    private float spreadTime;
    private float sizeAddPrecent;
    private float startTransformSize;

    public void InitData(WeaponSkillInfo info, Vector3 direction, bool isSpread)
    {
        (m_Info, isBeSpread, m_KeepTime) = (info, isSpread, info.duration);
        (spreadTime, sizeAddPrecent, startTransformSize) = (0, 1, info.size);
        Show(burning: false);
        var from = Node.Position;
        var to = from + direction * (flyDistance * TovikOptionsMgr.Instance.GetAddValue(Enums.AttributeType.AddDistance));
        Node.Motion().MoveAlong([from, ((from + to) / 2) with { Y = flyHigh }, to], FlyTime).Ease(flyCurve).Then(land ??= Land);
    }

    protected override void OnDisable()
    {
        GoOut();
        base.OnDisable();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!isBurn || !GameManager.Instance.IsPlaying)
            return;
        var delta = GameTime.Delta;
        if (m_Info.IsLastForm)
            Node.Position = Turn.Toward(Node.Position, Player.Instance.Node.Position with { Y = Node.Position.Y }, m_Info.speed * delta);
        if (isBeSpread && (spreadTime += delta) >= 1)
        {
            spreadTime = 0;
            sizeAddPrecent += SpreadStep;
            Node.Scale = new(startTransformSize * sizeAddPrecent);
        }
        if ((m_KeepTime -= delta) > 0)
            return;
        GoOut();
        GiveBack();
    }

    private void Land()
    {
        Show(burning: true);
        SoundSys.Instance?.PlaySoundByType(SoundType.Skill_BottleBoom);
        SoundSys.Instance?.PlaySoundByType(SoundType.Skill_BurnKeep);
    }

    /// <summary>One sound crackles for all fires: it ends with the last of them.</summary>
    private void GoOut()
    {
        if (!isBurn)
            return;
        isBurn = false;
        if (!ShotsInFlight.Instance.Any<BurnBottle>(static b => b.isBurn))
            SoundSys.Instance?.StopSoundByType(SoundType.Skill_BurnKeep);
    }

    private void Show(bool burning)
    {
        isBurn = burning;
        Get<Circle>()!.Enabled = burning;
        (bottleGo.On, fireEffectGo.On) = (!burning, burning);
    }
}
