/*
 * Remembers which row the player picked in each of the guild's lists, so that code elsewhere can
 * act on that choice. The rows are null until something is picked, while the reward index marks
 * this with -1, so the two kinds need different checks. The ref properties share storage with
 * their fields.
 */
namespace EmberWilds;

public static partial class MyGameGolbal
{
    public static UI_GuildChapterItem? last_click_guild_chapter_item_js;

    public static ref UI_GuildChapterItem? ChosenGuildChapter => ref last_click_guild_chapter_item_js;

    public static UI_GuildSalaryItem? last_click_guild_salary_item_js;

    public static ref UI_GuildSalaryItem? ChosenSalaryDay => ref last_click_guild_salary_item_js;

    public static UI_Guild_ShopItem? last_click_guild_shop_item_js;

    public static ref UI_Guild_ShopItem? ChosenGuildOffer => ref last_click_guild_shop_item_js;

    public static UI_GuildSkillItem? last_click_guild_skill_item_js;

    public static ref UI_GuildSkillItem? ChosenGuildSkill => ref last_click_guild_skill_item_js;

    /// <summary>
    /// Holds the row object itself, so code that discards the row should also reset this field.
    /// </summary>
    public static UI_GuildRecyclingItem? last_click_guild_recycling_item_js;

    public static ref UI_GuildRecyclingItem? ChosenPress => ref last_click_guild_recycling_item_js;

    /// <summary>The guild chapter whose reward is shown; -1 = none yet.</summary>
    public static int last_click_guild_chapter_reward_idx = -1;

    /// <inheritdoc cref="last_click_guild_chapter_reward_idx"/>
    public static ref int ShownGuildReward => ref last_click_guild_chapter_reward_idx;
}
