using System.Numerics;

namespace Tovik.Game;

/// <summary>
/// Something that equipment, a hero, a talent or a pet does in a run: it acts at the moments of the hero's life that it
/// overrides. Perks are asked in the order in which they were taken up.
/// </summary>
public abstract class Perk
{
    /// <summary>It is asked after all others.</summary>
    public virtual bool ComesLast => false;

    protected static Player Hero => Player.Instance;
    protected static PlayerStruct Stats => Hero.m_Struct;
    protected static PerkLooks Looks => Hero.Looks;
    protected static WeaponSkillManager Levels => WeaponSkillManager.Instance;

    /// <summary>All perks of the run are taken up.</summary>
    public virtual void OnBegin() { }

    /// <summary>A stored run goes on: his numbers are again what perks had made of them.</summary>
    public virtual void OnGoOn() { }

    public virtual void OnFrame(float delta) { }

    /// <summary>A hit comes at him, whether it will hurt or not.</summary>
    public virtual void OnHitArrives() { }

    /// <summary>True when this takes the hit; no later perk is asked then.</summary>
    public virtual bool Absorbs() => false;

    public virtual void OnHitBy(Enemy enemy) { }

    /// <summary>What a hit will cost can still be lowered.</summary>
    public virtual void OnLoss(ref int loss, bool isFar) { }

    /// <summary>After a hit: what it cost, and what it left of all HP, 0 or below for a deadly one.</summary>
    public virtual void OnHurt(int loss, float left, bool isFar) { }

    /// <summary>A deadly hit: true when the hero lives on, with 1 HP.</summary>
    public virtual bool Saves() => false;

    /// <summary>The hero lies dead: true when this gets him up.</summary>
    public virtual bool Revives() => false;

    public virtual void OnRevived() { }

    /// <summary>Healing beyond all HP.</summary>
    public virtual void OnOverflow(int hp) { }

    public virtual void OnHealed(float before, float now) { }

    public virtual void OnMeat() { }

    public virtual void OnExperience() { }

    public virtual void OnLevelUp() { }

    /// <summary>The hero stops, or walks again.</summary>
    public virtual void OnStand(bool stands) { }

    /// <summary>A boss arena closes around him.</summary>
    public virtual void OnBossArena() { }

    public virtual void OnBossComing() { }

    public virtual void OnKill() { }

    public virtual void OnCritical() { }

    /// <summary>The roll for an instant kill succeeded, also on one who is too strong to die of it.</summary>
    public virtual void OnInstantKill() { }

    /// <summary>True while every hit kills an ordinary enemy, without a roll.</summary>
    public virtual bool KillsOutright() => false;

    /// <summary>True when this is that kind of pet skill, and it works this time.</summary>
    public virtual bool IsLucky(int petSkill) => false;

    /// <summary>He throws a sickle.</summary>
    public virtual void OnSickle() { }

    /// <summary>The abyss staff killed somebody, its pit closed, or the pit lies there and reaches so far.</summary>
    public virtual void OnStaffKill() { }

    public virtual void OnStaffHide() { }

    public virtual void OnStaffPit(Vector3 pos, float distance) { }

    /// <summary>One of his weapons dealt so much damage there.</summary>
    public virtual void OnDamage(int damage, Vector3 at) { }

    /// <summary>True for so many of a hundred.</summary>
    protected static bool Rolls(int chance) => Rand.Int(0, 100) < chance;

    protected static void Heal(float share) => Hero.Mend(share);

    protected static void Sound(Clip clip) => SoundSys.Instance?.PlayerSoundEffect(clip);
}
