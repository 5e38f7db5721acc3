/*
 * Tests the cap and the price before it sends a request to raise or unlock the hero. Levels and
 * promotions go through Celebrate, which adds sound and sparkle once the answer has come.
 */
namespace Tovik.Game;

// The presses that raise him. An answer redraws the view through the profile's event.
public sealed partial class UIHeroShow
{
    private const int PromoteFirstText = 9511025;

    public Clip levelUpClip = null!;
    public Clip gradeUpClip = null!;

    public void Btn_OnLevelUpNormalClick()
    {
        // The cap is tested before the price, so at the cap the grade tab shakes, whatever he can
        // pay. Pages count from 1, hence the index less one.
        if (Hero.level >= Hero.Row.LevelCap(Hero.gradeLevel))
            Refuse(pageList[GradePage - 1].Node, PromoteFirstText);
        else if (UICurrencyPayShow.Allow(payList))
            Celebrate(HeroRequests.LevelUp(curHeroId), levelUpClip);
    }

    public void Btn_OnLvelUpGradeClick()
    {
        if (gradePrice.Allows())
            Celebrate(HeroRequests.Promote(curHeroId), gradeUpClip);
    }

    public void Btn_OnUnLockedClick()
    {
        if (gradePrice.Allows())
            HeroRequests.Unlock(curHeroId);
    }

    public void LevelUpEffect() => card.Sparkle();

    private static void Refuse(Node reason, int textId)
    {
        reason.Shake();
        Toast.Refuse(textId);
    }

    private void Celebrate(Request request, Clip sound)
    {
        var heroId = curHeroId;
        request.Then(this, () =>
        {
            // The dialog may have been opened again for somebody else.
            if (heroId != curHeroId)
                return;
            SoundSys.Instance?.PlayerSoundEffect(sound);
            LevelUpEffect();
            // The clip also tells which press this was, so the pose stays with promotions only
            // while the two clips differ.
            if (sound == gradeUpClip)
                card.figure.Pose();
        });
    }
}
