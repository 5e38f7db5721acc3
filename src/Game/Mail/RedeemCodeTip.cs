/*
 * Sends the typed code as a claim, and keeps the button grey and unusable while the field is
 * blank.
 */
namespace Tovik.Game;

/// <summary>Takes a gift code.</summary>
public sealed class RedeemCodeTip : Component
{
    private const int RefusedText = 9010071;

    public InputField registField = null!;
    public Button redeemBtn = null!;

    public void Btn_OnRedeemClick() => Claims.Take(this, ServerSystem.RedeemCode(registField.Value), "RedeemCode", refresh: Btn_OnCloseClick).Else(outcome =>
    {
        // The message needs both a refusal in the outcome and a tip that still runs; a failure
        // without a refusal passes without it here.
        if (Running && outcome.Refusal != null)
            Toast.Refuse(RefusedText);
    });

    public void Btn_OnCloseClick() => UIMgr.Instance.HideTip(UITipId.RedeemCode);

    protected override void OnWake() => registField.Changed += Written;

    protected override void OnEnable()
    {
        registField.Value = "";
        // Called directly, so the button starts grey whether or not setting the value raises
        // Changed.
        Written("");
        registField.Writing = true;
    }

    /// <summary>There is nothing to redeem without a code.</summary>
    private void Written(string code) => redeemBtn.Get<Image>()!.grey = !(redeemBtn.usable = code.Trim() != "");
}
