using Tovik.Samples;

namespace Tovik.Tests.Game.Online;

/// <summary>Whatever charges, claims or grants is done once when only its answer is lost, and the game then shows it.</summary>
public sealed class LostAnswerTests
{
    /// <param name="sample">Where its button can be pressed.</param>
    [Theory]
    [InlineData("ActivityGiftScreen", "claimTask3", Op.GetActivityTaskAward)]
    [InlineData("BankScreen-due", "claimBank", Op.GetInvestBankReward)]
    [InlineData("BankScreen-due", "safe3", Op.BuyInvestBank_Diamond)]
    [InlineData("BoxStageAwardScreen", "claim", Op.GetBoxStageStarReaward)]
    [InlineData("BoxStageStartScreen-diamonds", "fight", Op.StartBoxStageFight)]
    [InlineData("BoxStageStartScreen-diamonds", "mopUp", Op.BoxStageMopUp)]
    [InlineData("CallBoxScreen", "ten821", Op.OpenCallBox)]
    [InlineData("CallShopScreen", "good2", Op.BuyCallShopGift)]
    [InlineData("CallShopScreen-owned", "claim2", Op.GetCallBoxPrivilegeAward)]
    [InlineData("CardsPanel-claim", "claimCard203", Op.GetMothlyCardAward)]
    [InlineData("ComposeScreen", "quickMerge", Op.Equipment_FastCompose)]
    [InlineData("ComposeScreen-full", "mergePicked", Op.Equipment_Compose)]
    [InlineData("EquipmentPage", "quickWear", Op.Equipment_Wear)]
    [InlineData("EquipmentPage-collection", "claim", Op.GetCollectionReward)]
    [InlineData("EquipmentScreen", "levelUp", Op.Equipment_LevelUpOrDecompose)]
    [InlineData("FirstGiftScreen-claim", "claimFirst", Op.GetFirstRechargeReward)]
    [InlineData("FundPanel", "fundFree", Op.GetFoundationReward_New)]
    [InlineData("GeneralRaffleScreen", "drawOne", Op.GeneralRaffleTicket)]
    [InlineData("GeneralRaffleScreen-tasks", "claim", Op.GetGeneralRaffleTaskReward)]
    [InlineData("GiftPanel", "gift1", Op.BuyNormalGiftByVedioOrFree)]
    [InlineData("GoldEggScreen-full", "hatch", Op.OpenGoldEgg)]
    [InlineData("HeroLevelUpScreen", "levelUpBtnGo", Op.HeroSkinLevelUp_Small)]
    [InlineData("HundredRaffleScreen", "HundredDay", Op.HundredSignInReward)]
    [InlineData("HundredRaffleScreen-machine", "drawOne", Op.HundredRaffleTicket)]
    [InlineData("LoopPassScreen", "claimPass", Op.GetPassReward)]
    [InlineData("LoopPassScreen-gold", "nextLevel", Op.PassLevelUp)]
    [InlineData("MailTipScreen", "claim", Op.ReadRoleMail)]
    [InlineData("MiniGames2048Screen", "tool36", Op.UseSkill2048)]
    [InlineData("MiniGames2048TaskScreen", "claim", Op.Task2048)]
    [InlineData("NewDaysGiftScreen-claim", "claimDay2", Op.GetNewRoleDaysReward)]
    [InlineData("NewRaffleScreen", "drawOne", Op.NewRaffleTicketReward)]
    [InlineData("NewRaffleScreen-tasks", "claim", Op.GetNewRaffleTaskReward)]
    [InlineData("NewRaffleScreen-tickets", "buy", Op.BuyNewRaffleTicket)]
    [InlineData("OfflineScreen", "claim", Op.OffLineGet)]
    [InlineData("PaidLeaderboardScreen", "box", Op.GetPaidLeaderboardBox)]
    [InlineData("PetComposeScreen-picked", "mergePicked", Op.PetCompose)]
    [InlineData("PetComposeScreen-picked", "quickMerge", Op.PetFastCompose)]
    [InlineData("PetDecomposeCheckScreen", "resetNow", Op.PetResetting)]
    [InlineData("PetDecomposeScreen", "decomposeNow", Op.PetDecompose)]
    [InlineData("PetLevelUpScreen", "levelUp", Op.PetLevelUp)]
    [InlineData("PetLevelUpScreen", "rest", Op.PetFightChange)]
    [InlineData("PetLevelUpScreen", "unlock", Op.PetLockedChange)]
    [InlineData("PetPrivilegeScreen-box", "claim", Op.PetPrivilege_Reward)]
    [InlineData("PowScreen", "forDiamonds", Op.PowerExchange)]
    [InlineData("QuestionScreen", "answer", Op.QuestionIntervest)]
    [InlineData("QuickEarningScreen", "forStamina", Op.OffLineFast)]
    [InlineData("RaffleScreen", "diamondBtnGo", Op.Raffle_Run)]
    [InlineData("RefiningScreen", "refineNow", Op.PetSkillRefining)]
    [InlineData("RelicsPage-worn", "Relic_81105", Op.RelicsUnlocked)]
    [InlineData("RelicsShowScreen-owned", "raise", Op.RelicsLevelUp)]
    [InlineData("RelicsShowScreen-owned", "wear", Op.RelicsWear)]
    [InlineData("RoleInfoScreen", "use", Op.ReviseRoleData)]
    [InlineData("RuneComposeScreen", "quickMerge", Op.RuneCompose_Fast)]
    [InlineData("RuneScreen", "putOn", Op.RuneWearUp)]
    [InlineData("SeasonModeScreen", "start", Op.SeasonStartGame)]
    [InlineData("SeasonModeScreen-exchange", "good", Op.SeasonActivityGift)]
    [InlineData("SeasonModeScreen-tasks", "claim", Op.SeasonTaskReward)]
    [InlineData("SecretShopScreen", "buy1", Op.BuySecretShopItem)]
    [InlineData("SevenDayScreen", "claimGoal", Op.GetSevenDayAward)]
    [InlineData("SevenDayScreen-days", "claimTarget", Op.GetSevenDayTargetReward)]
    [InlineData("ShopPage", "ten", Op.OpenChest)]
    [InlineData("ShopPage-deals", "deal2", Op.BuyDailyGoods)]
    [InlineData("ShopPage-diamonds", "pack2", Op.BuyGoldGoods)]
    [InlineData("SignInScreen", "claim", Op.SignInGetReward)]
    [InlineData("SkillCollectPage", "whole", Op.GetSkillCollectRewarrd)]
    [InlineData("StageAwardScreen", "getBtnGo", Op.GetChapterReward)]
    [InlineData("TaskScreen", "claim", Op.GetDailyTaskAward)]
    [InlineData("TaskScreen-achievements", "claim", Op.GetAchievemeAward)]
    [InlineData("TimeBoxScreen", "openNow", Op.StageBoxOperate)]
    [InlineData("TreeScreen", "pickAll", Op.GetPetTreeExpReward)]
    [InlineData("TreeScreen", "waterSpirit", Op.PetTreeWater)]
    [InlineData("UnlockedPetCellScreen", "openPlace", Op.OpenPetCell)]
    public void It_is_paid_once_and_there_once_and_the_next_press_is_another(string sample, string button, Op op)
    {
        using var game = GameWorld.Menu(14, has: Audit.Prepare);
        Tour.Find(sample)!.Open();
        game.Live(1.2f);

        var line = new FlakyLine { Loses = op };
        game.Tap(Button(game, button)!);
        game.Until(() => line.Heard(op).Count > 0, 3);
        line.Loses = null;
        Outage.Settle(game);
        Assert.Single(line.Heard(op));

        var audit = new Audit(game);
        if (Button(game, button) is { } again)
            game.Tap(again);
        game.Live(1);
        audit.Close();
    }

    /// <summary>One of that name that a finger could press.</summary>
    private static Node? Button(GameWorld game, string name) => game.World.Scene.Components().OfType<Button>()
        .FirstOrDefault(button => button.usable && button.Node.Name == name && World.Current.Pointer.Top(button.Node.Area!.Place + (button.Node.Area.Low + button.Node.Area.High) / 2)?.Node == button.Node)?.Node;
}
