using System.Reflection;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Tovik.Server;

/// <summary>What sections had for runs and weeks that are over. They may only seem so, while the date is wrong.</summary>
public sealed class Bygones : ISection
{
    private const int MostOfSection = 4;

    public List<Bygone> kept = [];

    /// <summary>Puts one week aside and takes up another; false when that is new.</summary>
    public bool Change(ISection section, int from, int to)
    {
        Keep(section, from);
        return Return(section, to);
    }

    /// <summary>Copies what is marked. What was kept the longest gives way to it, whatever its date.</summary>
    public void Keep(ISection section, int run)
    {
        kept.RemoveAll(old => old.Section == section.GetType().Name && old.Run == run);
        kept.Add(new(section.GetType().Name, run, StateOf(section)));
        if (Of(section).Count() > MostOfSection)
            kept.Remove(Of(section).First());
    }

    /// <summary>Gives it back to the section; false when nothing is known of that run.</summary>
    public bool Return(ISection section, int run)
    {
        if (Of(section).FirstOrDefault(old => old.Run == run) is not { } bygone)
            return false;
        Fill(section, bygone.State);
        return kept.Remove(bygone);
    }

    /// <summary>Lets the section look like after the last run of which something is so. That stays here: it may go on when the date moves again.</summary>
    public void ReturnLast(ISection section, Func<int, bool> so)
    {
        if (Of(section).Where(old => so(old.Run)).MaxBy(old => old.Run) is { } last)
            Fill(section, last.State);
    }

    /// <summary>Lets the section be once more what it was in each run that is kept, for what a wrong date has left undone there.</summary>
    public void Revisit(ISection section, Action<int> settle)
    {
        var present = StateOf(section);
        foreach (var old in Of(section).ToList())
        {
            Fill(section, old.State);
            settle(old.Run);
            kept[kept.IndexOf(old)] = old with { State = StateOf(section) };
        }
        Fill(section, present);
    }

    private static IEnumerable<FieldInfo> Marked(ISection section) => section.GetType().GetFields().Where(field => field.IsDefined(typeof(PassingAttribute)));

    private IEnumerable<Bygone> Of(ISection section) => kept.Where(old => old.Section == section.GetType().Name);

    private static JsonObject StateOf(ISection section) => new(Marked(section).Select(field =>
        KeyValuePair.Create(field.Name, JsonSerializer.SerializeToNode(field.GetValue(section), field.FieldType, Document.Options))));

    private static void Fill(ISection section, JsonObject state)
    {
        foreach (var field in Marked(section))
            if (state.TryGetPropertyValue(field.Name, out var value))
                field.SetValue(section, value.Deserialize(field.FieldType, Document.Options));
    }
}
