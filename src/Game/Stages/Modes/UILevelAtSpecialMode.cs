namespace Tovik.Game;

/// <summary>The page of the special modes. Challenges and the daily challenge are panels that lie over its cards.</summary>
public sealed class UILevelAtSpecialMode : Component
{
    public Node normalCPanelGo = null!;
    public Node dailyPanelGo = null!;

    /// <summary>Who comes back from a run finds his panel again, who has left the page finds the cards.</summary>
    protected override void OnDisable()
    {
        if (MainWindow.Instance is { Node.On: true })
            normalCPanelGo.On = dailyPanelGo.On = false;
    }

    public void Btn_OnEnterSpecialModeClick(int modeId)
    {
        var mode = SpecialMode.Of(modeId);
        if (mode.Obstacle is { } why)
            Toast.Refuse(why);
        else if (mode.Dlg is { } dlg)
            UIMgr.Instance.ShowDlg(dlg);
        else
            (modeId == SpecialMode.Challenge ? normalCPanelGo : dailyPanelGo).On = true;
    }

    public void Btn_OnBackClick() => EventManager.Instance.OnLevelPanelClickEvent.Raise(Enums.LevelPanelType.Normal);
}
