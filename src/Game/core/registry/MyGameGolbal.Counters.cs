using System.Text;

namespace EmberWilds;

public static partial class MyGameGolbal
{
    public static int Achieve_kill_monster_by_near_count;

    public static int Achieve_kill_monster_by_usp_count;

    public static int Achieve_kill_monster_by_ak_count;

    /// <summary>Ordinary monsters that were killed; elites and bosses have counts of their own.</summary>
    public static int Achieve_kill_monster_count;

    /// <inheritdoc cref="Achieve_kill_monster_count"/>
    public static ref int TotalKills => ref Achieve_kill_monster_count;

    public static int Achieve_kill_little_boss_count;

    public static ref int TotalEliteKills => ref Achieve_kill_little_boss_count;

    public static int Achieve_kill_boss_count;

    public static ref int TotalBossKills => ref Achieve_kill_boss_count;

    /// <summary>Boxes broken. The save keeps this number and <see cref="TotalCarsBroken"/>, but nothing counts them yet.</summary>
    public static int Achieve_kill_box_count;

    /// <inheritdoc cref="Achieve_kill_box_count"/>
    public static ref int TotalBoxesBroken => ref Achieve_kill_box_count;

    public static int Achieve_kill_car_count;

    public static ref int TotalCarsBroken => ref Achieve_kill_car_count;

    public static int Achieve_kill_boom_car_count;

    public static int Achieve_search_count;

    public static ref int TotalSearches => ref Achieve_search_count;

    public static int Achieve_little_fallDown_count;

    public static ref int TotalPropsKnockedOver => ref Achieve_little_fallDown_count;

    /// <summary>Weapons that came into the player's bag, also those that he has made or bought.</summary>
    public static int Achieve_pick_up_weapon_count;

    /// <inheritdoc cref="Achieve_pick_up_weapon_count"/>
    public static ref int TotalWeaponsFound => ref Achieve_pick_up_weapon_count;

    public static int Achieve_dead_crtical_kill_monster_count;

    public static ref int TotalCriticalKills => ref Achieve_dead_crtical_kill_monster_count;

    public static int Achieve_get_count;

    public static ref int TotalAchievements => ref Achieve_get_count;

    public static int Achieve_make_heal_count;

    public static ref int TotalMedicineMade => ref Achieve_make_heal_count;

    public static int Achieve_make_food_count;

    public static ref int TotalFoodMade => ref Achieve_make_food_count;

    public static int Achieve_make_equip_count;

    public static ref int TotalGearMade => ref Achieve_make_equip_count;

    public static int Achieve_survior_quest_count;

    public static ref int TotalMissions => ref Achieve_survior_quest_count;

    /// <inheritdoc cref="FarthestMap"/>
    public static int Achieve_max_map_id;

    /// <summary>The save keeps this number, but nothing sets it. <see cref="PlayerObj.Reached"/> tells how far the player is.</summary>
    public static ref int FarthestMap => ref Achieve_max_map_id;

    public static int Achieve_safe_survivor_count;

    public static ref int TotalRescues => ref Achieve_safe_survivor_count;

    public static int Achieve_pick_item_count;

    public static ref int TotalThingsFound => ref Achieve_pick_item_count;

    /// <summary>Orange gear that came into the player's bag, weapons included, also what he has made or bought.</summary>
    public static int Achieve_pick_epic_item_count;

    /// <inheritdoc cref="Achieve_pick_epic_item_count"/>
    public static ref int TotalOrangeGearFound => ref Achieve_pick_epic_item_count;

    /// <summary>Chapters won.</summary>
    public static int Achieve_cross_chapter_count;

    /// <inheritdoc cref="Achieve_cross_chapter_count"/>
    public static ref int TotalChapterWins => ref Achieve_cross_chapter_count;

    public static readonly StringBuilder sb = new();

    /// <summary>Next number for an effect that needs one of its own.</summary>
    public static int effect_local_key = 1;
}
