/*
 * Keeps pooled guards around the hero and switches them between grown and shrunk on two clocks.
 * OnRefresh rebuilds the ring when the weapon's level has changed and otherwise hands the standing
 * guards the new record. OnFrame compares the game time with timer, the next appearance, and
 * hideTime, the next shrinking. Shrunk guards stay in surroundGuardS; GiveBack returns them to the
 * pool before a rebuild and on disabling.
 */
namespace Tovik.Game;

/// <summary>Keeps a ring of guards around the hero. They grow, stay for a while, and shrink away until the next time.</summary>
public sealed class SurroundGuardLauncher : AbstractLauncher
{
    private const int HarderRune = 11021;
    private const int BreathingRune = 11022;

    /// <summary>One for each place in the ring; with more places they come round again.</summary>
    public List<Template> prefab = [];
    public List<Template> prefab_red = [];

    /// <summary>Units from the hero at size 1.</summary>
    public float guardLength = 10;

    private readonly List<SurroundGuard> surroundGuardS = [];
    private int builtLevel;
    private double timer;
    private double hideTime;
    private float repelMul;
    private bool isBreathe;

    public override void LevelUp()
    {
        OnRefresh();
        ShowNow();
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        if (info.level != builtLevel)
            Generate();
        else
            foreach (var guard in surroundGuardS)
                guard.RefereshInfo(info);
    }

    /// <summary>
    /// Owned weapons start at level 1, so zero makes the next OnRefresh build the ring anew.
    /// </summary>
    protected override void Reset() => builtLevel = 0;

    protected override void ReadPerks()
    {
        repelMul = Player.Instance.RuneEntry_CheckSkill(HarderRune) ? 2 : 1;
        isBreathe = Player.Instance.RuneEntry_CheckSkill(BreathingRune);
    }

    protected override void Begin() => ShowNow();

    protected override void OnDisable() => GiveBack();

    protected override void OnFrame()
    {
        if (!GameManager.Instance.IsPlaying)
            return;
        var now = GameTime.Now;
        // Shrinking comes before growing: with a cool-down of 0 both fall due in the same frame,
        // and the growth must have the last word.
        if (now >= hideTime)
        {
            hideTime = double.MaxValue;
            foreach (var guard in surroundGuardS)
                guard.Get<Swell>()!.Shrink();
        }
        // With a duration of 5 and a cool-down of 3, guards that grow at 10 shrink at 15 and grow
        // again at 18.
        if (now < timer)
            return;
        (hideTime, timer) = (now + info.duration, now + info.cd + info.duration);
        foreach (var guard in surroundGuardS)
            guard.Get<Swell>()!.Grow(info.size);
        PlayShot();
    }

    /// <summary>Begins a new full time in which they are seen.</summary>
    private void ShowNow() => (timer, hideTime) = (GameTime.Now, double.MaxValue);

    private void Generate()
    {
        GiveBack();
        builtLevel = info.level;
        var templates = IsRed ? prefab_red : prefab;
        for (var i = 0; i < info.num; i++)
        {
            var node = PoolManager.Instance.GetObject(templates[i % templates.Count]);
            node.Scale = System.Numerics.Vector3.Zero;
            var guard = node.Get<SurroundGuard>()!;
            // The index sets the starting angle: 4 guards begin at 0, 90, 180 and 270 degrees.
            guard.InitData(info, guardLength, i, repelMul, isBreathe);
            node.Get<Swell>()!.Grow(info.size);
            surroundGuardS.Add(guard);
        }
    }

    private void GiveBack()
    {
        foreach (var guard in surroundGuardS)
            PoolManager.Instance.RecycleObject(guard.Node);
        surroundGuardS.Clear();
    }
}
