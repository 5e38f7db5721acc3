/*
 * Takes health over time through wounds and poison, both kept as OnBeeding records found by name.
 * Bleed gives each active wound a beat of its own, while SufferPoison adds up the active stacks
 * and cuts once for them on a shared beat. Spent records stay listed with isBeeding false and are
 * opened again under the same name. CatchPoison fills stacks through RolePosion, and ResetWounds
 * empties both lists when a life begins.
 */
using System.Numerics;

namespace Tovik.Game;

// Wounds that go on bleeding, and poison that adds up.
public sealed partial class Enemy
{
    private const float BleedStep = 0.5f;
    private const float PoisonStep = 1;
    private const int LeastPoison = 50;

    /// <summary>Names of the stacks, made once.</summary>
    private static readonly string[] PoisonNames = [.. Enumerable.Range(0, 16).Select(i => $"mushroomPoison_{i}")];

    private readonly Records<OnBeeding> beedingList = new();
    private readonly Records<OnBeeding> poisonList = new();
    private Node? beedEffectGo;
    private Node? poisonEffectGo;
    private float mushroomPoisonTime;

    public bool IsBeeding() => IsAnyActive(beedingList);

    public bool IsPoison() => IsAnyActive(poisonList);

    /// <summary>Opens a wound, or opens it anew: it lasts as long as the longer of both.</summary>
    public void Bleeding(string name, int power, float totalTime, int weaponId = 0)
    {
        // The new power counts even if it is weaker. stepTime stays, so opening a wound again and
        // again can't put off its next loss.
        if (Find(beedingList, name) is { } old)
            (old.isBeeding, old.totalTime, old.power) = (true, MathF.Max(old.totalTime, totalTime), power);
        else
            beedingList.Add().Begin(name, power, totalTime, weaponId);
        ShowOn(ref beedEffectGo, Player.Instance.beedEffect);
    }

    private void ResetWounds()
    {
        beedingList.Clear();
        poisonList.Clear();
        beedEffectGo?.On = false;
        poisonEffectGo?.On = false;
    }

    private void Bleed(float delta)
    {
        if (beedingList.Count == 0)
            return;
        for (var i = 0; i < beedingList.Count; i++)
        {
            var wound = beedingList[i];
            if (!wound.isBeeding)
                continue;
            if ((wound.stepTime += delta) >= BleedStep)
            {
                // Keeps what is over, so the beat doesn't drift: 0.52 leaves 0.02.
                wound.stepTime -= BleedStep;
                // Power is meant for a second: 10 takes 5 at each half second.
                CutHp(wound.power * BleedStep, 0, false, wound.weaponId, 0, null);
            }
            // Counted after the loss, so one due in the last frame still arrives: a wound of 1
            // second at frames of 0.25 bleeds twice.
            wound.isBeeding = (wound.totalTime -= delta) > 0;
        }
        if (!IsBeeding())
            beedEffectGo?.On = false;
    }

    /// <summary>After each hit of a weapon: the hero's poison takes the first free stack.</summary>
    private void CatchPoison()
    {
        var power = LeastPoison;
        var stacks = Player.Instance.GetPoisonAttribute(m_Type, ref power, out var time);
        // With 3 stacks allowed, 0 active and 1 spent, the new poison goes to 1. When all are
        // active nothing happens, and none is prolonged.
        for (var i = 0; i < stacks; i++)
            if (Find(poisonList, PoisonName(i)) is not { isBeeding: true })
            {
                RolePosion(PoisonName(i), power, time);
                return;
            }
    }

    private void RolePosion(string name, int power, float totalTime)
    {
        // Must be asked before Begin makes a stack active. The first stack then waits a full
        // second, while later ones join the running beat.
        if (!IsPoison())
            mushroomPoisonTime = 0;
        (Find(poisonList, name) ?? poisonList.Add()).Begin(name, power, totalTime);
        ShowOn(ref poisonEffectGo, Player.Instance.poisonEffect);
    }

    private void SufferPoison(float delta)
    {
        if (poisonList.Count == 0)
            return;
        if ((mushroomPoisonTime += delta) >= PoisonStep)
        {
            mushroomPoisonTime -= PoisonStep;
            var power = 0;
            // Two stacks of 50 take 100 in one cut, and one that joined just before the beat
            // counts in full.
            for (var i = 0; i < poisonList.Count; i++)
                if (poisonList[i].isBeeding)
                    power += poisonList[i].power;
            if (power > 0)
                CutHp(power);
        }
        for (var i = 0; i < poisonList.Count; i++)
            if (poisonList[i].isBeeding)
                poisonList[i].isBeeding = (poisonList[i].totalTime -= delta) > 0;
        if (!IsPoison())
            poisonEffectGo?.On = false;
    }

    /// <summary>
    /// Takes the effect from the pool when there is none yet and stores it through the reference,
    /// so later calls just switch it on.
    /// </summary>
    private void ShowOn(ref Node? shown, Template? effect)
    {
        if (!shown.Exists() && effect != null)
        {
            shown = PoolManager.Instance.GetObject(effect, Node);
            (shown.Position, shown.Scale) = (Node.Position, Vector3.One);
        }
        shown?.On = true;
    }

    private static string PoisonName(int index) => index < PoisonNames.Length ? PoisonNames[index] : $"mushroomPoison_{index}";

    private static bool IsAnyActive(Records<OnBeeding> list)
    {
        for (var i = 0; i < list.Count; i++)
            if (list[i].isBeeding)
                return true;
        return false;
    }

    private static OnBeeding? Find(Records<OnBeeding> list, string name)
    {
        for (var i = 0; i < list.Count; i++)
            if (list[i].beedName == name)
                return list[i];
        return null;
    }

    /// <summary>One wound, or one stack of poison.</summary>
    private sealed class OnBeeding
    {
        public string beedName = "";
        public bool isBeeding;
        /// <summary>
        /// Used by wounds; poison keeps its beat in mushroomPoisonTime.
        /// </summary>
        public float stepTime;
        public float totalTime;
        public int power;
        public int weaponId;

        public void Begin(string name, int by, float time, int weapon = 0) => (beedName, isBeeding, stepTime, totalTime, power, weaponId) = (name, true, 0, time, by, weapon);
    }
}
