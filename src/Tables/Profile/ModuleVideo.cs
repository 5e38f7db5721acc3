namespace Tovik.Tables;

/// <summary>The video that some pages offer once a day.</summary>
public static class ModuleVideo
{
    /// <summary>What it pays there: most in the shop.</summary>
    public static int VideoDiamonds(this Enums.GameModuleType module) => module == Enums.GameModuleType.Normal ? 30 : 10;
}
