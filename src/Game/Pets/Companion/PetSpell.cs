using System.Numerics;

namespace Tovik.Game;

/// <summary>
/// An attack that comes again and again. Rested, it waits for the first enemy in reach; the pet strikes, and a moment later
/// the spell leaves it.
/// </summary>
public abstract class PetSpell : PetSkillAbstract
{
    public float triggerRadius = 50;

    /// <summary>Where spells leave the pet.</summary>
    public Node? m_firePos;
    public Template prefab = null!;
    public Clip? m_Clip;

    private float cd;
    private float wait;
    private Node? target;

    /// <summary>Where the target stands, or last stood: it may fall before the spell comes.</summary>
    private Vector3 place;

    public override void InitData()
    {
        base.InitData();
        (cd, wait, target) = (0, 0, null);
    }

    protected abstract Node? Choose(PetAtkSkillInfo info);

    protected abstract void Cast(PetAtkSkillInfo info, Vector3 at);

    protected override void Act(PetAtkSkillInfo info, float delta)
    {
        cd += delta;
        if (wait > 0)
        {
            if (PetBehaviour.IsAlive(target))
                place = target!.Position;
            if ((wait -= delta) <= 0)
            {
                Cast(info, place);
                SoundSys.Instance?.PlayerSoundEffect(m_Clip);
            }
        }
        else if (cd >= info.cd && Choose(info) is { } found)
        {
            cd = 0;
            wait = attackWaitTime;
            target = found;
            place = found.Position;
            Pet.SetSkillReleaseFactor(info.moveType, info.rotateType, place, type);
        }
    }

    protected T Take<T>(PetAtkSkillInfo info, Vector3 at) where T : AbstractBullet
    {
        var shot = PoolManager.Instance.GetObject(prefab);
        (shot.Position, shot.Rotation, shot.Scale) = (at, Quaternion.Identity, new(info.size));
        return shot.Get<T>()!;
    }

    /// <summary>Takes a spell that leaves the pet towards a place, level with the ground.</summary>
    protected T Aim<T>(PetAtkSkillInfo info, Vector3 at) where T : AbstractBullet
    {
        var from = (m_firePos ?? Node).Position;
        var shot = Take<T>(info, from);
        shot.Node.Rotation = Turn.Look(at with { Y = from.Y } - from);
        return shot;
    }
}
