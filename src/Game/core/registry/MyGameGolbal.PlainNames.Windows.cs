namespace EmberWilds;

// Plain names for what the player has chosen in windows
public static partial class MyGameGolbal
{
    /// <inheritdoc cref="last_click_bag_item"/>
    public static ref CollectObj? ItemOnCard => ref last_click_bag_item;

    /// <summary>The thing on the card of what the player doesn't own.</summary>
    public static ref CollectObj? PreviewedItem => ref last_click_base_item;

    /// <summary>The bag's cell that was clicked last.</summary>
    public static ref UI_BagItem? ChosenCell => ref last_click_bag_item_js;

    /// <summary>The thing that was taken from its card to a bench.</summary>
    public static ref CollectObj? ItemInWork => ref last_op_item;

    /// <summary>What was chosen on the bench to be used up for a pet's break.</summary>
    public static ref List<CollectObj?> PetBreakMaterials => ref Pet_break_m_list;

    /// <inheritdoc cref="Pet_star_up_m_list"/>
    public static ref List<CollectObj> PetStarMaterials => ref Pet_star_up_m_list;

    /// <inheritdoc cref="Stone_break_m_list"/>
    public static ref List<CollectObj> StoneStarMaterials => ref Stone_break_m_list;

    /// <inheritdoc cref="Core_break_m_list"/>
    public static ref List<CollectObj> CoreStarMaterials => ref Core_break_m_list;

    /// <inheritdoc cref="cur_active_quest_root"/>
    public static ref ActiveQuestObj? ChosenSpecialQuest => ref cur_active_quest_root;

    /// <summary>The reward of a daily quest waits.</summary>
    public static ref bool HasDailyQuestReward => ref Quest_has_new_over_one;

    /// <summary>Survivors are back from a mission with its reward.</summary>
    public static ref bool HasMissionReward => ref Survior_Quest_has_new_over_one;

    /// <summary>Every key of this player's save begins with it.</summary>
    public static ref string SavePrefix => ref save_local_key;

    /// <summary>The marked row among the things that speed work up. The other lists have their marked rows here, too.</summary>
    public static ref UI_TimerItem? ChosenSpeedUp => ref last_click_timer_item_js;

    /// <inheritdoc cref="last_click_bodyTool_item_js"/>
    public static ref UI_BodyToolItem? ChosenBodyTool => ref last_click_bodyTool_item_js;

    /// <inheritdoc cref="last_click_pet_item_js"/>
    public static ref UI_PetItem? ChosenPet => ref last_click_pet_item_js;

    /// <summary>The marked row in the list from which the pet centre takes a pet.</summary>
    public static ref UI_PetItem2? ChosenPetOfPicker => ref last_click_pet_item_2_js;

    /// <inheritdoc cref="last_click_core_item_js"/>
    public static ref UI_CoreItem? ChosenCore => ref last_click_core_item_js;

    /// <inheritdoc cref="last_click_kit_item_js"/>
    public static ref UI_KitItem? ChosenKit => ref last_click_kit_item_js;

    /// <inheritdoc cref="last_click_stone_item_js"/>
    public static ref UI_StoneItem? ChosenStone => ref last_click_stone_item_js;

    /// <inheritdoc cref="last_click_rock_item_js"/>
    public static ref UI_RockItem? ChosenGem => ref last_click_rock_item_js;

    /// <inheritdoc cref="last_click_talent_item_js"/>
    public static ref UI_TalentItem? ChosenTalent => ref last_click_talent_item_js;

    /// <inheritdoc cref="last_click_follower_talent_item_js"/>
    public static ref UI_FollowerTalentItem? ChosenFollowerTalent => ref last_click_follower_talent_item_js;

    /// <inheritdoc cref="last_click_wing_item_js"/>
    public static ref UI_WingItem? ChosenWing => ref last_click_wing_item_js;

    /// <inheritdoc cref="last_click_ji_jia_enhance_item_js"/>
    public static ref UI_Ji_Jia_Enhance_Item? ChosenMechMaterial => ref last_click_ji_jia_enhance_item_js;

    /// <inheritdoc cref="last_click_jijia_maker_item_js"/>
    public static ref UI_JiJiaMakeItem? ChosenMechRecipe => ref last_click_jijia_maker_item_js;

    /// <inheritdoc cref="last_click_wing_maker_item_js"/>
    public static ref UI_WingMakeItem? ChosenWingRecipe => ref last_click_wing_maker_item_js;

    /// <inheritdoc cref="last_click_shop_item_js"/>
    public static ref UI_ShopItem? ChosenShopOffer => ref last_click_shop_item_js;

    /// <inheritdoc cref="last_click_box_shop_item_js"/>
    public static ref UI_BoxShopItem? ChosenBoxTrade => ref last_click_box_shop_item_js;

    /// <inheritdoc cref="last_click_trip_shop_item_js"/>
    public static ref UI_TripShopItem? ChosenMerchantOffer => ref last_click_trip_shop_item_js;

    /// <inheritdoc cref="last_click_chapter_item_js"/>
    public static ref UI_ChapterItem? ChosenChapter => ref last_click_chapter_item_js;

    /// <inheritdoc cref="last_click_make_item_js"/>
    public static ref UI_MakeItem? ChosenRecipe => ref last_click_make_item_js;

    /// <inheritdoc cref="last_click_skin_item_js"/>
    public static ref UI_SkinItem? ChosenShelterSkin => ref last_click_skin_item_js;

    /// <inheritdoc cref="last_click_npc_maker_item_js"/>
    public static ref UI_NpcMakerItem? ChosenCraftsmanJob => ref last_click_npc_maker_item_js;

    /// <inheritdoc cref="last_click_science_item_js"/>
    public static ref UI_ScienceItem? ChosenScience => ref last_click_science_item_js;

    /// <inheritdoc cref="last_click_day7_charge_item_js"/>
    public static ref UI_Day7_Charge_Item? ChosenFirstWeekOffer => ref last_click_day7_charge_item_js;

    /// <inheritdoc cref="last_click_new_year_charge_item_js"/>
    public static ref UI_New_Year_Charge_Item? ChosenNewYearOffer => ref last_click_new_year_charge_item_js;

    /// <inheritdoc cref="last_click_two_day_charge_item_js"/>
    public static ref UI_Two_Day_Charge_Item? ChosenThemeOffer => ref last_click_two_day_charge_item_js;

    /// <inheritdoc cref="last_click_bodo_shop_item_js"/>
    public static ref UI_Bodo_ShopItem? ChosenBodoOffer => ref last_click_bodo_shop_item_js;

    /// <inheritdoc cref="last_click_point_change_item_js"/>
    public static ref UI_PointChangeItem? ChosenSeasonOffer => ref last_click_point_change_item_js;

    /// <inheritdoc cref="last_click_pass_quest_title_js"/>
    public static ref UI_PassQuestTitle? ChosenSeasonWeek => ref last_click_pass_quest_title_js;

    /// <inheritdoc cref="last_click_ying_jiu_shop_item_js"/>
    public static ref UI_YingJiuShopItem? ChosenRescueOffer => ref last_click_ying_jiu_shop_item_js;

    /// <inheritdoc cref="last_click_quest_item_js"/>
    public static ref UI_QuestItem? ChosenDailyQuest => ref last_click_quest_item_js;

    /// <inheritdoc cref="last_click_login_reward_item_js"/>
    public static ref UI_LoginRewardItem? ChosenLoginReward => ref last_click_login_reward_item_js;

    /// <summary>The marked record of the music player.</summary>
    public static ref UI_Mp3_Item? ChosenRecord => ref last_click_mp3_item_js;

    /// <inheritdoc cref="last_click_achieve_item_js"/>
    public static ref UI_AchieveItem? ChosenAchievement => ref last_click_achieve_item_js;

    /// <summary>The marked cell of the collection book.</summary>
    public static ref UI_HonorItem? ChosenBookCell => ref last_click_honor_item_js;

    /// <inheritdoc cref="last_click_survior_quest_item_js"/>
    public static ref UI_SurviorQuestItem? ChosenMissionRow => ref last_click_survior_quest_item_js;

    /// <inheritdoc cref="last_click_survior_quest_speed_up_js"/>
    public static ref UI_SurviorQuestItem? MissionRowToSpeedUp => ref last_click_survior_quest_speed_up_js;

    /// <inheritdoc cref="last_click_mail_item_js"/>
    public static ref UI_MailItem? ChosenLetter => ref last_click_mail_item_js;

    /// <inheritdoc cref="last_click_guild_chapter_item_js"/>
    public static ref UI_GuildChapterItem? ChosenGuildChapter => ref last_click_guild_chapter_item_js;

    /// <inheritdoc cref="last_click_guild_salary_item_js"/>
    public static ref UI_GuildSalaryItem? ChosenSalaryDay => ref last_click_guild_salary_item_js;

    /// <inheritdoc cref="last_click_guild_shop_item_js"/>
    public static ref UI_Guild_ShopItem? ChosenGuildOffer => ref last_click_guild_shop_item_js;

    /// <inheritdoc cref="last_click_guild_skill_item_js"/>
    public static ref UI_GuildSkillItem? ChosenGuildSkill => ref last_click_guild_skill_item_js;

    /// <summary>The marked press of the guild's recycling.</summary>
    public static ref UI_GuildRecyclingItem? ChosenPress => ref last_click_guild_recycling_item_js;

    /// <inheritdoc cref="last_click_speed_chapter_item_js"/>
    public static ref UI_SpeedChater? ChosenArcheryCourse => ref last_click_speed_chapter_item_js;

    /// <inheritdoc cref="last_click_server_left_item_js"/>
    public static ref UI_ServerLeftItem? ChosenServerTab => ref last_click_server_left_item_js;

    /// <summary>The rare survivors whom the player has met, by the names of their objects: "people_marlo|people_heng_heng".</summary>
    public static ref string SpecialSurvivorNames => ref my_s_survivor_info_str;

    /// <summary>The rare survivors whom the player has met whose shelter is visited, by the names of their objects.</summary>
    public static ref string HostsSpecialSurvivorNames => ref other_player_s_survivor_info_str;

    /// <inheritdoc cref="other_player_base_city_name"/>
    public static ref string HostsName => ref other_player_base_city_name;

    /// <summary>How the things of the shelter look that he visits, by <see cref="SkinGroup"/>.</summary>
    public static ref Dictionary<int, int> HostsSkins => ref other_player_skin_info_dict;

    /// <inheritdoc cref="other_player_show_pet_key_list"/>
    public static ref List<string> HostsPets => ref other_player_show_pet_key_list;

    /// <summary>From 0.</summary>
    public static ref int BodyToolSlotToFill => ref last_choose_body_tool_idx;

    /// <summary>From 0.</summary>
    public static ref int KitSlotToFill => ref last_choose_kit_idx;

    /// <summary>From 0.</summary>
    public static ref int GemSocketToFill => ref last_click_bag_item_rock_idx;

    /// <summary>The socket for accessories that is being filled: 1 or 2.</summary>
    public static ref int StoneSocketToFill => ref cur_op_stone_for_idx;

    /// <summary>The guild's chapter whose reward is shown; -1 = none yet.</summary>
    public static ref int ShownGuildReward => ref last_click_guild_chapter_reward_idx;

    /// <inheritdoc cref="cur_active_quest_idx"/>
    public static ref int ChosenSpecialQuestIdx => ref cur_active_quest_idx;

    /// <summary>The fitted core whose card was opened last.</summary>
    public static ref CollectObj? FittedCoreOnCard => ref last_click_core_item;

    /// <summary>All windows of the guild's house.</summary>
    public static ref V_Gameing_UI_Guild_Sys GuildWindows => ref vGameingGuildUIRoot;

    /// <inheritdoc cref="vGameAdventureUIRoot"/>
    public static ref V_Game_Adventure_UI? AdventureGameWindow => ref vGameAdventureUIRoot;

    /// <inheritdoc cref="vGameJewelUIRoot"/>
    public static ref V_Game_Jewel_UI? JewelGameWindow => ref vGameJewelUIRoot;

    /// <inheritdoc cref="vGame2048UIRoot"/>
    public static ref V_Game_2048_UI? NumberGameWindow => ref vGame2048UIRoot;

    /// <inheritdoc cref="vGameSpaceUIRoot"/>
    public static ref V_Game_Space_UI? SpaceGameWindow => ref vGameSpaceUIRoot;

    /// <inheritdoc cref="vActivityHuntingUI"/>
    public static ref V_Activity_Hunting_UI? HuntingContestWindow => ref vActivityHuntingUI;

    /// <summary>The milestones of one mode, which the person hands out who knows the mode best.</summary>
    public static ref V_Npc_Quest_UI? MilestonesWindow => ref vNpcQuestUI;

    /// <inheritdoc cref="vGameingAutoSellActivityUIRoot"/>
    public static ref V_Activity_AutoSell_UI? VendingMachineWindow => ref vGameingAutoSellActivityUIRoot;

    /// <summary>Thirty days of gifts for logging in, and a newcomer's nine gifts.</summary>
    public static ref V_Gameing_UI_Activity_About? LoginGiftWindows => ref vGameingActivityAboutUIRoot;

    /// <inheritdoc cref="vGameingHolidayActivityUIRoot"/>
    public static ref V_Activity_Holiday_UI? HolidayWindow => ref vGameingHolidayActivityUIRoot;

    /// <inheritdoc cref="vGameingBlessingActivityUIRoot"/>
    public static ref V_Activity_Blessing_UI? BlessingWindow => ref vGameingBlessingActivityUIRoot;

    /// <inheritdoc cref="popUp_Live_Bag_UI"/>
    public static ref PopUp_Live_Bag_UI? SurvivalBagWindow => ref popUp_Live_Bag_UI;

    /// <inheritdoc cref="popUp_Live_Chapter_UI"/>
    public static ref PopUp_Live_Chapter_UI? SurvivalIslandsWindow => ref popUp_Live_Chapter_UI;

    /// <summary>The supplies for which all players of a zone sign up.</summary>
    public static ref V_WholeSupplies_UI? ZoneSuppliesWindow => ref vWholeSupplies;

    /// <summary>Lines of text that run across the screen.</summary>
    public static ref V_Barrage_UI? RunningLines => ref vBarrageUI;

    /// <inheritdoc cref="v_New_Year_Quest_UI"/>
    public static ref V_New_Year_Quest_UI? NewYearWindow => ref v_New_Year_Quest_UI;

    /// <summary>Of the shelter's machine that makes electronic parts.</summary>
    public static ref V_M12_Build? ElectronicsWindow => ref v_M12_Build;

    /// <summary>The strip in which one notice at a time runs.</summary>
    public static ref V_Gameing_UI_Notice? Ticker => ref v_Gameing_UI_Notice;

    /// <inheritdoc cref="v_Fun_Rank_UI"/>
    public static ref V_Fun_Rank_UI? OneDayContestWindow => ref v_Fun_Rank_UI;

    /// <summary>The player shares a picture there.</summary>
    public static ref V_Share_Sys_UI? SharingWindow => ref v_Share_Sys_UI;

    /// <summary>Hides the screen while a map begins.</summary>
    public static ref Image? BlackCover => ref gameStartBlack;

    /// <inheritdoc cref="gameStartBlackTween"/>
    public static ref AttachedTween? BlackCoverFade => ref gameStartBlackTween;

    /// <summary>The numbers over whoever is hit.</summary>
    public static ref UltimateTextDamageManager? FloatingNumbers => ref ultimateTextDamageManager;

    /// <summary>A reward waits in the gold board's group for skins.</summary>
    public static ref bool HasGoldRewardForSkins => ref Gold_Quest_has_new_over_1;

    /// <summary>A reward waits in the gold board's group for pets.</summary>
    public static ref bool HasGoldRewardForPets => ref Gold_Quest_has_new_over_2;

    /// <summary>A reward waits in the gold board's group for craftsmen.</summary>
    public static ref bool HasGoldRewardForCraftsmen => ref Gold_Quest_has_new_over_3;

    /// <summary>A reward waits in the gold board's group for gems.</summary>
    public static ref bool HasGoldRewardForGems => ref Gold_Quest_has_new_over_4;

    /// <summary>A reward waits in the gold board's group for kits.</summary>
    public static ref bool HasGoldRewardForKits => ref Gold_Quest_has_new_over_6;

    /// <summary>A reward waits in the gold board's group for cores.</summary>
    public static ref bool HasGoldRewardForCores => ref Gold_Quest_has_new_over_7;

    /// <summary>A reward waits in the gold board's group for mechs.</summary>
    public static ref bool HasGoldRewardForMechs => ref Gold_Quest_has_new_over_8;

    /// <summary>A reward waits in the gold board's group for wings.</summary>
    public static ref bool HasGoldRewardForWings => ref Gold_Quest_has_new_over_9;
}
