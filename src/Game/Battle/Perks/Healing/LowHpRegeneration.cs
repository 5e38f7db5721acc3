namespace Tovik.Game;

/// <summary>Hit below a mark, he heals until he is back at it.</summary>
internal sealed class LowHpRegeneration(string timer, float mark, float period, float share) : RepeatingPerk(timer, period)
{
    public override void OnBegin() { }

    public override void OnHurt(int loss, float left, bool isFar)
    {
        if (left < mark && !Hero.IsDie && !IsRunning)
            Start();
    }

    public override void OnHealed(float before, float now)
    {
        if (IsRunning && now >= mark)
            Stop();
    }

    protected override void Act() => Heal(share);
}
