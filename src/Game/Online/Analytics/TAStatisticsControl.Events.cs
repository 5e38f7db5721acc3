/*
 * Turns calls from the game into named analytics events. A method fixes the event's name and keys
 * and hands the pairs to Track, or to TrackAd for the click and the end of an ad; lists pass
 * through Maps first. The C# type of an argument decides its form in the report: int and float
 * become numbers, string stays text, DateTime is formatted. Renaming a parameter therefore changes
 * no report, while changing its type or a quoted name does. Nothing is kept or checked here, so
 * callers answer for correct values and for reporting once.
 */
namespace Tovik.Game;

// The table of events. Names and their spelling are what the reports are built on.
public sealed partial class TAStatisticsControl
{
    /// <summary>
    /// Sends no pairs: the event itself is the whole message.
    /// </summary>
    public void DoStatistics_OpenApp() => Track("open_app");

    /// <summary>
    /// The time is taken at the call, so this must run at the moment of registering, not later.
    /// </summary>
    public void DoStatistics_Register(string id) => Track("openid_register", ("register_time", Now), ("register_id", id));

    /// <summary>
    /// The number goes out as out_duration, while logout uses the key online_time for its own.
    /// </summary>
    public void DoStatistics_LogIn(DateTime last_out_time, int online_time) =>
        Track("login", ("last_out_time", last_out_time), ("out_duration", online_time));

    /// <summary>
    /// The flag goes out as the text TRUE or FALSE. Passing the bool itself would make it a JSON
    /// true or false, as is_first_pay is.
    /// </summary>
    public void DoStatistics_LogOut(int online_time, string sceneId, bool isAd) =>
        Track("logout", ("online_time", online_time), ("logout_scene", sceneId), ("is_ad", isAd ? "TRUE" : "FALSE"));

    /// <summary>
    /// The version is text, so 1.10 keeps its last zero; only the time is a number.
    /// </summary>
    public void DoStatistics_HotUpdate(string hot_version, int hot_water_time, string hot_water_result, string hot_water_name) =>
        Track("hot_water", ("hot_version", hot_version), ("hot_water_time", hot_water_time), ("hot_water_result", hot_water_result),
            ("hot_water_name", hot_water_name));

    /// <summary>
    /// Whether the stage really is the first is for the caller to check, as a second call sends a
    /// second event.
    /// </summary>
    public void DoStatistics_FirstStage(string id) => Track("open_stage", ("open_stage_id", id));

    public void DoStatistics_RoleLevelUp(int level_up_time, int level_up_new) =>
        Track("level_up", ("level_up_time", level_up_time), ("level_up_new", level_up_new));

    public void DoStatistics_FirstGiftReceive(string firstgift_id) => Track("firstgift_receive", ("firstgift_id", firstgift_id));

    public void DoStatistics_MonthCardActive(string monthpass_id, string monthpass_scene) =>
        Track("monthpass_activate", ("monthpass_id", monthpass_id), ("monthpass_scene", monthpass_scene));

    public void DoStatistics_FoundationActive(string pass_id) => Track("foundation_activate", ("pass_id", pass_id));

    /// <summary>
    /// Other currencies are dropped without a report, so callers may pass any type. Gold that falls
    /// by 50 to 200 goes out as gold_change with -50 and 200.
    /// </summary>
    public void DoStatistics_CurrencyChange(Enums.CurrencyType type, int change_val, int new_val, string scene_id)
    {
        if (type is Enums.CurrencyType.Diamond or Enums.CurrencyType.Gold)
            DoStatistics_CurrencyChange(type == Enums.CurrencyType.Diamond ? "diamond_change" : "gold_change", change_val, new_val, scene_id);
    }

    /// <summary>
    /// Chosen when the first argument is a string. It sends whatever event name it is given,
    /// without the filter of the overload above.
    /// </summary>
    public void DoStatistics_CurrencyChange(string eventName, int change_val, int new_val, string scene_id) =>
        Track(eventName, ("change_val", change_val), ("new_val", new_val), ("scene_id", scene_id));

    /// <summary>
    /// The event is called strength_change, so a search of the reports for pow finds nothing. Its
    /// three keys are those of the currency events.
    /// </summary>
    public void DoStatistics_PowChange(int change_val, int new_val, string scene_id) =>
        Track("strength_change", ("change_val", change_val), ("new_val", new_val), ("scene_id", scene_id));

    public void DoStatistics_RoleExpChange(int change_val, int new_val, string scene_id) =>
        Track("exp_change", ("change_val", change_val), ("new_val", new_val), ("scene_id", scene_id));

    /// <summary>
    /// Pet pieces are reported as essence_change, without an id of the pet.
    /// </summary>
    public void DoStatistics_PetPieceChange(int change_val, int new_val, string scene_id) =>
        Track("essence_change", ("change_val", change_val), ("new_val", new_val), ("scene_id", scene_id));

    /// <summary>
    /// One event serves the different coupons, and scroll_id tells them apart.
    /// </summary>
    public void DoStatistics_CouponChange(string scroll_id, int change_val, int new_val, string scene_id) =>
        Track("scroll_change", ("scroll_id", scroll_id), ("change_val", change_val), ("new_val", new_val), ("scene_id", scene_id));

    public void DoStatistics_BoxKeyChange(string key_id, int change_val, int new_val, string scene_id) =>
        Track("boxkey_change", ("key_id", key_id), ("change_val", change_val), ("new_val", new_val), ("scene_id", scene_id));

    /// <summary>
    /// The parameter key_id goes out as piece_id here, as relics_piece_id for relics and as
    /// resource_id for scarce resources.
    /// </summary>
    public void DoStatistics_HeroChange(string key_id, int change_val, int new_val, string scene_id) =>
        Track("hero_piece", ("piece_id", key_id), ("change_val", change_val), ("new_val", new_val), ("scene_id", scene_id));

    public void DoStatistics_RelicsChange(string key_id, int change_val, int new_val, string scene_id) =>
        Track("relics_piece", ("relics_piece_id", key_id), ("change_val", change_val), ("new_val", new_val), ("scene_id", scene_id));

    /// <summary>
    /// The capital R belongs to the name of the event.
    /// </summary>
    public void DoStatistics_ScarceResourceChange(string key_id, int change_val, int new_val, string scene_id) =>
        Track("Resource_change", ("resource_id", key_id), ("change_val", change_val), ("new_val", new_val), ("scene_id", scene_id));

    /// <summary>
    /// Days and task are text, while the activity points are a number.
    /// </summary>
    public void DoStatistics_SevenDayAward_Normal(string now_day, string task_day, string task_id, int sevenday_active) =>
        Track("sevenday_work", ("now_day", now_day), ("task_day", task_day), ("task_id", task_id), ("sevenday_active", sevenday_active));

    public void DoStatistics_SevenDayAward_Score(string reward_id, int sevenday_active) =>
        Track("sevenday_reward", ("reward_id", reward_id), ("sevenday_active", sevenday_active));

    public void DoStatistics_SevenDayTargetTask(string sevenday_target_id, string now_day) =>
        Track("sevenday_target", ("sevenday_target_id", sevenday_target_id), ("now_day", now_day));

    /// <summary>
    /// The caller gives the time of opening, so it may lie before the call. Registration takes its
    /// own time instead.
    /// </summary>
    public void DoStatistics_OpenSystem(string system_name, DateTime open_time) =>
        Track("open_system", ("system_name", system_name), ("open_time", open_time));

    public void DoStatistics_OverGuideStep(string guide_step, int guide_id) =>
        Track("guide_completed", ("guide_step", guide_step), ("guide_id", guide_id));

    /// <summary>
    /// The cost is a float and can hold a price such as 0.99; the goods are counted in whole
    /// numbers.
    /// </summary>
    public void DoStatistics_StoreBuy(string store_type, string goods_id, int goods_num, string cost_id, float cost_num) =>
        Track("store_buy", ("store_type", store_type), ("goods_id", goods_id), ("goods_num", goods_num), ("cost_id", cost_id),
            ("cost_num", cost_num));

    /// <summary>
    /// Maps gets one key for each of the two fields of an entry, so the keys must stand in the
    /// order in which the caller fills the Prop.
    /// </summary>
    public void DoStatistics_BoxBuy(string box_type, string box_id,
        int box_num, string box_open_type, List<ObjectArray.Prop<string, string>> equipment_gain) =>
        Track("buy_box", ("box_type", box_type), ("box_id", box_id), ("box_num", box_num), ("box_open_type", box_open_type),
            ("equipment_gain", Maps(equipment_gain, "type", "id")));

    /// <summary>
    /// Level, time and health are text here too, so a caller formats its numbers first. The quoted
    /// names go out spelled as they stand.
    /// </summary>
    public void DoStatistics_FirstFight(string frist_level_stage, string frist_level_time, string frist_level_lv, string frist_level_hp) =>
        Track("frist_level", ("frist_level_stage", frist_level_stage), ("frist_level_time", frist_level_time),
            ("frist_level_lv", frist_level_lv), ("frist_level_hp", frist_level_hp));

    /// <summary>
    /// Seven of the nine parameters are strings, so two arguments in the wrong order still compile.
    /// The fight_id comes back in level_lvup, level_end and level_report, and has to be the same
    /// there to join them.
    /// </summary>
    public void DoStatistics_MainChapterStart(int chapter_id, string hero_use_id, string fight_id, int talent_num,
        string equipment_qua, string equipment_lv, string fight_type, string try_eqpt_id, string pet_deploy_id) =>
        Track("level_start", ("chapter_id", chapter_id), ("hero_use_id", hero_use_id), ("fight_type", fight_type), ("fight_id", fight_id),
            ("talent_num", talent_num), ("equipment_qua", equipment_qua), ("equipment_lv", equipment_lv), ("try_eqpt_id", try_eqpt_id),
            ("pet_deploy_id", pet_deploy_id));

    /// <summary>
    /// An entry has three fields and so three keys; lv and time are ints, the id is text.
    /// </summary>
    public void DoStatistics_SkillSelect_Result(int chapter_id, string fight_id,
        string total_lv, List<ObjectArray.Prop<int, int, string>> skillList, string fight_type) =>
        Track("level_lvup", ("chapter_id", chapter_id), ("fight_type", fight_type), ("fight_id", fight_id), ("total_lv", total_lv),
            ("skillchoice_list", Maps(skillList, "lv", "time", "id")));

    /// <summary>
    /// The equipment isn't sent again; it is found through the fight_id in level_start. The pairs
    /// go by name, so their order may differ from that of the parameters.
    /// </summary>
    public void DoStatistics_MainChapterEnd(int chapter_id, string hero_use_id, string fight_id, string result, int times, string is_resurrection,
        string level_num, int talent_num, int kill_num, string fight_type, string try_eqpt_id, string pet_deploy_id, string damage_value) =>
        Track("level_end", ("chapter_id", chapter_id), ("hero_use_id", hero_use_id), ("fight_type", fight_type), ("fight_id", fight_id),
            ("result", result), ("times", times), ("is_resurrection", is_resurrection), ("level_num", level_num), ("talent_num", talent_num),
            ("kill_num", kill_num), ("try_eqpt_id", try_eqpt_id), ("pet_deploy_id", pet_deploy_id), ("damage_value", damage_value));

    /// <summary>
    /// Holds no chapter: the fight_id alone leads to it.
    /// </summary>
    public void DoStatistics_ResultReport(string fight_id, string report_result, string report_num, string fight_type) =>
        Track("level_report", ("fight_id", fight_id), ("report_result", report_result), ("report_num", report_num), ("fight_type", fight_type));

    public void DoStatistics_BoxStageStarReward(string boxstage_reward_id) => Track("boxstage_reward", ("boxstage_reward_id", boxstage_reward_id));

    public void DoStatistics_BoxStageGetBox(List<ObjectArray.Prop<string, string>> boxList) =>
        Track("boxstage_boxget", ("boxstage_get", Maps(boxList, "type", "id")));

    /// <summary>
    /// The list has the same type as in boxstage_boxget, but its fields are id and num here, not
    /// type and id. The compiler can't tell the two apart.
    /// </summary>
    public void DoStatistics_BoxStageBoxOpen(string boxstage_box_id, string boxstage_box_opentype, List<ObjectArray.Prop<string, string>> boxList) =>
        Track("boxstage_boxopen", ("boxstage_box_id", boxstage_box_id), ("boxstage_box_opentype", boxstage_box_opentype),
            ("boxitems_open", Maps(boxList, "id", "num")));

    public void DoStatistics_BoxStageSweep(string sweep_type, string sweep_stageid) =>
        Track("boxstage_sweep", ("sweep_type", sweep_type), ("sweep_stageid", sweep_stageid));

    /// <summary>
    /// The number is text, unlike the counts in buy_box.
    /// </summary>
    public void DoStatistics_OpenBoxActivity(string activity_open_type, string activity_num_new) =>
        Track("boxactivity_daily_open", ("activity_open_type", activity_open_type), ("activity_num_new", activity_num_new));

    public void DoStatistics_OpenPayBoxActivity(string activity_box_id) => Track("boxactivity_pay_open", ("activity_box_id", activity_box_id));

    public void DoStatistics_GetActivityBoxReward(string activity_reward_id) =>
        Track("boxactivity_reward", ("activity_reward_id", activity_reward_id));

    /// <summary>
    /// Shares its name with the method above but sends turntable_buy. A second argument thus
    /// changes the event, not just its content.
    /// </summary>
    public void DoStatistics_GetActivityBoxReward(string turntable_type, string turntable_num) =>
        Track("turntable_buy", ("turntable_type", turntable_type), ("turntable_num", turntable_num));

    public void DoStatistics_PayRankingBoxReward() => Track("payranking_box");

    public void DoStatistics_VipLevelUp(string vip_lv_new) => Track("vip_up", ("vip_lv_new", vip_lv_new));

    /// <summary>
    /// The level has its own key in each VIP event: vip_lv here, vip_lv_new on a rise and
    /// vip_lv_panel on the way to the shop.
    /// </summary>
    public void DoStatistics_VipRewardGet(string vip_lv, string vip_reward_type) =>
        Track("vip_reward", ("vip_lv", vip_lv), ("vip_reward_type", vip_reward_type));

    public void DoStatistics_VipGoPay(string vip_lv_panel) => Track("vip_tobuy_click", ("vip_lv_panel", vip_lv_panel));

    public void DoStatistics_EggEnergy(string energy_stage) => Track("egg_energy", ("energy_stage", energy_stage));

    public void DoStatistics_EggOpen(string get_pet) => Track("egg_open", ("get_pet", get_pet));

    public void DoStatistics_GoldEquipmentExchange(string exchange_itemid) => Track("eqpt_exchange", ("exchange_itemid", exchange_itemid));

    /// <summary>
    /// The key is try_eqptid here, but try_eqpt_id in level_start and level_end.
    /// </summary>
    public void DoStatistics_GoldEquipmentTry(string try_eqptid) => Track("eqpt_try", ("try_eqptid", try_eqptid));

    public void DoStatistics_Raffle(string raffle_type, string raffle_cost, string raffle_get, string raffle_num) =>
        Track("raffle_buy", ("raffle_type", raffle_type), ("raffle_cost", raffle_cost), ("raffle_get", raffle_get), ("raffle_num", raffle_num));

    /// <summary>
    /// Four strings in a row, with round and round_num close in name: the compiler won't notice a
    /// swap.
    /// </summary>
    public void DoStatistics_NewRaffleClick(string newraffle_round, string newraffle_type, string newraffle_round_num, string newraffle_num) =>
        Track("newraffle_buy", ("newraffle_round", newraffle_round), ("newraffle_type", newraffle_type),
            ("newraffle_round_num", newraffle_round_num), ("newraffle_num", newraffle_num));

    /// <summary>
    /// The round must be written as in newraffle_buy if tasks and draws are to be compared by it.
    /// </summary>
    public void DoStatistics_NewRaffleTaskReward(string newraffle_task_id, string newraffle_round) =>
        Track("newraffle_task", ("newraffle_task_id", newraffle_task_id), ("newraffle_round", newraffle_round));

    public void DoStatistics_TalentLevelUp(string talent_id) => Track("talent_up", ("talent_id", talent_id));

    /// <summary>
    /// The time is in seconds. OfflineDlg sends type 1 with the seconds claimed; QuickEarningTip
    /// sends 3 for a video and 2 for stamina, both with the fixed span of the quick earnings.
    /// </summary>
    public void DoStatistics_OffLine(string offline_type, int offline_time) =>
        Track("offline_gain", ("offline_type", offline_type), ("offline_time", offline_time));

    public void DoStatistics_ChapterAwardGet(string stagereward_id) => Track("stagereward", ("stagereward_id", stagereward_id));

    /// <summary>
    /// The change is a number and the new level is text: five levels up to 12 go out as 5 and "12".
    /// </summary>
    public void DoStatistics_EquipmentLevelUp(int change_lv, string new_lv) => Track("equipment_lvup", ("change_lv", change_lv), ("new_lv", new_lv));

    public void DoStatistics_EquipmentDecompose(string equipment_id, string lv_now) =>
        Track("equipment_lvrevert", ("equipment_id", equipment_id), ("lv_now", lv_now));

    /// <summary>
    /// The keys are qua and id, as in pet_compose, so the quality has to come first in the Prop.
    /// </summary>
    public void DoStatistics_EquipmentCompose(List<ObjectArray.Prop<string, string>> equipment_list) =>
        Track("equipment_compose", ("equipment_list", Maps(equipment_list, "qua", "id")));

    /// <summary>
    /// The request is spelled advertisement, the click and the end advertisment; a search for one
    /// form misses the other.
    /// </summary>
    public void DoStatistics_ADShow(string ad_id, string ad_positon) => Track("advertisement_request", ("ad_id", ad_id), ("ad_positon", ad_positon));

    /// <summary>
    /// Click and end share TrackAd, so a change there reaches both events. The caller supplies the
    /// time.
    /// </summary>
    public void DoStatistics_ADClick(string ad_id, string ad_positon, DateTime time) => TrackAd("advertisment_click", ad_id, ad_positon, time);

    public void DoStatistics_ADFinish(string ad_id, string ad_positon, DateTime time) => TrackAd("advertisment_end", ad_id, ad_positon, time);

    /// <summary>
    /// Begins the trail of an order. Success and failure repeat these six properties, and the
    /// order_id must stay the same to join them.
    /// </summary>
    public void DoStatistics_OrderStart(string order_id, string currency_type, float pay_amount,
        int payment_id, bool is_first_pay, string pay_method) =>
        Track("order_init", ("order_id", order_id), ("currency_type", currency_type), ("pay_amount", pay_amount), ("payment_id", payment_id),
            ("is_first_pay", is_first_pay), ("pay_method", pay_method));

    /// <summary>
    /// Adds google_order_id to the six properties of order_init.
    /// </summary>
    public void DoStatistics_OrderSuccess(string order_id, string currency_type, float pay_amount,
        int payment_id, bool is_first_pay, string pay_method, string google_order_id) =>
        Track("payment", ("order_id", order_id), ("currency_type", currency_type), ("pay_amount", pay_amount), ("payment_id", payment_id),
            ("is_first_pay", is_first_pay), ("pay_method", pay_method), ("google_order_id", google_order_id));

    /// <summary>
    /// Adds fail_reason instead, which is free text from the caller.
    /// </summary>
    public void DoStatistics_OrderFail(string order_id, string currency_type, float pay_amount,
        int payment_id, bool is_first_pay, string pay_method, string fail_reason) =>
        Track("payment_fail", ("order_id", order_id), ("currency_type", currency_type), ("pay_amount", pay_amount), ("payment_id", payment_id),
            ("is_first_pay", is_first_pay), ("pay_method", pay_method), ("fail_reason", fail_reason));

    /// <summary>
    /// Sends common_panel_show, not panel_open as the method below does, though both carry just a
    /// panel_id.
    /// </summary>
    public void DoStatistics_WindowOrButtonClick(string panel_id) => Track("common_panel_show", ("panel_id", panel_id));

    public void DoStatistics_WindowShow(string panel_id) => Track("panel_open", ("panel_id", panel_id));

    /// <summary>
    /// The parameters are renamed on the way: taskId becomes dailytask_id and totalScoreNum becomes
    /// daily_active.
    /// </summary>
    public void DoStatistics_GetDayTaskAwardClick(string taskId, int totalScoreNum) =>
        Track("daily_work", ("dailytask_id", taskId), ("daily_active", totalScoreNum));

    public void DoStatistics_GetDayTaskScoreAwardClick(string rewarId) => Track("daily_reward", ("dailyreward_id", rewarId));

    public void DoStatistics_GetAchievementAwardClick(string taskId) => Track("achievement_work", ("achievement_id", taskId));

    public void DoStatistics_GetChallengeAward(string challenge_id) => Track("challenge_reward", ("challenge_id", challenge_id));

    public void DoStatistics_BuyNormalGift(string giftId) => Track("gift_buy", ("gift_id", giftId));

    /// <summary>
    /// Only the stage goes out, so this event alone doesn't tell which gift it was.
    /// </summary>
    public void DoStatistics_NormalGiftRecordAward(string gift_stage) => Track("gift_reward", ("gift_stage", gift_stage));

    /// <summary>
    /// A full bank is reported as piggybank_get and its purchase as piggybank_buy, with the same
    /// key.
    /// </summary>
    public void DoStatistics_PiggyBankFull(string piggybank_id) => Track("piggybank_get", ("piggybank_id", piggybank_id));

    public void DoStatistics_BuyPiggyBank(string piggybank_id) => Track("piggybank_buy", ("piggybank_id", piggybank_id));

    public void DoStatistics_GetSignInAward(string signin_id) => Track("signin", ("signin_id", signin_id));

    public void DoStatistics_ErrorCode(string error_id) => Track("error_appear", ("error_id", error_id));

    public void DoStatistics_PetLevelUp(string pet_id, string pet_new_lv) => Track("pet_lvup", ("pet_id", pet_id), ("pet_new_lv", pet_new_lv));

    /// <summary>
    /// Sends pet_lvrevert. The event called pet_resetting comes from DoStatistics_PetReflining.
    /// </summary>
    public void DoStatistics_PetResetting(string pet_id) => Track("pet_lvrevert", ("pet_id", pet_id));

    public void DoStatistics_PetCompose(List<ObjectArray.Prop<string, string>> list) => Track("pet_compose", ("pet_list", Maps(list, "qua", "id")));

    /// <summary>
    /// The numbers of skills and locks are text, so the caller formats them.
    /// </summary>
    public void DoStatistics_PetReflining(string pet_id, string skill_num, string locked_num, string resetting_result) =>
        Track("pet_resetting", ("pet_id", pet_id), ("skill_num", skill_num), ("locked_num", locked_num),
            ("resetting_result", resetting_result));

    /// <summary>
    /// The level-up flag is a string, so its spelling is up to the caller and should be the same at
    /// each call.
    /// </summary>
    public void DoStatistics_TreeReward(string tree_exp_way, string today_times, string tree_is_lvup) =>
        Track("tree_exp", ("tree_exp_way", tree_exp_way), ("today_times", today_times), ("tree_is_lvup", tree_is_lvup));

    public void DoStatistics_HeroUnlock(string hero_id) => Track("hero_unlock", ("hero_id", hero_id));

    /// <summary>
    /// Takes the same mix as equipment_lvup, a number for the change and text for the new level,
    /// while pet_lvup sends the new level only.
    /// </summary>
    public void DoStatistics_HeroLevelUp(string hero_id, int change_lv, string new_lv) =>
        Track("hero_lvup", ("hero_id", hero_id), ("change_lv", change_lv), ("new_lv", new_lv));

    public void DoStatistics_HeroGradeUp(string hero_id, string new_grade) => Track("hero_promote", ("hero_id", hero_id), ("new_grade", new_grade));

    public void DoStatistics_HeroSkinUnlock(string skin_id) => Track("skin_unlock", ("skin_id", skin_id));
}
