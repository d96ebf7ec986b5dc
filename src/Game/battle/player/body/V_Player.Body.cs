namespace EmberWilds;

// The character's body and what hangs on it
public partial class V_Player
{
    public Figure sp;
    public Body rig;
    public SortLiveUtil mySortLiveUtil;

    /// <summary>The feet, which enter zones; and the middle of the body.</summary>
    public SceneObject box,
        blood;

    /// <summary>What is inside can be aimed at.</summary>
    public SceneObject check_near_target_box;

    /// <summary>The darkness around him. The camera follows it, so scripts move it to look away.</summary>
    public SceneObject game_shadow;
    public Drawable game_shadow_sp;
    public Vector2 game_shadow_init_scale;

    /// <summary>The light that he carries, and its flicker; their alpha is their strength.</summary>
    public Drawable playerLightSp,
        playerLightShineSp;
    public ScreenCover blackMain,
        blackMainForChangeMap;
    public SceneObject heal_effect,
        level_up_effect,
        playerReLiveShine;
    public float playerScaleTo = 2;
    public Figure? playerHandSp,
        playerHand_A_Sp,
        playerHand_B_Sp;
    public SceneObject bulletPb,
        bulletJianPb,
        bulletPenZiPb,
        bulletKongQiPaoBoom,
        bulletGuangJian,
        bulletGuangJian_yellow,
        bulletGuangJian_red,
        bulletGuangJian_red_2;
    public bool isDead,
        isInJiJiaIng,
        isLvJuRenIng,
        isFighting,
        isShooting,
        isNearAtking,
        isDanjiaing;
    public float hasChangeJiJiaLeftTimes;
    public int isFirstAttack = 1;
    public Figure? wing;

    public Figure anim => sp;

    public Vector2 getFootPos() => box.Position;

    public void ShowLevelUp() => LevelUpFlash.Show(level_up_effect);

    public void setPlayerPos(Vector2 tarPos, int petSetType) => NotBuilt.Yet();

    public void resetHurtBox() => NotBuilt.Yet();

    public void highLifeCost(int type, bool isOpen) => NotBuilt.Yet();

    public void lightShineNow() => NotBuilt.Yet();

    public void lightShineStop() => NotBuilt.Yet();

    public void playDead() => NotBuilt.Yet();

    public void deadResetNow() => NotBuilt.Yet();

    public void loadNewMapReset() => NotBuilt.Yet();

    public void registGameOverForVBuildBack(V_BuildBackSort vBack) => NotBuilt.Yet();

    public void setCurSkin(int skinId) => NotBuilt.Yet();

    public void setCurJiJia() => NotBuilt.Yet();

    public void updateCurShootPoint(string pbKey) => NotBuilt.Yet();

    public void updateHandAnimByWeapon(string pbKey, bool isSetCur) => NotBuilt.Yet();

    public void updateAnimForStatus() => NotBuilt.Yet();

    public void changeDanjia() => NotBuilt.Yet();

    public void getPower(float powerValue) => NotBuilt.Yet();

    public void v_getPower(string str, int damageType) => NotBuilt.Yet();
}
