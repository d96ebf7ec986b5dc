namespace EmberWilds;

/// <summary>The features and places of the game that can be open or closed, by the names that saves use.</summary>
public enum System_Name_All
{
    /// <summary>The shelter itself, which is open once it is the player's.</summary>
    baseCity,

    /// <summary>The workbench.</summary>
    make,

    science,

    /// <summary>Named by older saves; nothing in the game opens it.</summary>
    lab,

    /// <summary>The motorcycle, which sweeps chapters for the player.</summary>
    motor,

    npc_maker,

    /// <summary>The way out of the shelter to a chapter.</summary>
    chapter_select,
    shop,

    baseCiryInfo,

    rank,
    mail,

    /// <summary>The place where the player hands in food and ammunition for the shelter.</summary>
    supply_group_1,

    /// <summary>The place where the player hands in medicine and materials for the shelter.</summary>
    supply_group_2,

    /// <summary>The abyss.</summary>
    deep_hole_1000,

    quest,

    /// <summary>The raids on the shelter.</summary>
    monster_wave,
    camp,

    bi_er,
    camp_exit,
    motor_level_up,

    survior_quest,

    /// <summary>The merging of accessories.</summary>
    stone_level_up,

    /// <summary>The special quests.</summary>
    active_quest,

    /// <summary>The way on from the bus stop and the dispatch room.</summary>
    end_car_exit,
    diary,

    trip_shop,

    /// <summary>The tent.</summary>
    sleep,
    piggy_bag,
    mp3_player,
    pet,
    store_room,

    /// <summary>The secret realms.</summary>
    Mi_Jing,

    /// <summary>The limit challenge.</summary>
    Ji_Xian = 33,

    /// <summary>The cook, at whose place one signs in each day.</summary>
    login_reward,

    one_key_get_food,
    map,

    change_coin,

    bodo_shop,

    /// <summary>The merging of gems.</summary>
    rock_level_up,

    /// <summary>The drill of the mine.</summary>
    kuang_zuan_jing_ji,

    /// <summary>The mine.</summary>
    kuang_dong_1000,

    pet_level_up,

    /// <summary>The machine of the lumber camp.</summary>
    fa_mu_ji,

    go_forst,

    /// <summary>The way to the unicorns' meadow, <see cref="MapId.Rainbow"/>.</summary>
    cai_hong,

    world_boss_rank,

    /// <summary>The rescue.</summary>
    ying_jiu,

    ying_jiu_shop,

    /// <summary>A bonus for one's own guild in the fight for ore veins.</summary>
    guild_mine_buff_add,

    /// <summary>A burden for another guild in the fight for ore veins.</summary>
    guild_mine_buff_sub,

    /// <summary>The jewel game.</summary>
    game_clear_three,

    /// <summary>The television of the camp: gifts for adverts.</summary>
    tv_ad,

    /// <summary>Dice at Christmas.</summary>
    npc_for_998_1,

    /// <summary>Dice on a holiday.</summary>
    npc_for_998_2,

    /// <summary>A gift for an advert, in a shelter that one visits.</summary>
    other_baseCity_tv_ad,
    basecity_go_to_camp,
    camp_go_to_basecity,

    pet_gacha,

    stone_gacha,
    game_2048,

    /// <summary>The adventure.</summary>
    game_jump,

    game_airPlane,

    /// <summary>The person who gives the quests of the adventure.</summary>
    r_od_azev,

    /// <summary>The person who gives the quests of archery.</summary>
    v_av_ived_orod,

    /// <summary>The person who gives the quests of the forest.</summary>
    d_id_ere,

    /// <summary>The person who gives the quests of the headquarters.</summary>
    d_oro_zid,

    /// <summary>The person who gives the quests of the mine.</summary>
    d_ad_ivor,

    /// <summary>The person who leads to the square of the new-year event.</summary>
    new_year_npc,
    new_year_npc_1,
    new_year_npc_2,
    new_year_npc_3,
    new_year_npc_4,
    new_year_npc_5,
    new_year_npc_6,
    new_year_npc_7,
    new_year_npc_8,

    /// <summary>The person who leads to the base of the survival mode.</summary>
    npc_go_live_base,

    live_chapter,

    live_chapter_quest,

    live_chapter_help,

    /// <summary>The machine for parts.</summary>
    m12_build,

    live_daily_reward,
}
