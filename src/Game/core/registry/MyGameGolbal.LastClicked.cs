namespace EmberWilds;

// The row last clicked in each list
public static partial class MyGameGolbal
{
    /// <summary>The marked cell of the bag. Each list has its marked row here.</summary>
    public static UI_BagItem? last_click_bag_item_js;

    /// <summary>Of the things that speed up.</summary>
    public static UI_TimerItem? last_click_timer_item_js;

    /// <summary>Of the spare body tools.</summary>
    public static UI_BodyToolItem? last_click_bodyTool_item_js;

    /// <summary>Of the pets.</summary>
    public static UI_PetItem? last_click_pet_item_js;

    /// <summary>The thing whose window was opened last from a card.</summary>
    public static CollectObj? last_op_item;

    /// <summary>The core on the card.</summary>
    public static CollectObj? last_click_core_item;

    /// <summary>Of the cores.</summary>
    public static UI_CoreItem? last_click_core_item_js;

    /// <summary>Of the kits.</summary>
    public static UI_KitItem? last_click_kit_item_js;

    /// <summary>Of the stones.</summary>
    public static UI_StoneItem? last_click_stone_item_js;

    /// <summary>Of the crystals.</summary>
    public static UI_RockItem? last_click_rock_item_js;

    /// <summary>Of the talents.</summary>
    public static UI_TalentItem? last_click_talent_item_js;

    /// <summary>Of a follower's talents.</summary>
    public static UI_FollowerTalentItem? last_click_follower_talent_item_js;

    /// <summary>Of the wings.</summary>
    public static UI_WingItem? last_click_wing_item_js;

    /// <summary>Of the pet centre's picker.</summary>
    public static UI_PetItem2? last_click_pet_item_2_js;

    /// <summary>Of the mech's materials.</summary>
    public static UI_Ji_Jia_Enhance_Item? last_click_ji_jia_enhance_item_js;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static UI_WingItem? last_click_wing_enhance_item_js;

    /// <summary>Of the mech parts that can be made.</summary>
    public static UI_JiJiaMakeItem? last_click_jijia_maker_item_js;

    /// <summary>Of the wings that can be made.</summary>
    public static UI_WingMakeItem? last_click_wing_maker_item_js;

    /// <summary>Of the shelter's shop.</summary>
    public static UI_ShopItem? last_click_shop_item_js;

    /// <summary>Of the trade in boxes.</summary>
    public static UI_BoxShopItem? last_click_box_shop_item_js;

    /// <summary>Of the travelling merchant.</summary>
    public static UI_TripShopItem? last_click_trip_shop_item_js;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static UI_SupplyItem? last_click_supply_item_js;

    /// <summary>Of the chapters.</summary>
    public static UI_ChapterItem? last_click_chapter_item_js;

    /// <summary>Of the recipes.</summary>
    public static UI_MakeItem? last_click_make_item_js;

    /// <summary>Of the skins.</summary>
    public static UI_SkinItem? last_click_skin_item_js;

    /// <summary>Of the craftsman's jobs.</summary>
    public static UI_NpcMakerItem? last_click_npc_maker_item_js;

    /// <summary>Of the sciences.</summary>
    public static UI_ScienceItem? last_click_science_item_js;

    /// <summary>Of the first week's gifts.</summary>
    public static UI_Day7_Charge_Item? last_click_day7_charge_item_js;

    /// <summary>Of the new-year event's offers.</summary>
    public static UI_New_Year_Charge_Item? last_click_new_year_charge_item_js;

    /// <summary>Of the day's theme.</summary>
    public static UI_Two_Day_Charge_Item? last_click_two_day_charge_item_js;

    /// <summary>Of Bodo's shop.</summary>
    public static UI_Bodo_ShopItem? last_click_bodo_shop_item_js;

    /// <summary>Of the offers for the season's points.</summary>
    public static UI_PointChangeItem? last_click_point_change_item_js;

    /// <summary>Of the season's weeks.</summary>
    public static UI_PassQuestTitle? last_click_pass_quest_title_js;

    /// <summary>Of the rescue's offers.</summary>
    public static UI_YingJiuShopItem? last_click_ying_jiu_shop_item_js;

    /// <summary>Of the daily quests.</summary>
    public static UI_QuestItem? last_click_quest_item_js;

    /// <summary>Of the rewards for logins.</summary>
    public static UI_LoginRewardItem? last_click_login_reward_item_js;

    /// <summary>Of the music player's records.</summary>
    public static UI_Mp3_Item? last_click_mp3_item_js;

    /// <summary>Of the achievements.</summary>
    public static UI_AchieveItem? last_click_achieve_item_js;

    /// <summary>Of the collection book.</summary>
    public static UI_HonorItem? last_click_honor_item_js;

    /// <summary>The mission that is to be shortened.</summary>
    public static UI_SurviorQuestItem? last_click_survior_quest_speed_up_js;

    /// <summary>Of the letters.</summary>
    public static UI_MailItem? last_click_mail_item_js;

    /// <summary>Of the guild's chapters.</summary>
    public static UI_GuildChapterItem? last_click_guild_chapter_item_js;

    /// <summary>Of the salary's days.</summary>
    public static UI_GuildSalaryItem? last_click_guild_salary_item_js;

    /// <summary>Of the guild's shop.</summary>
    public static UI_Guild_ShopItem? last_click_guild_shop_item_js;

    /// <summary>Of the guild's skills.</summary>
    public static UI_GuildSkillItem? last_click_guild_skill_item_js;

    /// <summary>Of the guild's presses.</summary>
    public static UI_GuildRecyclingItem? last_click_guild_recycling_item_js;

    /// <summary>Of the archery courses.</summary>
    public static UI_SpeedChater? last_click_speed_chapter_item_js;

    /// <summary>Of the tabs of the server list.</summary>
    public static UI_ServerLeftItem? last_click_server_left_item_js;

    /// <summary>The socket for stones that is being filled, 1 or 2.</summary>
    public static int cur_op_stone_for_idx = 1;

    /// <summary>The slot into which a body tool is being fitted.</summary>
    public static int last_choose_body_tool_idx;

    /// <summary>The socket into which a gem is being fitted.</summary>
    public static int last_click_bag_item_rock_idx;

    /// <summary>The slot into which a kit is being fitted.</summary>
    public static int last_choose_kit_idx;

    /// <summary>The chapter of the guild whose reward is shown; -1 = none yet.</summary>
    public static int last_click_guild_chapter_reward_idx = -1;

    /// <summary>The thing on the card of an owned item.</summary>
    public static CollectObj? last_click_bag_item;

    /// <summary>The thing on the card of any other item.</summary>
    public static CollectObj? last_click_base_item;

    /// <summary>Of the missions.</summary>
    public static UI_SurviorQuestItem? last_click_survior_quest_item_js;
}
