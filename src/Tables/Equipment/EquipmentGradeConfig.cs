namespace Tovik.Tables;

/// <summary>The prices of the levels of equipment.</summary>
public sealed class EquipmentGradeConfig : KeyedConfig<EquipmentGradeInfo>;
