namespace Tovik.Tables.Skills;

/// <summary>The perks.</summary>
public sealed class EntryConfig : KeyedConfig<EntryInfo>;
