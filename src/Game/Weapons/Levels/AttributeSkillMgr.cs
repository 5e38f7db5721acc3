namespace Tovik.Game;

/// <summary>The levels of the run's attributes.</summary>
public sealed class AttributeSkillMgr
{
    public AttributeSkillConfig _attributeConfig = ConfigAssetsMgr.Instance._attributeSkillConfig;
    public OrderedDictionary<Enums.AttributeType, int> dicAttributes = [];

    /// <summary>An attribute was picked or rose.</summary>
    public Action<Enums.AttributeType>? OnLevelUpAttributeAction;

    public static AttributeSkillMgr Instance => Global.Of<AttributeSkillMgr>();

    /// <summary>A run begins or goes on: no attribute is owned yet.</summary>
    public void LoadingData()
    {
        _attributeConfig = ConfigAssetsMgr.Instance._attributeSkillConfig;
        dicAttributes = [];
    }

    /// <summary>Raises an attribute, unless it is at its highest.</summary>
    public void LevelUpAttribute(Enums.AttributeType type, out int level)
    {
        level = dicAttributes.GetValueOrDefault(type);
        if (level < _attributeConfig.MaxLevel(type))
            level++;
        dicAttributes[type] = level;
    }

    /// <summary>The row of the attribute at its level; null while it is not owned.</summary>
    public AttributeSkillInfo? GetAttributeSkillInfo(Enums.AttributeType type) =>
        _attributeConfig.GetInfo(type, dicAttributes.GetValueOrDefault(type));
}
