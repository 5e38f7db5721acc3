/*
 * Shows the stamina tip and the player's card, with its avatars, frames and change of name.
 * OpenCard prepares the account, opens the menu, loads the card's data into the client and returns
 * the open tip, on which the samples then press or select something.
 */
using Tovik.Server;

namespace Tovik.Samples;

internal sealed class ProfileSamples : FeatureSamples
{
    public override IEnumerable<Sample> All =>
    [
        new("PowScreen", () => OpenStamina(videosSeen: 1)),
        new("PowScreen-used-up", () => OpenStamina(videosSeen: 5)),
        new("RoleInfoScreen", () => OpenCard().SelectItem(612)),
        new("RoleInfoScreen-frames", () =>
        {
            var card = OpenCard();
            card.Btn_OnSeleceAvatarTypeClick((int)Enums.AvatarType.AvatarFrame);
            card.SelectItem(705);
        }),
        new("RoleInfoScreen-rename", () => OpenCard().Btn_OnChangeNamePanelClick(true)),
        new("RoleInfoScreen-renamed", () =>
        {
            // The name is changed on the account before the card opens, so the card already knows
            // of one renaming.
            SampleAccount.Change(turn => turn.Of<RoleCard>().Revise(turn, 0, 0, "Breadwinner", 0));
            OpenCard().Btn_OnChangeNamePanelClick(true);
        }),
    ];

    private static RoleInfoTip OpenCard()
    {
        SampleAccount.Give((PayInfo.Token, 120));
        SampleAccount.Vip(3);
        SampleMenu.Open(stage: 10);
        // The client gets its data straight from the account, and avatar 614 is then added as new,
        // both before the tip is shown.
        PlayerDataMgr.Instance.LoadingRoleInfoData(SampleAccount.Look(turn => turn.Of<RoleCard>().Owned(turn)));
        PlayerDataMgr.Instance.AddNewAvatarIdList(614);
        UI.ShowTip(UITipId.RoleInfo);
        return UI.Node.Find<RoleInfoTip>()!;
    }

    private static void OpenStamina(int videosSeen)
    {
        SampleAccount.Change(turn =>
        {
            // Pays all but three points, whatever he holds: of 30 he would pay 27.
            turn.Ledger.Pay(Stamina.Id, turn.Ledger.Held(Stamina.Id) - 3);
            turn.Of<Stamina>().bought.Change(StaminaOffer.Video, videosSeen);
        });
        UI.ShowTip(UITipId.Pow);
    }
}
