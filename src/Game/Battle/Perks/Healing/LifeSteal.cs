using System.Numerics;

namespace Tovik.Game;

/// <summary>His hits heal him, the more the lower his HP.</summary>
internal sealed class LifeSteal(float most) : Perk
{
    public override void OnDamage(int damage, Vector3 at) => Hero.AddRealHp(Math.Max(1, (int)((1 - Hero.GetHpPercent()) * most * damage)));
}
