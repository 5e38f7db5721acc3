/*
 * Continuing reads the stored run once the gate calls back, and leaves again if that fails;
 * closing clears the stored run and goes on to the opening's greeting.
 */
namespace Tovik.Game;

/// <summary>Offers to go on with the run that was interrupted.</summary>
public sealed class GameContiueTip : Component
{
    public void Btn_OnContinueClick()
    {
        UIMgr.Instance.HideTip(UITipId.GameContiue);
        RunGate.Instance!.Enter(() =>
        {
            if (!GameInsideData.Instance.ParseGameInsideData())
                RunGate.Instance.Leave(PropTriggerType.LogIn);
        });
    }

    public void Btn_OnCloseClick()
    {
        UIMgr.Instance.HideTip(UITipId.GameContiue);
        GameInsideData.Instance.ClearGameInsideData();
        Opening.Greet();
    }
}
