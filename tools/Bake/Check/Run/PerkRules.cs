namespace Tovik.Bake.Check;

/// <summary>Perks: most of them are known to the code by their number, and each of those has a row.</summary>
internal static class PerkRules
{
    /// <summary>Those that no line gives, but that are asked for.</summary>
    private static readonly int[] Asked =
    [
        .. typeof(Perks).GetFields().Select(field => (int)field.GetRawConstantValue()!),
        7511, 7512, 7514, 7515, 7541, 7543, 7544, 7552, .. Enumerable.Range(11001, 24), 17002, 17004, 17008,
    ];

    public static void Look(Inspection c)
    {
        var t = c.Tables;
        c.Needs(t._entryConfig, PerkSet.Known.Union(Asked).Where(id => t._talentConfig.OfKind(id) == null));
        foreach (var kind in PerkSet.KnownOfPets)
            c.At(t._petSkillConfig, kind).Need(t._petSkillConfig.IsEmpty || t._petSkillConfig.Rows.Any(skill => skill.skillTypeId == kind), "no skill is of this kind, but a perk line gives it");
        c.Each(t._entryConfig, (perk, at) =>
        {
            at.Text(perk.desId);
            if (perk.entryId is >= 8001 and <= 8006 or >= 9001 and <= 9006)
                at.Item(perk.entryId);
        });
    }
}
