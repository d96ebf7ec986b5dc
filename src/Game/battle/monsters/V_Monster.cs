namespace EmberWilds;

/// <summary>Monster actor.</summary>
public partial class V_Monster : Component
{
    public Monster_All_Pb prefab_Name;
    public MonsterObj monsterObj;
    public GDEMonsterSpRootData? monsterSpRoot;

    /// <summary>"null" for an ordinary monster.</summary>
    public string boss_key = "null";

    /// <summary>1 strikes near by, 2 from afar.</summary>
    public int attackType = 1;
    public SceneObject? shootPoint2;

    public bool isInRoom,
        isDead;

    /// <summary>Held still outside its room.</summary>
    public bool isOuterRoomStoping;

    /// <summary>How many clouds of the player's smoke it stands in.</summary>
    public int isInPlayerSmoke;
    public bool gb_is_freeze_ing,
        gb_is_dizzy_ing,
        gb_is_low_atk_ing;

    // Its body, the middle and the feet of it, and its bars
    public Figure sp;
    public SceneObject blood,
        box;
    public Sprite hpBarSp,
        hpBarFlipSp,
        hpBarBgSp;
    public Sprite? blockHpBarSp,
        blockHpFlipBarSp;
    public Drawable? block_effect_sp;

    public bool isBoss() => boss_key != "null";

    public bool isLittleBoss() => boss_key.Contains("little_boss");

    public bool isBigBoss() => isBoss() && !isLittleBoss();

    /// <summary>The rate of the boss's present attack.</summary>
    public float getCurAttackOrderStr_rate() => NotBuilt.Yet<float>();

    /// <summary>Takes the monster out of the fight without any reward.</summary>
    public void destroyMy(bool isDestroy, string come_from) => NotBuilt.Yet();
}
