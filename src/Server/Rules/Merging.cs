namespace Tovik.Server;

/// <summary>The one rule of merging: the master keeps its id and becomes its next row, and the materials are gone.</summary>
public static class Merging
{
    public static T ById<T>(this List<T> things, int id) where T : IMerging<T> => things.Find(thing => thing.Id == id) ?? throw new Refusal(Code.UnknownId);

    /// <summary>A merge that the player has chosen.</summary>
    public static (T Master, List<T> Gone) Merge<T>(this List<T> things, Turn turn, int master, List<int> materials) where T : IMerging<T>
    {
        var rising = things.ById(master);
        turn.Need(materials.Count == rising.Needs(turn.Tables) && materials.Append(master).Distinct().Count() == materials.Count + 1, Code.ConditionNotMet);
        var used = materials.ConvertAll(things.ById);
        turn.Need(used.TrueForAll(material => rising.Takes(turn.Tables, material)), Code.ConditionNotMet);
        things.Merge(turn, rising, used);
        return (rising, used);
    }

    /// <summary>Merges equal things until none are left that could. What has risen and then served as material is only among the gone.</summary>
    public static (List<T> Risen, List<T> Gone) MergeEquals<T>(this List<T> things, Turn turn) where T : IMerging<T>
    {
        List<T> risen = [], gone = [];
        while (things.NextEquals(turn.Tables) is var (master, materials))
        {
            things.Merge(turn, master, materials);
            risen.Add(master);
            gone.AddRange(materials);
        }
        turn.Need(gone.Count > 0, Code.ConditionNotMet);
        return ([.. risen.Except(gone)], gone);
    }

    private static void Merge<T>(this List<T> things, Turn turn, T master, List<T> materials) where T : IMerging<T>
    {
        master.BecomeNext(turn, materials);
        things.RemoveAll(materials.Contains);
    }

    /// <summary>The lowest row first. The thing most worth keeping becomes the master, those least worth it are used up.</summary>
    private static (T Master, List<T> Materials)? NextEquals<T>(this List<T> things, ConfigTables tables) where T : IMerging<T>
    {
        foreach (var equals in things.Where(thing => thing.IsQuick(tables)).GroupBy(thing => thing.Row).OrderBy(equals => equals.Key))
        {
            var master = equals.MaxBy(thing => thing.Worth)!;
            var materials = equals.Where(other => !other.Equals(master) && master.Takes(tables, other)).OrderBy(other => other.Worth).Take(master.Needs(tables)).ToList();
            if (materials.Count == master.Needs(tables))
                return (master, materials);
        }
        return null;
    }
}
