namespace Tovik.Protocol;

/// <summary>A hero: "unlock" is "1" or "0", "skinList" the ids with commas between them.</summary>
public sealed record HeroEntry(int heroId, int grade, int lv, string unlock, string skinList, int skin);
