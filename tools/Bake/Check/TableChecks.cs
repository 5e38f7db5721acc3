/*
 * Runs every table rule over one content folder and gathers what they find. Find loads the tables,
 * hands the same Inspection to each rule in turn and returns the findings; Run turns them into an
 * exception.
 */
namespace Tovik.Bake.Check;

/// <summary>Looks through all tables for what the game would stumble over.</summary>
public static class TableChecks
{
    /// <summary>
    /// A new rule takes effect only once it stands here, and it belongs before UseRules, which
    /// works on what the earlier ones noted in the shared Inspection.
    /// </summary>
    private static readonly Action<Inspection>[] Rules =
    [
        TableRules.Look, TextRules.Look, ConstantRules.Look, ItemRules.Look, AwardRules.Look, DropRules.Look,
        PerkRules.Look, SkillRules.Look, EquipmentRules.Look, RelicRules.Look, HeroRules.Look, TalentRules.Look,
        EnemyRules.Look, WaveRules.Look, StageRules.Look, StoryRules.Look, OfferRules.Look, GoalRules.Look, BoardRules.Look, PetRules.Look,
        TaskRules.Look, EventRules.Look, CalendarRules.Look, ReadableRules.Look, PaceRules.Look, ShopRules.Look,
        WorthRules.Look, GiftRules.Look, PrivilegeRules.Look,
        TimeBoxRules.Look, RaffleRules.Look, CallRules.Look,
        SeasonRules.Look,
        // What the others have noted.
        UseRules.Look,
    ];

    public static void Run(Workshop workshop)
    {
        var findings = Find(workshop.Content);
        if (findings.Count > 0)
            throw new SheetException(string.Join('\n', findings));
    }

    /// <summary>One line for each mistake in a content folder.</summary>
    public static List<string> Find(string content)
    {
        var tables = new ConfigTables();
        tables.Load(content);
        var inspection = new Inspection(tables, new Names(content));
        foreach (var look in Rules)
            look(inspection);
        // Mistakes noticed while loading come first, as they may be the cause of findings further
        // down.
        return [.. tables.Warnings, .. inspection.Findings];
    }
}
