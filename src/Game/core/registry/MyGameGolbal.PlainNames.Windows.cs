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

    /// <summary>What was chosen on the bench to pay for a pet's break.</summary>
    public static ref List<CollectObj?> PetBreakMaterials => ref Pet_break_m_list;

    /// <inheritdoc cref="Pet_star_up_m_list"/>
    public static ref List<CollectObj> PetStarMaterials => ref Pet_star_up_m_list;

    /// <inheritdoc cref="Stone_break_m_list"/>
    public static ref List<CollectObj> StoneStarMaterials => ref Stone_break_m_list;

    /// <inheritdoc cref="Core_break_m_list"/>
    public static ref List<CollectObj> CoreStarMaterials => ref Core_break_m_list;

    /// <inheritdoc cref="cur_active_quest_root"/>
    public static ref ActiveQuestObj? ChosenSpecialQuest => ref cur_active_quest_root;

    /// <summary>The marked row among the things that speed work up. The other lists have their marked rows here, too.</summary>
    public static ref UI_TimerItem? ChosenSpeedUp => ref last_click_timer_item_js;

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

    /// <inheritdoc cref="last_click_pass_quest_title_js"/>
    public static ref UI_PassQuestTitle? ChosenSeasonWeek => ref last_click_pass_quest_title_js;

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

    /// <inheritdoc cref="last_click_guild_skill_item_js"/>
    public static ref UI_GuildSkillItem? ChosenGuildSkill => ref last_click_guild_skill_item_js;

    /// <summary>The marked press of the guild's recycling.</summary>
    public static ref UI_GuildRecyclingItem? ChosenPress => ref last_click_guild_recycling_item_js;

    /// <inheritdoc cref="last_click_speed_chapter_item_js"/>
    public static ref UI_SpeedChater? ChosenArcheryCourse => ref last_click_speed_chapter_item_js;

    /// <inheritdoc cref="last_click_server_left_item_js"/>
    public static ref UI_ServerLeftItem? ChosenServerTab => ref last_click_server_left_item_js;

    /// <summary>From 0.</summary>
    public static ref int BodyToolSlotToFill => ref last_choose_body_tool_idx;

    /// <summary>From 0.</summary>
    public static ref int KitSlotToFill => ref last_choose_kit_idx;

    /// <summary>From 0.</summary>
    public static ref int GemSocketToFill => ref last_click_bag_item_rock_idx;

    /// <summary>The socket for accessories that is being filled: 1 or 2.</summary>
    public static ref int StoneSocketToFill => ref cur_op_stone_for_idx;

    /// <summary>The guild chapter whose reward is shown; -1 = none yet.</summary>
    public static ref int ShownGuildReward => ref last_click_guild_chapter_reward_idx;

    /// <inheritdoc cref="cur_active_quest_idx"/>
    public static ref int ChosenSpecialQuestIdx => ref cur_active_quest_idx;

    /// <summary>The fitted core whose card was opened last.</summary>
    public static ref CollectObj? FittedCoreOnCard => ref last_click_core_item;
}
