/*
 * Keeps a list without gaps of the shots that are enabled, and passes attribute changes on to
 * them. AbstractBullet adds and removes itself as it is enabled and disabled. Seat holds a shot's
 * index, so removal needs no search.
 */
namespace Tovik.Game;

/// <summary>Tells all shots on the field of a picked attribute. A subscription for each shot would cost more than the shot.</summary>
internal sealed class ShotsInFlight
{
    private readonly List<AbstractBullet> shots = [];

    public ShotsInFlight() => AttributeSkillMgr.Instance.OnLevelUpAttributeAction += Refresh;

    public static ShotsInFlight Instance => Global.Of<ShotsInFlight>();

    public void Add(AbstractBullet shot)
    {
        shot.Seat = shots.Count;
        shots.Add(shot);
    }

    public void Remove(AbstractBullet shot)
    {
        // The last shot takes the freed place: with seats 0, 1 and 2, removing 0 moves the shot
        // from 2 to 0.
        var last = shots[^1];
        (shots[shot.Seat], last.Seat) = (last, shot.Seat);
        shots.RemoveAt(shots.Count - 1);
    }

    public int Count<T>(Func<T, bool> so) where T : AbstractBullet
    {
        var count = 0;
        foreach (var shot in shots)
            count += shot is T own && so(own) ? 1 : 0;
        return count;
    }

    public bool Any<T>(Func<T, bool> so) where T : AbstractBullet
    {
        foreach (var shot in shots)
            if (shot is T one && so(one))
                return true;
        return false;
    }

    private void Refresh(Enums.AttributeType type)
    {
        // Backwards, so a shot that leaves during its own refresh only pulls one already told into
        // its place.
        for (var i = shots.Count - 1; i >= 0; i--)
            shots[i].OnRefreshInfo(type);
    }
}
