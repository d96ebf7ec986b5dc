namespace EmberWilds;

/// <summary>The game's systems as the save store names them.</summary>
public enum System_Name_All
{
    baseCity, make, science, lab, motor, npc_maker, chapter_select, shop, baseCiryInfo, rank, mail, supply_group_1, supply_group_2, deep_hole_1000,
    quest, monster_wave, camp, bi_er, camp_exit, motor_level_up, survior_quest, stone_level_up, active_quest, end_car_exit, diary, trip_shop, sleep,
    piggy_bag, mp3_player, pet, store_room, Mi_Jing, Ji_Xian, login_reward, one_key_get_food, map, change_coin, bodo_shop, rock_level_up,
    kuang_zuan_jing_ji, kuang_dong_1000, pet_level_up, fa_mu_ji, go_forst, cai_hong, world_boss_rank, ying_jiu, ying_jiu_shop, guild_mine_buff_add,
    guild_mine_buff_sub, game_clear_three, tv_ad, npc_for_998_1, npc_for_998_2, other_baseCity_tv_ad, basecity_go_to_camp, camp_go_to_basecity,
    pet_gacha, stone_gacha, game_2048, game_jump, game_airPlane, r_od_azev, v_av_ived_orod, d_id_ere, d_oro_zid, d_ad_ivor, new_year_npc,
    new_year_npc_1, new_year_npc_2, new_year_npc_3, new_year_npc_4, new_year_npc_5, new_year_npc_6, new_year_npc_7, new_year_npc_8,
    npc_go_live_base, live_chapter, live_chapter_quest, live_chapter_help, m12_build, live_daily_reward,
}
