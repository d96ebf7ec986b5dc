/*
 * Remembers what the player picked last in the game's lists, shops and cards, so that the code
 * that carries out an action can find its target without being handed it. Most fields hold a row
 * of the user interface, some hold the item itself as a CollectObj, and the int fields hold the
 * slot or socket to fill. Code that handles the pick has to write the field before the action
 * reads it. The fields are independent: a new pick in one list clears no other. Ref properties are
 * second names for the same storage.
 */
namespace EmberWilds;

public static partial class MyGameGolbal
{
    /// <summary>
    /// The cell, not the item in it. The item on the opened card is kept apart in
    /// last_click_bag_item, and setting one doesn't update the other.
    /// </summary>
    public static UI_BagItem? last_click_bag_item_js;

    /// <summary>
    /// Returns the field by reference, so assigning null to ChosenCell empties
    /// last_click_bag_item_js. A plain local copy, by contrast, doesn't follow later picks.
    /// </summary>
    public static ref UI_BagItem? ChosenCell => ref last_click_bag_item_js;

    /// <summary>The marked row among the things that speed work up.</summary>
    public static UI_TimerItem? last_click_timer_item_js;

    /// <inheritdoc cref="last_click_timer_item_js"/>
    public static ref UI_TimerItem? ChosenSpeedUp => ref last_click_timer_item_js;

    /// <summary>
    /// Tells which body tool was picked; last_choose_body_tool_idx tells where it goes. That index
    /// starts at 0, which is also the first slot, so test this row for null to learn whether
    /// anything was picked.
    /// </summary>
    public static UI_BodyToolItem? last_click_bodyTool_item_js;

    public static ref UI_BodyToolItem? ChosenBodyTool => ref last_click_bodyTool_item_js;

    /// <summary>
    /// Not shared with the pet centre's list, which has its own row type and its own field,
    /// last_click_pet_item_2_js.
    /// </summary>
    public static UI_PetItem? last_click_pet_item_js;

    public static ref UI_PetItem? ChosenPet => ref last_click_pet_item_js;

    /// <summary>The accessory or core to which the player gives more stars.</summary>
    public static CollectObj? last_op_item;

    /// <inheritdoc cref="last_op_item"/>
    public static ref CollectObj? ItemInWork => ref last_op_item;

    /// <summary>
    /// An item, whereas last_click_core_item_js below is a row of a list. The names differ only in
    /// the ending, but the types keep them from being swapped by mistake.
    /// </summary>
    public static CollectObj? last_click_core_item;

    public static ref CollectObj? FittedCoreOnCard => ref last_click_core_item;

    public static UI_CoreItem? last_click_core_item_js;

    public static ref UI_CoreItem? ChosenCore => ref last_click_core_item_js;

    /// <summary>
    /// Goes with last_choose_kit_idx, which names the slot to fill. The two are set separately, so
    /// keep them in step when either changes.
    /// </summary>
    public static UI_KitItem? last_click_kit_item_js;

    public static ref UI_KitItem? ChosenKit => ref last_click_kit_item_js;

    /// <summary>The marked row among the accessories, which older names call stones.</summary>
    public static UI_StoneItem? last_click_stone_item_js;

    /// <inheritdoc cref="last_click_stone_item_js"/>
    public static ref UI_StoneItem? ChosenStone => ref last_click_stone_item_js;

    /// <summary>The marked row of gems, which older names call rocks.</summary>
    public static UI_RockItem? last_click_rock_item_js;

    /// <inheritdoc cref="last_click_rock_item_js"/>
    public static ref UI_RockItem? ChosenGem => ref last_click_rock_item_js;

    public static UI_TalentItem? last_click_talent_item_js;

    public static ref UI_TalentItem? ChosenTalent => ref last_click_talent_item_js;

    /// <summary>
    /// Kept apart from last_click_talent_item_js, so picking a follower's talent leaves the pick
    /// among the other talents as it was.
    /// </summary>
    public static UI_FollowerTalentItem? last_click_follower_talent_item_js;

    public static ref UI_FollowerTalentItem? ChosenFollowerTalent => ref last_click_follower_talent_item_js;

    public static UI_WingItem? last_click_wing_item_js;

    public static ref UI_WingItem? ChosenWing => ref last_click_wing_item_js;

    /// <summary>The marked row in the list from which the pet centre takes a pet.</summary>
    public static UI_PetItem2? last_click_pet_item_2_js;

    /// <inheritdoc cref="last_click_pet_item_2_js"/>
    public static ref UI_PetItem2? ChosenPetOfPicker => ref last_click_pet_item_2_js;

    public static UI_Ji_Jia_Enhance_Item? last_click_ji_jia_enhance_item_js;

    public static ref UI_Ji_Jia_Enhance_Item? ChosenMechMaterial => ref last_click_ji_jia_enhance_item_js;

    /// <summary>
    /// Has the same type as last_click_wing_item_js but its own storage. The compiler won't notice
    /// if the two are mixed up, and ChosenWing refers to the other one.
    /// </summary>
    public static UI_WingItem? last_click_wing_enhance_item_js;

    public static UI_JiJiaMakeItem? last_click_jijia_maker_item_js;

    public static ref UI_JiJiaMakeItem? ChosenMechRecipe => ref last_click_jijia_maker_item_js;

    public static UI_WingMakeItem? last_click_wing_maker_item_js;

    public static ref UI_WingMakeItem? ChosenWingRecipe => ref last_click_wing_maker_item_js;

    /// <summary>
    /// The shops below each have their own row type and field, so a pick in one shop survives a
    /// visit to another. A buying routine must therefore read the field of its own shop.
    /// </summary>
    public static UI_ShopItem? last_click_shop_item_js;

    public static ref UI_ShopItem? ChosenShopOffer => ref last_click_shop_item_js;

    public static UI_BoxShopItem? last_click_box_shop_item_js;

    public static ref UI_BoxShopItem? ChosenBoxTrade => ref last_click_box_shop_item_js;

    public static UI_TripShopItem? last_click_trip_shop_item_js;

    public static ref UI_TripShopItem? ChosenMerchantOffer => ref last_click_trip_shop_item_js;

    /// <summary>
    /// Has no second name, so readers and writers use the field directly.
    /// </summary>
    public static UI_SupplyItem? last_click_supply_item_js;

    public static UI_ChapterItem? last_click_chapter_item_js;

    public static ref UI_ChapterItem? ChosenChapter => ref last_click_chapter_item_js;

    public static UI_MakeItem? last_click_make_item_js;

    public static ref UI_MakeItem? ChosenRecipe => ref last_click_make_item_js;

    public static UI_SkinItem? last_click_skin_item_js;

    public static ref UI_SkinItem? ChosenShelterSkin => ref last_click_skin_item_js;

    public static UI_NpcMakerItem? last_click_npc_maker_item_js;

    public static ref UI_NpcMakerItem? ChosenCraftsmanJob => ref last_click_npc_maker_item_js;

    public static UI_ScienceItem? last_click_science_item_js;

    public static ref UI_ScienceItem? ChosenScience => ref last_click_science_item_js;

    /// <summary>
    /// The special offers have a field each as well. Null means that nothing has been picked in
    /// this list since the program started or since the field was last cleared.
    /// </summary>
    public static UI_Day7_Charge_Item? last_click_day7_charge_item_js;

    public static ref UI_Day7_Charge_Item? ChosenFirstWeekOffer => ref last_click_day7_charge_item_js;

    public static UI_New_Year_Charge_Item? last_click_new_year_charge_item_js;

    public static ref UI_New_Year_Charge_Item? ChosenNewYearOffer => ref last_click_new_year_charge_item_js;

    public static UI_Two_Day_Charge_Item? last_click_two_day_charge_item_js;

    public static ref UI_Two_Day_Charge_Item? ChosenThemeOffer => ref last_click_two_day_charge_item_js;

    public static UI_Bodo_ShopItem? last_click_bodo_shop_item_js;

    public static ref UI_Bodo_ShopItem? ChosenBodoOffer => ref last_click_bodo_shop_item_js;

    public static UI_PointChangeItem? last_click_point_change_item_js;

    public static ref UI_PointChangeItem? ChosenSeasonOffer => ref last_click_point_change_item_js;

    /// <summary>
    /// A title row rather than a quest; a picked daily quest is held in last_click_quest_item_js.
    /// </summary>
    public static UI_PassQuestTitle? last_click_pass_quest_title_js;

    public static ref UI_PassQuestTitle? ChosenSeasonWeek => ref last_click_pass_quest_title_js;

    public static UI_YingJiuShopItem? last_click_ying_jiu_shop_item_js;

    public static ref UI_YingJiuShopItem? ChosenRescueOffer => ref last_click_ying_jiu_shop_item_js;

    public static UI_QuestItem? last_click_quest_item_js;

    public static ref UI_QuestItem? ChosenDailyQuest => ref last_click_quest_item_js;

    public static UI_LoginRewardItem? last_click_login_reward_item_js;

    public static ref UI_LoginRewardItem? ChosenLoginReward => ref last_click_login_reward_item_js;

    public static UI_Mp3_Item? last_click_mp3_item_js;

    public static ref UI_Mp3_Item? ChosenRecord => ref last_click_mp3_item_js;

    public static UI_AchieveItem? last_click_achieve_item_js;

    public static ref UI_AchieveItem? ChosenAchievement => ref last_click_achieve_item_js;

    public static UI_HonorItem? last_click_honor_item_js;

    public static ref UI_HonorItem? ChosenBookCell => ref last_click_honor_item_js;

    /// <summary>
    /// Has the same type as last_click_survior_quest_item_js but is stored apart, so speeding up
    /// one mission needn't change which row is marked. The two may hold the same row or different
    /// ones.
    /// </summary>
    public static UI_SurviorQuestItem? last_click_survior_quest_speed_up_js;

    public static ref UI_SurviorQuestItem? MissionRowToSpeedUp => ref last_click_survior_quest_speed_up_js;

    public static UI_MailItem? last_click_mail_item_js;

    public static ref UI_MailItem? ChosenLetter => ref last_click_mail_item_js;

    public static UI_SpeedChater? last_click_speed_chapter_item_js;

    public static ref UI_SpeedChater? ChosenArcheryCourse => ref last_click_speed_chapter_item_js;

    /// <summary>
    /// Like the other rows, this is an object reference, so comparing it with a row tells whether
    /// that very object is the marked one, unless the row type defines its own equality.
    /// </summary>
    public static UI_ServerLeftItem? last_click_server_left_item_js;

    public static ref UI_ServerLeftItem? ChosenServerTab => ref last_click_server_left_item_js;

    /// <summary>The socket for accessories that is being filled: 1 or 2.</summary>
    public static int cur_op_stone_for_idx = 1;

    /// <inheritdoc cref="cur_op_stone_for_idx"/>
    public static ref int StoneSocketToFill => ref cur_op_stone_for_idx;

    /// <summary>The slot into which a body tool is being fitted, from 0.</summary>
    public static int last_choose_body_tool_idx;

    /// <inheritdoc cref="last_choose_body_tool_idx"/>
    public static ref int BodyToolSlotToFill => ref last_choose_body_tool_idx;

    /// <summary>The socket into which a gem is being fitted, from 0.</summary>
    public static int last_click_bag_item_rock_idx;

    /// <inheritdoc cref="last_click_bag_item_rock_idx"/>
    public static ref int GemSocketToFill => ref last_click_bag_item_rock_idx;

    /// <summary>The slot into which a kit is being fitted, from 0.</summary>
    public static int last_choose_kit_idx;

    /// <inheritdoc cref="last_choose_kit_idx"/>
    public static ref int KitSlotToFill => ref last_choose_kit_idx;

    /// <summary>The thing whose card was opened last; it may be another player's.</summary>
    public static CollectObj? last_click_bag_item;

    /// <inheritdoc cref="last_click_bag_item"/>
    public static ref CollectObj? ItemOnCard => ref last_click_bag_item;

    /// <summary>The thing on the preview card, which shows things that the player doesn't own.</summary>
    public static CollectObj? last_click_base_item;

    /// <inheritdoc cref="last_click_base_item"/>
    public static ref CollectObj? PreviewedItem => ref last_click_base_item;

    /// <summary>
    /// The row picked in the list of missions. For the mission to be sped up, read
    /// last_click_survior_quest_speed_up_js instead, since nothing here copies one to the other.
    /// </summary>
    public static UI_SurviorQuestItem? last_click_survior_quest_item_js;

    public static ref UI_SurviorQuestItem? ChosenMissionRow => ref last_click_survior_quest_item_js;
}
