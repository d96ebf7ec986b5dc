namespace EmberWilds;

// Templates of effects
public static partial class MyGameGolbal
{
    /// <summary>Templates of effects that are found by their names.</summary>
    public static SceneObject[]? effectPbArr;

    /// <summary>Templates of what lies where somebody has fallen.</summary>
    public static SceneObject[]? deadBodyArr;

    /// <summary>Templates of fog and rain.</summary>
    public static SceneObject[]? mapFlyFogArr;

    /// <summary>The monsters of the current map.</summary>
    public static SceneObject[]? curMapMonsterPb;

    /// <summary>Monsters of the current map that only others call.</summary>
    public static SceneObject[]? curMapSpawnMonsterPb;

    /// <summary>Sounds of the current map. For scripts; the game itself has no use for it.</summary>
    public static string[]? curMapAudioKeyArr;

    /// <summary>The shine over an orange drop.</summary>
    public static SceneObject? dropItemOragneShine;

    /// <summary>The shine over a red drop.</summary>
    public static SceneObject? dropItemRedShine;

    /// <summary>Flashes on a pet that uses its skill.</summary>
    public static SceneObject? petCastSkillShine;

    /// <summary>Flashes where a monster appears.</summary>
    public static SceneObject? spawn_shine_pb;

    /// <summary>Blood, for scripts.</summary>
    public static SceneObject? blood_1_pb;

    /// <summary>A second kind of blood, for scripts.</summary>
    public static SceneObject? blood_2_pb;

    /// <summary>A third kind of blood, for scripts.</summary>
    public static SceneObject? blood_3_pb;

    /// <summary>A monster is hit, for scripts.</summary>
    public static SceneObject? monster_hurt_pb;

    /// <summary>Blood of an infected that is hit.</summary>
    public static SceneObject? monster_hurt_blood_pb;

    /// <summary>The case of a small cartridge.</summary>
    public static SceneObject? danke1_pb;

    /// <summary>The case of a large cartridge.</summary>
    public static SceneObject? danke2_pb;

    /// <summary>Blood on the floor, for scripts.</summary>
    public static SceneObject? floor_blood_1_pb;

    /// <summary>A second kind of blood on the floor, for scripts.</summary>
    public static SceneObject? floor_blood_2_pb;

    /// <summary>A third kind of blood on the floor, for scripts.</summary>
    public static SceneObject? floor_blood_3_pb;

    /// <summary>Blood of the hero. For scripts; the game itself has no use for it.</summary>
    public static SceneObject? player_hurt_blood_effect_pb;

    /// <summary>Something has hit that has no spark of its own, such as a skill.</summary>
    public static SceneObject? monster_hurt_2_pb;

    /// <summary>A blade has hit hard. For scripts; the game itself has no use for it.</summary>
    public static SceneObject? monster_hurt_2_red_pb;

    /// <summary>A heavy blow or a shotgun has hit.</summary>
    public static SceneObject? hit_light_gun_bang_pb;

    /// <summary>Any melee weapon but a club has hit, or a follower.</summary>
    public static SceneObject? hit_light_sword_pb;

    /// <summary>A bullet has hit.</summary>
    public static SceneObject? hit_light_bullet_pb;

    /// <summary>The air cannon has hit.</summary>
    public static SceneObject? hit_light_blue_pb;

    /// <summary>A charge that is about to go off.</summary>
    public static SceneObject? ready_boom_pb;

    /// <summary>Stars round the head of somebody who is stunned. For scripts; the game itself has no use for it.</summary>
    public static SceneObject? xuanyun_pb;

    /// <summary>A boss's ball of lightning.</summary>
    public static SceneObject? skill_5_ball_pb;

    /// <summary>The ball of a boss's slam and of his rings.</summary>
    public static SceneObject? skill_6_ball_pb;

    /// <summary>A boss's lightning, which strikes a place.</summary>
    public static SceneObject? skill_7_ball_pb;

    /// <summary>An elite's lightning, which strikes a place.</summary>
    public static SceneObject? skill_7_little_boos_pb;

    /// <summary>A small bolt of lightning from the player's side.</summary>
    public static SceneObject? skill_7_ball_small_pb;

    /// <summary>Spit.</summary>
    public static SceneObject? skill_101_pb;

    /// <summary>A black pool.</summary>
    public static SceneObject? skill_102_pb;

    /// <summary>A ball of poison.</summary>
    public static SceneObject? skill_103_pb;

    /// <summary>A pool of fire.</summary>
    public static SceneObject? skill_104_pb;

    /// <summary>Shows that a boss heals himself.</summary>
    public static SceneObject? skill_105_pb;

    /// <summary>A swarm of insects.</summary>
    public static SceneObject? skill_106_pb;

    /// <summary>A breath of fire.</summary>
    public static SceneObject? skill_107_pb;

    /// <summary>Claws that strike a place.</summary>
    public static SceneObject? skill_108_pb;

    /// <summary>Jaws that bite at a place.</summary>
    public static SceneObject? skill_109_pb;

    /// <summary>A ball of fire.</summary>
    public static SceneObject? skill_110_pb;

    /// <summary>A well that slows.</summary>
    public static SceneObject? skill_116_pb;

    /// <summary>A ball of ice.</summary>
    public static SceneObject? skill_117_pb;

    /// <summary>A missile that falls from the sky.</summary>
    public static SceneObject? skill_118_bullet;

    /// <summary>The mark where a missile from the sky will land.</summary>
    public static SceneObject? skill_118_zhunxin;

    /// <summary>The blast of a missile from the sky.</summary>
    public static SceneObject? skill_118_boom;

    /// <summary>A drop of poison that falls from above.</summary>
    public static SceneObject? skill_119_bullet;

    /// <summary>A web on the floor.</summary>
    public static SceneObject? skill_120_pb;

    /// <summary>A blade of wind.</summary>
    public static SceneObject? skill_122_pb;

    /// <summary>A pool that curses.</summary>
    public static SceneObject? skill_black_ball_4_pb;

    /// <summary>A ball that stuns.</summary>
    public static SceneObject? skill_gold_ball_1_pb;

    /// <summary>A pool that stuns.</summary>
    public static SceneObject? skill_gold_ball_2_pb;

    /// <summary>The ball that stuns has hit.</summary>
    public static SceneObject? skill_gold_boom_1_pb;

    /// <summary>Swirls round the feet of a boss who pulls the player to him.</summary>
    public static SceneObject? skill_126_shine_pb;

    /// <summary>A missile that bursts.</summary>
    public static SceneObject? skill_dao_dan_2_pb;

    /// <summary>A missile of ice.</summary>
    public static SceneObject? skill_dao_dan_2_blue_pb;

    /// <summary>A missile of poison.</summary>
    public static SceneObject? skill_dao_dan_2_green_pb;

    /// <summary>The blast of a missile that bursts.</summary>
    public static SceneObject? skill_dao_dan_2_boom_pb;

    /// <summary>A ball of lightning has hit.</summary>
    public static SceneObject? skill_5_boom_pb;

    /// <summary>Spit or spores have hit.</summary>
    public static SceneObject? posion_boom_1_pb;

    /// <summary>Acid has hit.</summary>
    public static SceneObject? posion_boom_2_pb;

    /// <summary>The black pool has caught somebody.</summary>
    public static SceneObject? black_boom_1_pb;

    /// <summary>The well has caught somebody.</summary>
    public static SceneObject? black_boom_3_pb;

    /// <summary>The curse has caught somebody.</summary>
    public static SceneObject? black_boom_4_pb;

    /// <summary>Fire has hit.</summary>
    public static SceneObject? redBall_boom_1_pb;

    /// <summary>A shell has hit.</summary>
    public static SceneObject? redBall_boom_3_pb;

    /// <summary>A ball of fire, for scripts.</summary>
    public static SceneObject? red_ball_2_pb;

    /// <summary>The blast of a ball of fire, for scripts.</summary>
    public static SceneObject? red_boom_2_pb;

    /// <summary>Splinters of a thing that breaks.</summary>
    public static SceneObject? boom_1_for_destroy_pb;

    /// <summary>The blast that follows the splinters of what burns.</summary>
    public static SceneObject? boom_2_for_destroy_pb;

    /// <summary>The blast of a monster that bursts when it dies.</summary>
    public static SceneObject? boom_for_dead_body_pb;

    /// <summary>Ice has hit.</summary>
    public static SceneObject? ice_boom_1_pb;

    /// <summary>Shows that a monster feeds on its hit.</summary>
    public static SceneObject? monster_heal_pb_2;

    /// <summary>Poison on the floor.</summary>
    public static SceneObject? posion_floor_pb;

    /// <summary>The blast of a missile of poison.</summary>
    public static SceneObject? posion_boom_3_damage_pb;

    /// <summary>The blast of a monster that bursts into poison when it dies.</summary>
    public static SceneObject? posion_boom_4_damage_pb_08;

    /// <summary>The blast of a missile of ice.</summary>
    public static SceneObject? ice_boom_2_damage_pb;

    /// <summary>The blast of a monster that bursts into frost when it dies.</summary>
    public static SceneObject? ice_boom_3_damage_pb_08;

    /// <summary>A mine of the player's side.</summary>
    public static SceneObject? land_boom_1_pb;

    /// <summary>A large blast, for scripts.</summary>
    public static SceneObject? boom_for_boss9_pb;

    /// <summary>A revolver's bullet has hit.</summary>
    public static SceneObject? zuo_lun_boom_pb;

    /// <summary>The glow round a bait.</summary>
    public static SceneObject? green_light_fog_pb;

    /// <summary>A spark or a ray has hit.</summary>
    public static SceneObject? normalShootByMonsterBoomPb;

    /// <summary>A triangular ball.</summary>
    public static SceneObject? skill_san_jiao_ball_pb;

    /// <summary>A bolt of red light.</summary>
    public static SceneObject? skill_red_light_line_ball_pb;

    /// <summary>The field of light that a gear set lays for a long combo.</summary>
    public static SceneObject? eq_group_for_ball_area_pb;

    /// <summary>The saw that a core casts.</summary>
    public static SceneObject? core_skill_dian_ju_pb;

    /// <summary>The trap that a core casts.</summary>
    public static SceneObject? core_skill_xing_jing_pb;

    /// <summary>The fire that a core lays on the floor.</summary>
    public static SceneObject? core_skill_floor_fire_pb;

    /// <summary>The ice that a core lays on the floor.</summary>
    public static SceneObject? core_skill_floor_ice_pb;

    /// <summary>The lightning that a core lays on the floor.</summary>
    public static SceneObject? core_skill_floor_light_pb;
}
