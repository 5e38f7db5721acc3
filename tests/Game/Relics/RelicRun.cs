/*
 * Gives relic tests a field and a hero with chosen relics. Own writes the stage reached, the
 * altar's level and the relics; Wear goes on to rebuild the relic skills and the hero from them.
 * Tests with a run of their own use Own alone.
 */
using Tovik.Tests.Game.Weapons;

namespace Tovik.Tests.Game.Relics;

/// <summary>An empty field on which the hero wears some relics.</summary>
public abstract class RelicRun : IDisposable
{
    internal readonly Proving field = new();

    protected static RelicsSkillSys Relics => RelicsSkillSys.Instance;
    protected static Player Hero => Player.Instance;

    protected static float Energy
    {
        get
        {
            Relics.GetBluePowerData(out var energy, out _);
            return energy;
        }
    }

    public void Dispose() => field.Dispose();

    /// <summary>Begins anew with these relics at one level.</summary>
    internal static void Wear(int level, params int[] relics) => Wear(level, relics, 1, 25);

    internal static void Wear(int level, int[] relics, int altar, int reached)
    {
        Own(level, relics, altar, reached);
        // Forgets what earlier relics did to the weapons before the skills and then the hero's
        // values are built anew.
        WeaponSkillManager.Instance.ForgetPetAndRelics();
        Relics.InitData();
        Hero.InitStruct();
    }

    internal static void Own(int level, int[] relics, int altar, int reached)
    {
        PlayerDataMgr.Instance.curChapterId = reached;
        AltarDataMgr.Instance.LoadingAltarLv(altar);
        // Relics of one kind share a slot here, so a test can wear more of them than the altar has
        // open.
        AltarDataMgr.Instance.LoadingData(new([.. relics.Select(id => new RelicsReply.Relic(id, level, RelicId.Passive.Contains(id) ? 201 : 101))]));
    }

    protected static void Release(int relic)
    {
        // Far more than the store holds, so the price is met.
        Relics.AddBluePower(1000, false);
        Relics.ReleaseSkills(relic);
    }
}
