/*
 * Show reads the old and new power from powRec, lights an arrow and lets MoveTween count between
 * them, or writes the number at once if they are equal.
 */
namespace Tovik.Game;

/// <summary>The power of the pet that fights. It counts for a second to each new value, and says whether that is better.</summary>
public sealed class UIPetPower : Component
{
    public Text numText = null!;
    public Node effect_up = null!;
    public Node effect_down = null!;

    private static PetDataMgr Pets => PetDataMgr.Instance;

    public void Show()
    {
        var (before, now) = Pets.powRec;
        // An arrow still lit means a count is under way; going on would stop it halfway.
        if (before == now && effect_up.On | effect_down.On)
            return;
        StopRoutines();
        (effect_up.On, effect_down.On) = (now > before, now < before);
        Pets.ResetPetPower();
        if (before == now)
            Write(now);
        else
            Run(MoveTween(before, now));
    }

    protected override void OnDisable()
    {
        // Closing cuts the count short, so the arrows go out and the final number is written here.
        effect_up.On = effect_down.On = false;
        Write(Pets.powRec.now);
    }

    private IEnumerator<Wait> MoveTween(int before, int now)
    {
        for (var t = 1f; t > 0; t -= RealTime.Delta)
        {
            // From 100 to 200, t at 0.25 writes 175.
            Write((int)MathF.Round(before + (1 - t) * (now - before)));
            yield return Wait.Frame;
        }
        Write(now);
        effect_up.On = effect_down.On = false;
    }

    private void Write(int power) => numText.text = Common.ConvertIntToString(power);
}
