namespace Tovik.Tables;

/// <summary>The attributes with their levels.</summary>
public sealed class AttributeSkillConfig : LevelledConfig<AttributeSkillInfo, Enums.AttributeType>;
