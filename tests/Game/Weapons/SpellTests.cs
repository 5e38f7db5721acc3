/*
 * Checks the spell weapon: whom each last form reaches, what happens when no spell is known, what
 * its card shows and how its orbs fly. Field tests make the spell known first, then pick the
 * weapon and compare the damage on dummies after some seconds. The card test needs no field and
 * compares the card with the weapon's table row.
 */
namespace Tovik.Tests.Game.Weapons;

/// <summary>The weapon whose last form is whichever spell the hero knows.</summary>
public sealed class SpellTests
{
    private const int Swords = 10;

    [Theory]
    [InlineData(7, true, true, true)] // frost
    [InlineData(8, true, false, false)] // the dragon's breath
    [InlineData(9, true, true, false)] // the circle
    [InlineData(Swords, true, false, false)]
    public void Each_spell_reaches_whom_it_should(int spell, bool ahead, bool behind, bool far)
    {
        using var field = new Proving();
        // Known before the picks, so that the sixth turns the weapon into this spell and not into
        // more orbs.
        TovikOptionsMgr.Instance.AddWandmasterSkillLevel([spell]);
        // Swords fly all ways, so with them there is only one to hit.
        var enemies = spell == Swords ? [Proving.Dummy(0, 8)] : new[] { Proving.Dummy(0, 8), Proving.Dummy(0, -8), Proving.Dummy(0, 24) };
        Proving.Pick(Enums.TovikOptionsType.MagicalSpell, 6);
        field.Live(7);
        // The expected values are cut to the number of enemies, as Swords has only the first.
        Assert.Equal(new[] { ahead, behind, far }[..enemies.Length], enemies.Select(e => Proving.Loss(e) > 0));
    }

    [Fact]
    public void Who_knows_no_spell_goes_on_throwing_orbs()
    {
        using var field = new Proving();
        var enemy = Proving.Dummy(0, 25);
        Proving.Pick(Enums.TovikOptionsType.MagicalSpell, 6);
        field.Live(3);
        // Six hits at the power of level 5: without a spell the sixth pick adds no strength.
        Assert.Equal(6, Proving.Hits(enemy, Enums.WeaponType.MagicalSpell, 5));
    }

    [Theory]
    [InlineData(false, 6)]
    [InlineData(true, Swords)]
    public void The_card_names_and_pictures_the_same_spell(bool isShown, int row)
    {
        using var arsenal = new Arsenal();
        Arsenal.Options.AddWandmasterSkillLevel([Swords]);
        // The spell is known in both cases, but the card shows row 10 only after this call and row
        // 6 otherwise.
        if (isShown)
            Arsenal.Options.OpenShowSkillMes();
        Arsenal.Own(19, 5);
        var card = Library.Template("OptionCard").Make().Get<TovikOptionsItem>()!;
        card.InitData(Arsenal.Options.TovikOptionStrInit(19, 6), null, false);
        var spell = WeaponSkillManager.Instance.GetWeaponInfo(Enums.WeaponType.MagicalSpell, row)!;
        Assert.Equal(LanguageMgr.GetMessageByTextId(spell.nameId), card.itemName.text);
        Assert.Same(Pictures.Find("skills/" + spell.spriteName), card.iconImage.picture);
    }

    [Fact]
    public void Orbs_leave_aside_and_curve_in_on_their_target()
    {
        using var field = new Proving();
        var enemy = Proving.Dummy(0, 25);
        Proving.Pick(Enums.TovikOptionsType.MagicalSpell, 3);
        field.Live(1.56f);
        // Below 0.9 the orb heads more than 25 degrees away from straight ahead, where the enemy
        // stands. It can hit only by turning.
        Assert.True(Proving.Field("SpellOrb")[0].Forward.Z < 0.9f);
        field.Live(1.3f);
        Assert.Equal(4, Proving.Hits(enemy, Enums.WeaponType.MagicalSpell, 3));
    }
}
