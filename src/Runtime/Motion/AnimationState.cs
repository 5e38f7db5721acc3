using Tovik.Runtime.Objects;
using Tovik.Runtime.Widgets;

namespace Tovik.Runtime.Motion;

/// <summary>A clip as one object plays it: its tracks in the order of the object's parts, its calls ready to be made.</summary>
internal sealed class AnimationState(Animation clip, Track?[] tracks, Action[] calls)
{
    public Animation Animation => clip;
    public IReadOnlyList<Action> Calls => calls;
    public float Speed { get; set; } = 1;

    public Track? Track(int part) => part < tracks.Length ? tracks[part] : null;

    public static AnimationState Of(Animation clip, Node node, List<Part> parts)
    {
        var tracks = new Track?[parts.Count + clip.Tracks.Length];
        foreach (var track in clip.Tracks)
        {
            var owner = track.name == "" ? node : node.Find(track.name);
            if (owner == null)
                continue;
            var index = parts.FindIndex(p => p.Node == owner);
            if (index < 0)
            {
                index = parts.Count;
                parts.Add(new Part(owner));
            }
            tracks[index] = track;
        }
        return new(clip, tracks, [.. clip.Calls.Select(call => Handlers.Find(node, call.method))]);
    }
}
