using Tovik.Server;

namespace Tovik.Samples;

internal sealed class TalentsSamples : FeatureSamples
{
    public override IEnumerable<Sample> All =>
    [
        new("TalentPage-first", () => Open(1, 0)),
        new("TalentPage-popup", () => Open(14, 37).Find("Talent_2004")!.Get<UITalentButton>()!.Btn_OnSeeClick()),
        new("TalentPage-lava", () => Open(27, 76).Find("Talent_1076")!.Get<UITalentButton>()!.Btn_OnSeeClick()),
        new("TalentPage-top", () => Open(60, 180)),
    ];

    /// <summary>The page of a player of this level, with so many normal talents and the special ones below the last of them.</summary>
    private static Node Open(int level, int learned)
    {
        SampleAccount.Give((2, 2400), (5, 3));
        SampleAccount.Change(turn =>
        {
            turn.Of<Role>().level = level;
            turn.Of<Talents>().learned = [.. turn.Tables._talentConfig.Rows
                .Where(row => row.IsSpecial ? row.levelLimit * 3 < learned : row.index < TalentConfig.FirstNormalTalent + learned).Select(row => row.index)];
        });
        SampleMenu.Open(UIMenuBar.MenuType.Talent, 7);
        return UIMenuBar.Instance!.pageGroup.Node;
    }
}
