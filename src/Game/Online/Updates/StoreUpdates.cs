namespace Tovik.Game;

public static class StoreUpdates
{
    /// <summary>A newer patch is offered; a newer minor or major version must be taken. Numbers that are missing count as 0.</summary>
    public static StoreUpdate Between(string own, string store)
    {
        var (local, remote) = (Numbers(own), Numbers(store));
        if (local.CompareTo(remote) >= 0)
            return StoreUpdate.None;
        return (local.Major, local.Minor) == (remote.Major, remote.Minor) ? StoreUpdate.Optional : StoreUpdate.Forced;
    }

    private static (int Major, int Minor, int Patch) Numbers(string version)
    {
        var parts = version.Split('.', StringSplitOptions.RemoveEmptyEntries);
        return (At(0), At(1), At(2));

        int At(int place) => int.TryParse(parts.ElementAtOrDefault(place), out var number) ? number : 0;
    }
}
