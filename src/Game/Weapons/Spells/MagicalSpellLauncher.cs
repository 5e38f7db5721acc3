using System.Numerics;

namespace Tovik.Game;

/// <summary>
/// Sends swarms of curving orbs. In its last form it casts whichever spell its level names; the options draw a new one
/// from those that the hero knows.
/// </summary>
public sealed class MagicalSpellLauncher : VolleyLauncher
{
    private const int Frost = 7;
    private const int Flame = 8;
    private const int Field = 9;
    private const int Swords = 10;
    private const int Slots = 12;

    public Template frozen = null!;
    public Template flame = null!;
    public Template lifeDie = null!;
    public Clip? m_clip_02;
    public Clip? m_clip_03;
    public Clip? m_clip_04;

    /// <summary>The hero's attack queue from which it takes its targets.</summary>
    public int attackQueueId = 1;

    private readonly List<int> slots = [];
    private Magical_Flame? flameGo;
    private int flyBombAddNum;
    private float hurtUpPre;

    protected override int VolleySize => IsRed ? 1 : info.num + flyBombAddNum;

    protected override void ReadPerks()
    {
        var perks = Player.Instance.m_SpecialStruct;
        (flyBombAddNum, hurtUpPre) = (perks.magicBall_numberAdd, perks.magicBall_hurtUp);
    }

    protected override void OnDisable() => PutOut();

    protected override void Reset()
    {
        base.Reset();
        PutOut();
    }

    /// <summary>It rests only when the flame has gone out.</summary>
    protected override void OnFrame()
    {
        if (flameGo is not { IsBurning: true })
            Tick(GameTime.Delta);
    }

    protected override int Shoot()
    {
        switch (info.level)
        {
            case < Frost:
                ThrowOrb();
                break;
            case Frost:
                Take<Magical_Frozen>(frozen, Node.Position, Quaternion.Identity).InitData(info, hurtUpPre);
                SoundSys.Instance?.PlayerSoundEffect(m_clip_02);
                break;
            case Flame:
                flameGo ??= PoolManager.Instance.GetObject(flame).Get<Magical_Flame>();
                flameGo!.InitData(info, hurtUpPre);
                break;
            case Field:
                Take<Magical_LifeDie>(lifeDie, Node.Position, Node.Rotation).InitData(info, hurtUpPre);
                SoundSys.Instance?.PlayerSoundEffect(m_clip_03);
                break;
            case Swords:
                ThrowSwords();
                SoundSys.Instance?.PlayerSoundEffect(m_clip_04);
                break;
        }
        return 1;
    }

    /// <summary>It leaves to the side or to the back, and curves in.</summary>
    private void ThrowOrb()
    {
        if (Player.Instance.GetEnyoneEnemy(attackQueueId) is not { } target)
            return;
        var aside = Rand.Int(90, 180) * (Rand.Int(0, 2) * 2 - 1);
        var way = Turn.Look((target.Position - Node.Position) with { Y = 0 });
        Take<Magical_FlyBomb>(Node.Position, Turn.About(aside) * way).InitData(info, target, hurtUpPre);
        PlayShot();
    }

    /// <summary>The first flies at somebody, the others in different directions of the clock.</summary>
    private void ThrowSwords()
    {
        var ahead = Player.Instance.GetEnyoneEnemy(1) is { } target ? target.Position - Node.Position : Node.Forward;
        slots.Clear();
        slots.Add(0);
        while (info.num < Slots && slots.Count < info.num)
        {
            var slot = Rand.Int(0, Slots);
            if (!slots.Contains(slot))
                slots.Add(slot);
        }
        for (var i = 0; i < info.num; i++)
        {
            var way = Turn.About(360f / Slots * slots[Math.Min(i, slots.Count - 1)]) * Turn.Look(ahead with { Y = 0 });
            Take<Magical_DivineSword>(Node.Position, way).InitData(info, hurtUpPre);
        }
    }

    private void PutOut()
    {
        if (flameGo != null)
            PoolManager.Instance.RecycleObject(flameGo.Node);
        flameGo = null;
    }
}
