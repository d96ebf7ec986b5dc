using System.Text;

namespace EmberWilds;

// Counters of the running game
public static partial class MyGameGolbal
{
    /// <summary>What achievements count: "get" are the achievements themselves. For kills by kind of weapon ("near" a blade, "usp" a handgun, "ak" a long gun) only scripts have a use.</summary>
    public static int Achieve_kill_monster_by_near_count;
    public static int Achieve_kill_monster_by_usp_count;
    public static int Achieve_kill_monster_by_ak_count;
    public static int Achieve_kill_monster_count;
    public static int Achieve_kill_little_boss_count;
    public static int Achieve_kill_boss_count;
    public static int Achieve_kill_box_count;
    public static int Achieve_kill_car_count;
    public static int Achieve_kill_boom_car_count;
    public static int Achieve_search_count;
    public static int Achieve_little_fallDown_count;
    public static int Achieve_pick_up_weapon_count;
    public static int Achieve_dead_crtical_kill_monster_count;
    public static int Achieve_get_count;
    public static int Achieve_make_heal_count;
    public static int Achieve_make_food_count;
    public static int Achieve_make_equip_count;
    public static int Achieve_survior_quest_count;
    public static int Achieve_max_map_id;
    public static int Achieve_safe_survivor_count;
    public static int Achieve_pick_item_count;
    public static int Achieve_pick_epic_item_count;
    public static int Achieve_cross_chapter_count;

    /// <summary>Scratch space for texts put together on the main thread.</summary>
    public static readonly StringBuilder sb = new();

    /// <summary>Next number for an effect that needs one of its own.</summary>
    public static int effect_local_key = 1;
}
