/*
 * Gives V_Monster public fields for its facing, bars, conditions, counters, and places to shoot
 * and spawn from, along with methods that only call NotBuilt.Yet. No method here reads or writes
 * the fields, so their values come from the initializers or from whoever assigns them. Sprites,
 * effects and scene objects marked nullable may be absent and need a null test before use.
 */
namespace EmberWilds;

public partial class V_Monster
{
    /// <summary>
    /// Starts at 2, the value of Right, so a monster counts as looking right until it is turned.
    /// </summary>
    public int curImgDir = 2;
    public bool isFlip;
    public float lastX;
    public bool gb_is_freeze_ing,
        gb_is_dizzy_ing,
        gb_is_low_atk_ing;
    public Sprite hpBarSp,
        hpBarFlipSp,
        hpBarBgSp;
    public Sprite? blockHpBarSp,
        blockHpFlipBarSp;
    public Effect? block_effect_sp,
        rarityShine;
    public float baseHpBarWidth;
    public bool isUseBlocking,
        isDeadAnimPlayOver,
        noHideHp;
    public int hasDefCount,
        deadSpawnCount,
        curAttackOrderIdx;
    public DamageObj? curAtkActionDamageObj;
    public Collider? nearWeaponBox;
    public SceneObject? monster_bullet,
        shootPoint,
        shootPoint1,
        shootPoint2,
        shootPoint3,
        shootPoint4,
        spawnStartPos;
    /// <summary>
    /// Empty rather than null, so a loop over it simply runs zero times and a random pick must
    /// check the length first.
    /// </summary>
    public SceneObject[] spawnEndPosArr = [];

    public void setLittleBossEffect(int rarity) => NotBuilt.Yet();

    public void reCheckDir() => NotBuilt.Yet();

    public void FlipX(bool isInit) => NotBuilt.Yet();

    public void addBuff(BuffObj buff) => NotBuilt.Yet();

    public void clearBuff() => NotBuilt.Yet();

    public void initSpawnPosArr() => NotBuilt.Yet();

    public void hurtNow(
        SceneObject atkObj,
        DamageObj? damageObj_,
        bool isNoHard,
        V_Bullet? v_bullet_,
        bool isBreakDef,
        boss_skill_one_ball? boss_Skill_One
    ) => NotBuilt.Yet();

    public void openHpBar(bool isReSpawn) => NotBuilt.Yet();

    /// <summary>
    /// The type argument gives the call the method's own return type, which lets a method with a
    /// result stay a single expression.
    /// </summary>
    public bool checkDefNow(bool isMust) => NotBuilt.Yet<bool>();

    public void def_back_over() => NotBuilt.Yet();

    public void deadNow() => NotBuilt.Yet();

    public void destroyMy(bool isDestroy, string come_from) => NotBuilt.Yet();

    public void attackNow() => NotBuilt.Yet();

    public string getCurAttackOrderStr_type() => NotBuilt.Yet<string>();

    public float getCurAttackOrderStr_rate() => NotBuilt.Yet<float>();

    public void checkCastSomeSkill() => NotBuilt.Yet();

    public void playMoveAnim() => NotBuilt.Yet();

    public void playIdleAnim() => NotBuilt.Yet();

    public float getMoveSpeed(float rndSpeed) => NotBuilt.Yet<float>();

    /// <summary>The flash of a monster that has just been summoned, and that of the one who summons.</summary>
    public void ShowSummoned() => NotBuilt.Yet();

    public void ShowSummoning() => NotBuilt.Yet();
}
