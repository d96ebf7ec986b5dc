namespace EmberWilds;

// Plain names for what achievements count
public static partial class MyGameGolbal
{
    /// <inheritdoc cref="Achieve_kill_monster_count"/>
    public static ref int TotalKills => ref Achieve_kill_monster_count;

    /// <inheritdoc cref="Achieve_kill_little_boss_count"/>
    public static ref int TotalEliteKills => ref Achieve_kill_little_boss_count;

    /// <inheritdoc cref="Achieve_kill_boss_count"/>
    public static ref int TotalBossKills => ref Achieve_kill_boss_count;

    /// <inheritdoc cref="Achieve_dead_crtical_kill_monster_count"/>
    public static ref int TotalCriticalKills => ref Achieve_dead_crtical_kill_monster_count;

    /// <summary>Loose props that he has knocked over, such as chairs.</summary>
    public static ref int TotalPropsKnockedOver => ref Achieve_little_fallDown_count;

    /// <summary>Only kept in the save: nothing counts it yet. The same holds for <see cref="TotalCarsBroken"/>.</summary>
    public static ref int TotalBoxesBroken => ref Achieve_kill_box_count;

    /// <inheritdoc cref="Achieve_kill_car_count"/>
    public static ref int TotalCarsBroken => ref Achieve_kill_car_count;

    /// <inheritdoc cref="Achieve_search_count"/>
    public static ref int TotalSearches => ref Achieve_search_count;

    /// <inheritdoc cref="Achieve_pick_up_weapon_count"/>
    public static ref int TotalWeaponsFound => ref Achieve_pick_up_weapon_count;

    /// <inheritdoc cref="Achieve_pick_item_count"/>
    public static ref int TotalThingsFound => ref Achieve_pick_item_count;

    /// <inheritdoc cref="Achieve_pick_epic_item_count"/>
    public static ref int TotalOrangeGearFound => ref Achieve_pick_epic_item_count;

    /// <inheritdoc cref="Achieve_make_heal_count"/>
    public static ref int TotalMedicineMade => ref Achieve_make_heal_count;

    /// <inheritdoc cref="Achieve_make_food_count"/>
    public static ref int TotalFoodMade => ref Achieve_make_food_count;

    /// <inheritdoc cref="Achieve_make_equip_count"/>
    public static ref int TotalGearMade => ref Achieve_make_equip_count;

    /// <inheritdoc cref="Achieve_survior_quest_count"/>
    public static ref int TotalMissions => ref Achieve_survior_quest_count;

    /// <summary>Survivors whom he has led to safety.</summary>
    public static ref int TotalRescues => ref Achieve_safe_survivor_count;

    /// <summary>Quick explorations count, too.</summary>
    public static ref int TotalChapterWins => ref Achieve_cross_chapter_count;

    /// <summary>Levels of achievements that he has reached.</summary>
    public static ref int TotalAchievements => ref Achieve_get_count;

    /// <summary>Only kept in the save: nothing sets it. How far he is tells <see cref="PlayerObj.Reached"/>.</summary>
    public static ref int FarthestMap => ref Achieve_max_map_id;
}
