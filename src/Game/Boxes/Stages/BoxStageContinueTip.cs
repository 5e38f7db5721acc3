namespace Tovik.Game;

/// <summary>Warns that boxes may find no place. With all of them taken there is only a way back.</summary>
public sealed class BoxStageContinueTip : UIScreen<Action>
{
    private const int FewPlacesText = 6000036;
    private const int NoPlaceText = 6000037;

    public Text desText = null!;
    public Node btn_continue_go = null!;
    public Node btn_close_go = null!;
    public Node btn_return_go = null!;

    private Action CB = null!;

    public void Btn_OnContinueClick()
    {
        Hide();
        CB();
    }

    public void Btn_OnCloseClick() => Hide();

    protected override void SetParams(Action argument)
    {
        CB = argument;
        var isFull = BoxStageDataMgr.Instance.HaveBoxNumber() >= TimeBoxEntry.Places;
        desText.Show(isFull ? NoPlaceText : FewPlacesText);
        btn_continue_go.On = btn_close_go.On = !isFull;
        btn_return_go.On = isFull;
    }
}
