namespace EmberWilds;

/// <summary>A monster, little boss or boss on a battle map. This file has its state, its parts and the beginning of each life.</summary>
public partial class V_Monster : Component
{
    /// <summary>The <see cref="boss_key"/> of an ordinary monster, and the drop key that drops nothing.</summary>
    public const string None = "null";

    /// <summary>Boss keys that leave the choice of the record to the monster.</summary>
    public const string AnyLittleBoss = "little_boss",
        AnyBigBoss = "big_boss";

    /// <summary>The kinds of <see cref="attackType"/>.</summary>
    public const int Melee = 1,
        Ranged = 2;

    public Monster_All_Pb prefab_Name;
    public MonsterObj monsterObj;
    public GDEMonsterSpRootData? monsterSpRoot;
    public int curLevel;

    /// <summary>0 leaves the experience of the kill to the rules.</summary>
    public int giveExp;
    public string boss_key = None;

    /// <summary>A monster that a map places by itself gets its stats from this <see cref="MonsterType"/> and level.</summary>
    public int specialType,
        specialLevel;

    public bool isInRoom;

    /// <summary>Made by another monster or a skill: its kill gives nothing.</summary>
    public bool isSpawnMonster;

    /// <summary>It storms the shelter, and goes for <see cref="waveTargetFor999"/> instead of the player.</summary>
    public bool is999WaveMonster;
    public SceneObject? waveTargetFor999;

    /// <summary>A copy that only warms the pool.</summary>
    public bool isUseLoad;

    /// <summary>It thinks and walks whenever it is free to.</summary>
    public bool isOpenAi = true;

    /// <summary>Hits stagger it and knock it back.</summary>
    public bool isHard = true;

    /// <summary>The <see cref="FighterId"/> of whom it is after.</summary>
    public int isTargetToPlayer = FighterId.Player;
    public int attackType = Melee;

    public bool isAttacking,
        isHurting,
        isDefIng,
        isDead;

    /// <summary>Held still outside its room.</summary>
    public bool isOuterRoomStoping;

    /// <summary>In the air during a skill: every hit misses.</summary>
    public bool isJumping;

    /// <summary>How many clouds of the player's smoke it stands in.</summary>
    public int isInPlayerSmoke;

    public Figure sp;

    /// <summary>The middle of its body, and its feet.</summary>
    public SceneObject blood,
        box;
    public Collider hurtBox;
    public BehaviourTree? ai;
    public PathAgent pathAgent;
    public SortLiveUtil mySortLiveUtil;

    /// <summary>Carries the points and boxes of a boss's skills.</summary>
    public SceneObject? skill_about;

    /// <summary>As the template has them; each new life begins with them.</summary>
    public Colour initColor;
    public float initScale,
        initAvoidRadius;

    /// <summary>The figure is both its picture and its animator.</summary>
    public Figure anim => sp;

    /// <summary>It attacks, staggers or guards.</summary>
    public bool IsBusy => isAttacking || isHurting || isDefIng;

    public bool isBoss() => boss_key != None;

    public bool isLittleBoss() => isBoss() && boss_key.Contains(AnyLittleBoss);

    public bool isBigBoss() => isBoss() && !isLittleBoss();

    public Vector2 getFootPos() => box.Position;

    public void setMonsterObj(
        int type,
        int level,
        string boss_key,
        string special_drop_key,
        bool isOpenAi,
        bool isInRoom,
        bool isSpawnMonster,
        bool is999WaveMonster
    ) => NotBuilt.Yet();

    public void enableAi() => NotBuilt.Yet();

    public void disableAi() => NotBuilt.Yet();

    public void reset() => NotBuilt.Yet();

    /// <summary>Gives a boss what its skills need. Runs each time a boss has got its stats.</summary>
    partial void EquipSkills();

    /// <summary>Ends what the skills of the last life have left: flags, counts and boxes.</summary>
    partial void ResetSkills();
}
