namespace EmberWilds;

// Code says these for members whose given names don't tell what they hold
public partial class V_Player
{
    /// <summary>Moves him by the stick, and plays the poses of his body.</summary>
    public ref V_PlayerInput Movement => ref v_playerInput;

    /// <summary>The area lets pets, followers and other players in.</summary>
    public ref bool AllowsCompany => ref isCurMapAreaShowPet;

    /// <inheritdoc cref="game_shadow_init_scale"/>
    public ref Vector2 UsualDarknessSize => ref game_shadow_init_scale;

    /// <inheritdoc cref="game_shadow_sp"/>
    public ref Drawable DarknessPicture => ref game_shadow_sp;

    /// <inheritdoc cref="kitSkill_Def"/>
    public ref SceneObject DefenceKitEffect => ref kitSkill_Def;

    /// <inheritdoc cref="kitSkill_Light"/>
    public ref SceneObject LightningKitEffect => ref kitSkill_Light;

    /// <summary>What it could take when it was raised.</summary>
    public ref long FullSkillShield => ref maxSkillBlockHasHp;

    public ref SceneObject SkillShieldEffect => ref skillBlockShineEffect;

    /// <summary>Of a crossbow.</summary>
    public ref SceneObject BoltTemplate => ref bulletJianPb;

    /// <inheritdoc cref="bulletPb"/>
    public ref SceneObject BulletTemplate => ref bulletPb;

    /// <summary>Into three of them the red light sword's blade splits.</summary>
    public ref SceneObject SplinterTemplate => ref bulletGuangJian_red_2;

    public ref SceneObject SawTemplate => ref player_dian_ju_pb;

    public ref SceneObject TurretTemplate => ref player_pao_tai_pb;

    public ref SceneObject TrapTemplate => ref player_xian_jing_pb;

    /// <summary>Wherever he walks, as he has just pulled the trigger.</summary>
    public ref bool KeepsFacingTarget => ref isShootFighting;

    /// <inheritdoc cref="shootTarPos"/>
    public ref Vector2 LastAim => ref shootTarPos;

    /// <summary>What moves him and meets walls.</summary>
    public ref Body MovingBody => ref rig;

    /// <summary>The hand at the grip of a gun.</summary>
    public Figure? GripHand => handAnim_A;

    /// <summary>The hand with the muzzle; null while he holds no gun.</summary>
    public Figure? BarrelHand => handAnim_B;

    /// <summary>Rolls what a hit sets off.</summary>
    public void RollProcs(Vector2 hitAt, V_Monster? monster = null) => targetHurtNowByPlayer(hitAt, monster);

    /// <inheritdoc cref="closeSkillBlockEffect"/>
    public void EndSkillShield() => closeSkillBlockEffect();

    /// <summary>Puts the other player's avatar, who fights along, at his side.</summary>
    public void FetchOtherPlayer() => resetOtherPlayerPos();

    /// <inheritdoc cref="checkChangeJiJiaTime"/>
    public void CountMechTimeDown() => checkChangeJiJiaTime();

    /// <inheritdoc cref="bulletKongQiPaoBoom"/>
    public ref SceneObject MechShotBurst => ref bulletKongQiPaoBoom;

    /// <inheritdoc cref="deadResetNow"/>
    public void WakeUpElsewhere() => deadResetNow();

    /// <inheritdoc cref="isHasPet"/>
    public bool FirstPetExists() => isHasPet();

    /// <inheritdoc cref="deadOrChangeMapReset3"/>
    public void SendMonstersAwayAndResetHero() => deadOrChangeMapReset3();

    /// <inheritdoc cref="updateAnimForStatus"/>
    public void StandStillOrGoOn() => updateAnimForStatus();

    /// <inheritdoc cref="resetFollowerFightPos"/>
    public void PlaceFollower() => resetFollowerFightPos();

    /// <inheritdoc cref="resetFollowerFightPos2"/>
    public void PlaceSecondFollower() => resetFollowerFightPos2();

    /// <inheritdoc cref="deadOrChangeMapReset1"/>
    public void TakePlaceButtonsAway() => deadOrChangeMapReset1();
}
