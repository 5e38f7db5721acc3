namespace Tovik.Bake.Check;

/// <summary>A row of a sheet: what is needed of it, and the name it has in a finding.</summary>
public readonly struct Place(Inspection inspection, AbstractConfig table, object name, object row)
{
    public void Need(bool right, string otherwise)
    {
        if (right)
            return;
        var line = table.LineOf(row);
        inspection.Findings.Add($"{table.Path ?? table.Name + ".csv"}{(line > 0 ? $"({line})" : "")}: {name}: {otherwise}");
    }

    public void Text(int id) => Exists(inspection.Tables._languageConfig, id, "text");

    /// <summary>A column that is there for the reader says what the player reads.</summary>
    public void Reads(string column, int textId)
    {
        var text = inspection.Tables._languageConfig.GetText(textId, Enums.LanguageType.English);
        Need(text == null || column == text, $"says \"{column}\" where text {textId} says \"{text}\"");
    }

    /// <summary>A reference is only wrong once the table that it leads to has been begun.</summary>
    private void Exists<TRow>(KeyedConfig<TRow> table, int id, string what) where TRow : class, IKeyedRow<TRow> =>
        Need(table.KeyCount == 0 || table.GetInfo(id) != null, $"there is no {what} {id}");

    /// <summary>A text that is given so many numbers, and asks for no other.</summary>
    public void TextWith(int id, int numbers)
    {
        Text(id);
        var text = inspection.Tables._languageConfig.GetText(id, Enums.LanguageType.English) ?? "";
        var asked = Common.ParseCommaStringToInt(TextRules.Placeholders(text), ',');
        Need(asked.All(place => place < numbers), $"text {id} asks for more than the {numbers} numbers it gets: \"{text}\"");
    }

    /// <summary>A text with exactly one place for a number.</summary>
    public void TextWithNumber(int id)
    {
        Text(id);
        var text = inspection.Tables._languageConfig.GetText(id, Enums.LanguageType.English);
        Need(text == null || TextRules.Placeholders(text) == "0", $"text {id} needs one {{0}}: \"{text}\"");
    }

    public void Picture(string list, string picture) => Need(inspection.Names.IsPicture(list, picture), $"there is no picture {list}/{picture}");

    public void Template(string group, string template) => Need(
        inspection.Names.IsTemplate(group, template),
        $"there is no template {group}/{template}");

    public void Item(int id) => Exists(inspection.Tables._itemConfig, id, "item");

    public void Drops(int id) => Exists(inspection.Tables._probabilityConfig, id, "list of drops");

    /// <summary>What is paid with money stands in the list of products.</summary>
    public void Products(params ReadOnlySpan<int> ids)
    {
        foreach (var id in ids)
            Exists(inspection.Tables._payConfig, id, "product");
    }

    public void Perks(IEnumerable<int> ids)
    {
        foreach (var id in ids)
            Exists(inspection.Tables._entryConfig, id, "perk");
    }

    public void Gives(int itemId)
    {
        Item(itemId);
        inspection.Given.Add((this, itemId));
    }

    public void Takes(int itemId)
    {
        Item(itemId);
        inspection.Taken.Add((this, itemId));
    }

    public void Price(IEnumerable<AwardClassInfo> price)
    {
        foreach (var (itemId, number) in price.Select(item => (item.itemId, item.number)))
        {
            Takes(itemId);
            Need(number > 0, $"costs {number} of item {itemId}");
        }
    }

    /// <summary>A reward has to reach the player: some items cannot be given this way.</summary>
    public void Award(int itemId, int number)
    {
        Gives(itemId);
        Need(number > 0, $"gives {number} of item {itemId}");
        Need(Items.KindOf(itemId) != ItemKind.Sign, $"item {itemId} does nothing when it is given");
        if (table != inspection.Tables._GeneralRaffleTaskConfig)
            NoScore(itemId);
    }

    /// <summary>The score of a raffle comes from its own missions only.</summary>
    public void NoScore(int itemId) => Need(!RaffleRules.IsScore(inspection.Tables, itemId), $"gives the score {itemId}, which only the missions of its raffle do");

    /// <summary>An award that is only counted: its item is the sign beside the number.</summary>
    public void Points(AwardClassInfo award)
    {
        Item(award.itemId);
        Need(award.number > 0, $"gives {award.number} points");
        Need(Items.KindOf(award.itemId) == ItemKind.Sign, $"item {award.itemId} is no sign for points");
    }

    public void Awards(IEnumerable<AwardClassInfo> awards)
    {
        foreach (var award in awards)
            Award(award.itemId, award.number);
    }
}
