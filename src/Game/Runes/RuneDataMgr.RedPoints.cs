namespace Tovik.Game;

// What the player could do with his runes. The menu asks at every change, so they are counted, never compared in pairs.
public sealed partial class RuneDataMgr
{
    private readonly Dictionary<int, int> heldOfRow = [];
    private readonly List<RuneRecord> worn = [];

    /// <summary>May the second rune serve the first as material? The master itself is not ruled out.</summary>
    public bool IsCheckCompose(int mainOnlyId, int checkOnlyId) =>
        GetRuneRecord(mainOnlyId).Row is { } master && GetRuneRecord(checkOnlyId).Row is { } material && Config.Fits(master, material);

    /// <summary>There are materials enough for this rune.</summary>
    public bool IsCheckRuneCompose(int onlyIndex) => GetRuneRecord(onlyIndex).Row is { } row && Config.CanCompose(row, heldOfRow[row.runeId]);

    public bool IsCheckFastCompose() => CheckEveryOneComposeRune();

    public bool CheckEveryOneComposeRune()
    {
        foreach (var (runeId, held) in heldOfRow)
            if (Config.CanCompose(Config[runeId], held))
                return true;
        return false;
    }

    /// <summary>The slot is empty, and he has a rune for it.</summary>
    public bool CheckWearUpRedPoint(int positionId)
    {
        if (WornIn(positionId) != null)
            return false;
        foreach (var runeId in heldOfRow.Keys)
            if (Fits(Config[runeId], positionId))
                return true;
        return false;
    }

    public bool CheckRuneRedPoint()
    {
        if (!Unlocking.Passed(GameParam.UnLockChapter_Rune))
            return false;
        for (var slot = 1; slot <= RuneSlots.Count; slot++)
            if (CheckWearUpRedPoint(slot))
                return true;
        return CheckEveryOneComposeRune();
    }

    private void Recount()
    {
        heldOfRow.Clear();
        worn.Clear();
        foreach (var rune in runeDic.Values)
        {
            if (rune.Row != null)
                heldOfRow[rune.runeIndex] = heldOfRow.GetValueOrDefault(rune.runeIndex) + 1;
            if (rune.positionId > 0)
                worn.Add(rune);
        }
    }
}
