namespace Tovik.Game;

/// <summary>Every second hit makes all later ones a little weaker.</summary>
internal sealed class Hardening(float step) : Perk
{
    private const float Most = 0.2f;

    private int beHurtNum;

    public override void OnHurt(int loss, float left, bool isFar)
    {
        if (++beHurtNum % 2 != 0 || Stats.reduction_TowBeHurt >= Most)
            return;
        Stats.reduction_TowBeHurt = MathF.Min(Stats.reduction_TowBeHurt + step, Most);
        Looks.Play(Looks.steeled);
    }
}
