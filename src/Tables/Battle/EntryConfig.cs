namespace Tovik.Tables;

/// <summary>The perks.</summary>
public sealed class EntryConfig : KeyedConfig<EntryInfo>;
