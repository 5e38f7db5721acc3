/*
 * Shows the effects of perks and pet skills in the play window. Shown opens the window, lets the
 * hero take up a set of perks and then runs the moment that sets them off. The delay after it is
 * short where the effect is soon over. The pet sample goes its own way, since its skills come from
 * the pet data and not from a list of perks.
 */
namespace Tovik.Samples;

internal sealed class PerksSamples : FeatureSamples
{
    private const int Deadly = 1_000_000;

    /// <summary>
    /// Fetched at each use, so the moments get the hero who is there after the window has changed.
    /// </summary>
    private static Player Hero => Player.Instance;

    public override IEnumerable<Sample> All =>
    [
        Shown("shields", [6007, 6025, 6041, 6098], () =>
        {
            // A quarter of his HP goes first, so that he isn't at full health when he eats.
            Hero.CutHp(Hero.m_Struct.GetTotalHp() / 4, null, false);
            Hero.EatChicken(40);
        }),
        Shown("shieldBreaks", [6007, 6025], () =>
        {
            Hero.CutHp(Hero.m_Struct.GetTotalHp() / 4, null, false);
            Hero.EatChicken(0);
            Hero.CutHp(1, null, false);
        }, 0.2f),
        Shown("iceReady", [6071, 114], () => Hero.DamageUpOnBossComing()),
        Shown("iceBlast", [6071], () => Hero.CutHp(1, null, false), 0.25f),
        Shown("death", [6077], () =>
        {
            // One call need not bring the possession, so it is repeated until the counter leaves
            // zero. If the perk could never set it, this would not end.
            while (Hero.m_Struct.powerUp_DeathPossession == 0)
                Hero.Entry_DeathPossession();
        }),
        Shown("spirit", [6089], () => Hero.CutHp(Deadly, null, false)),
        Shown("unyielding", [106], () => Hero.CutHp(Deadly, null, false), 0.2f),
        Shown("tombstones", [14001, 6023], () => Hero.Entry_OnAbyssStaffHide()),
        new("PlayWindowScreen-petSkills", () =>
        {
            var pets = PetDataMgr.Instance;
            // The same assignment chooses the pet in the fight and the key that it is stored
            // under, so the two cannot differ.
            pets.petDic[pets.curFightId = 1] = new() { lv = 20, skillList = [3, 10, 40, 44, 57] };
            UI.ChangeWindow(UIWindowID.Playing);
            Hero.TakeUp(Loadout.Owned(Enums.StageType.Normal));
            Hero.Looks.forgetMe.Show(true);
        }),
    ];

    /// <summary>A hero with these perks, just after what sets them off.</summary>
    private static Sample Shown(string name, int[] perks, Action moment, float after = 1.2f) => new("PlayWindowScreen-" + name, () =>
    {
        UI.ChangeWindow(UIWindowID.Playing);
        Hero.TakeUp(new(perks, []));
        moment();
    }, after);
}
