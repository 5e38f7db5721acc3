namespace Tovik.Game;

/// <summary>The six languages. It stays open after a choice, so that the player sees what he has got.</summary>
public sealed class UIChangeLanguagePanel : Component
{
    public List<UISelectLanguageItem> list = [];

    public void OnSelectClick(Enums.LanguageType type)
    {
        Mark(type);
        LanguageMgr.Instance.Pick(type);
        // Letters come in one language.
        Loads.Instance.FetchAgain(Op.GetRoleMailList);
    }

    public void Btn_OnCloseClick() => Node.On = false;

    protected override void OnEnable()
    {
        foreach (var row in list)
            row.m_Panel = this;
        Mark(LanguageMgr.Instance.languageId);
    }

    private void Mark(Enums.LanguageType type)
    {
        foreach (var row in list)
            row.OnSelect(type);
    }
}
