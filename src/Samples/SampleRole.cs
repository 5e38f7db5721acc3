namespace Tovik.Samples;

/// <summary>The role panel for samples, tests and measurements.</summary>
public static class SampleRole
{
    /// <summary>Shows one of its pages, locked or not.</summary>
    /// <param name="stage">The highest one that the account is to have reached; 0 leaves it as it is.</param>
    public static void Open(UIRolePanel.RolePageType page, int stage = 0)
    {
        SampleMenu.Open(UIMenuBar.MenuType.Equipment, stage);
        UIRolePanel.Instance!.SelectPage(page);
    }
}
