using System.Numerics;

namespace Tovik.Game;

/// <summary>
/// Something that equipment, a hero, a talent or a pet does in a run: it acts at the moments of the hero's life that it
/// overrides. Perks are asked in the order in which they were taken up.
/// </summary>
public abstract class Perk
{
    public virtual void OnFrame(float delta) { }

    /// <summary>A hit arrives: true when this takes it.</summary>
    public virtual bool Absorbs() => false;

    public virtual void OnHitBy(Component enemy) { }

    /// <summary>What a hit will cost can still be lowered.</summary>
    public virtual void OnLoss(ref int loss, bool isFar) { }

    /// <summary>After a hit; what is left of all HP, 0 or below for a deadly one.</summary>
    public virtual void OnHurt(float left, bool isFar) { }

    /// <summary>A deadly hit: true when the hero lives on.</summary>
    public virtual bool Saves() => false;

    /// <summary>The hero lies dead: true when this gets him up.</summary>
    public virtual bool Revives() => false;

    public virtual void OnRevived() { }

    /// <summary>Healing beyond all HP.</summary>
    public virtual void OnOverflow(int hp) { }

    public virtual void OnHealed(float before, float now) { }

    public virtual void OnMeat() { }

    public virtual void OnLevelUp() { }

    /// <summary>The hero stops, or walks again.</summary>
    public virtual void OnStand(bool stands) { }

    /// <summary>A boss arena closes around him.</summary>
    public virtual void OnBossArena() { }

    public virtual void OnKill() { }

    /// <summary>He throws a sickle.</summary>
    public virtual void OnSickle() { }

    /// <summary>The abyss staff killed somebody, its pit closed, or the pit lies there and reaches so far.</summary>
    public virtual void OnStaffKill() { }

    public virtual void OnStaffHide() { }

    public virtual void OnStaffPit(Vector3 pos, float distance) { }

    /// <summary>One of his weapons dealt so much damage.</summary>
    public virtual void OnDamage(int damage) { }
}
