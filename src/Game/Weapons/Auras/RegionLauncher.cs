/*
 * Holds at most one aura, taken from the pool. OnRefresh makes one if there is none or the form
 * has changed, and in either case passes it the current info and perks. Reset and OnDisable give
 * it back.
 */
namespace Tovik.Game;

/// <summary>Lays an aura around the hero, and a greater one in its last form.</summary>
public sealed class RegionLauncher : AbstractLauncher
{
    private const int DenserRune = 11019;
    private const int LearningRune = 11020;

    public Template prefab = null!;
    public Template prefab_Red = null!;

    private Region? regionPrefab;
    private bool isLastSkill;
    private bool isScaleDown;
    private int dieExpAdd;

    public override void OnRefresh()
    {
        base.OnRefresh();
        if (regionPrefab == null || isLastSkill != IsRed)
            Generate();
        regionPrefab!.SetInfo(info, isScaleDown, dieExpAdd);
    }

    protected override void Reset() => GiveBack();

    protected override void ReadPerks()
    {
        isScaleDown = Player.Instance.RuneEntry_CheckSkill(DenserRune);
        dieExpAdd = Player.Instance.perks.Value(LearningRune);
    }

    protected override void OnDisable() => GiveBack();

    private void Generate()
    {
        GiveBack();
        // Remembers the form that the live aura was made in, for OnRefresh to compare.
        isLastSkill = IsRed;
        regionPrefab = PoolManager.Instance.GetObject(IsRed ? prefab_Red : prefab).Get<Region>();
        PlayShot();
    }

    private void GiveBack()
    {
        regionPrefab?.GiveBack();
        // Clearing it makes a second call harmless and lets the next OnRefresh make a new aura.
        regionPrefab = null;
    }
}
