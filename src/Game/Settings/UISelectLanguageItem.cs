/*
 * A row of the language panel: a click hands its m_Type to the panel, which then tells each row
 * the chosen type to mark.
 */
namespace Tovik.Game;

/// <summary>One language, named in its own words.</summary>
public sealed class UISelectLanguageItem : Component
{
    public Enums.LanguageType m_Type;
    public Node selectGo = null!;

    /// <summary>
    /// Set by the panel's OnEnable; a click needs it.
    /// </summary>
    internal UIChangeLanguagePanel m_Panel = null!;

    public void OnSelect(Enums.LanguageType type) => selectGo.On = type == m_Type;

    public void Btn_OnSelectClick() => m_Panel.OnSelectClick(m_Type);
}
