namespace Tovik.Game;

/// <summary>A perk that may leave him one HP after a deadly hit, and a moment in which nothing hurts him.</summary>
internal abstract class DeathDefier : Perk
{
    private const float Rest = 2;

    public override bool Saves()
    {
        if (!Defies())
            return false;
        Hero.StartInvincible(Rest);
        Looks.Play(Looks.defied);
        return true;
    }

    protected abstract bool Defies();
}
