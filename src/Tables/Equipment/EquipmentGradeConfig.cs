namespace Tovik.Tables;

/// <summary>The prices of the levels of equipment.</summary>
public sealed class EquipmentGradeConfig : KeyedConfig<EquipmentGradeInfo>
{
    /// <summary>Whether that many blueprints and that much gold buy a piece its next level.</summary>
    public bool CanRaise(EquipmentInfo piece, int level, int blueprints, int gold) =>
        level < piece.maxLevel && GetInfo(level) is { } price && blueprints >= price.drawingNum && gold >= price.goldNum;

    /// <summary>Blueprints and gold for all levels from one to another. From level 1 it is what a reset returns.</summary>
    public List<AwardClassInfo> Price(Enums.EquipmentType slot, int from, int to)
    {
        var levels = Enumerable.Range(from, to - from).Select(level => this[level]).ToList();
        return
        [
            new() { itemId = (int)slot, number = levels.Sum(level => level.drawingNum) },
            new() { itemId = (int)Enums.CurrencyType.Gold, number = levels.Sum(level => level.goldNum) },
        ];
    }
}
