namespace Tovik.Bake.Check;

/// <summary>Perks: most of them are known to the code by their number.</summary>
internal static class PerkRules
{
    private static readonly (int First, int Last)[] Needed =
    [
        (6001, 6025), (6027, 6085), (6087, 6108), (14001, 14001),
        (7011, 7014), (7021, 7027), (7031, 7036), (7041, 7043), (7051, 7057), (7061, 7067), (7071, 7075),
        (7511, 7515), (7521, 7523), (7531, 7532), (7541, 7544), (7551, 7552), (7561, 7562), (7571, 7572),
        (8001, 8006), (9001, 9006), (11001, 11024), (17002, 17002), (17004, 17004), (17008, 17008),
    ];

    public static void Look(Inspection c)
    {
        var t = c.Tables;
        foreach (var (first, last) in Needed)
            c.Needs(t._entryConfig, Enumerable.Range(first, last - first + 1));
        c.Each(t._entryConfig, (perk, at) =>
        {
            at.Text(perk.desId);
            if (perk.entryId is >= 8001 and <= 8006 or >= 9001 and <= 9006)
                at.Item(perk.entryId);
        });
    }
}
