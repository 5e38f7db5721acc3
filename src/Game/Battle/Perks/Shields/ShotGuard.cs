namespace Tovik.Game;

/// <summary>After every fifth shot that he lived through, nothing hurts him for some seconds.</summary>
internal sealed class ShotGuard(float seconds) : Perk
{
    private const int Every = 5;

    private int farDamageNum;

    public override void OnHurt(int loss, float left, bool isFar)
    {
        if (!isFar || left <= 0 || ++farDamageNum % Every != 0)
            return;
        Hero.StartInvincible(seconds);
        Looks.Play(Looks.steeled);
    }
}
