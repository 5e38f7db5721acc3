namespace Tovik.Game;

/// <summary>Makes its screen a page of the role panel.</summary>
public sealed class UIRolePage : Component
{
    public UIRolePanel.RolePageType m_Type;
}
