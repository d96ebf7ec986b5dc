namespace EmberWilds;

/// <summary>A monster, elite or boss on a battle map. This file has what it is, and what it does in each frame.</summary>
public partial class V_Monster : Component
{
    /// <summary>The kinds of <see cref="attackType"/>.</summary>
    public const int Melee = 1,
        Ranged = 2;

    /// <summary>Its kind, which names its template.</summary>
    public Monster_All_Pb prefab_Name;

    public ref Monster_All_Pb Kind => ref prefab_Name;

    /// <summary>Its health, attack and other values in this life.</summary>
    public MonsterObj monsterObj;

    /// <summary>Its health, attack and rates.</summary>
    public ref MonsterObj Stats => ref monsterObj;

    /// <inheritdoc cref="KindProfile"/>
    public GDEMonsterSpRootData? monsterSpRoot;

    /// <summary>What sets its kind apart from others: range, speed, special ways.</summary>
    public ref GDEMonsterSpRootData? KindProfile => ref monsterSpRoot;
    public int curLevel;

    /// <summary>0 leaves the experience of the kill to the rules.</summary>
    public int giveExp;

    /// <summary>What its kill is worth, before bonuses and levels count; 0 = as much as any kill.</summary>
    public ref int OwnExperience => ref giveExp;

    /// <summary>It belongs to a room of a building, and stays in there.</summary>
    public bool isInRoom;

    /// <summary>Made by a monster or a skill: its kill gives nothing.</summary>
    public bool isSpawnMonster;

    /// <inheritdoc cref="isSpawnMonster" />
    public bool IsOffspring => isSpawnMonster;

    /// <summary>It storms the shelter, and goes for <see cref="waveTargetFor999"/> instead of the player.</summary>
    public bool is999WaveMonster;

    /// <inheritdoc cref="is999WaveMonster"/>
    public ref bool StormsShelter => ref is999WaveMonster;

    /// <summary>The part of the shelter's wall that it goes for when it storms the shelter.</summary>
    public SceneObject? waveTargetFor999;

    /// <inheritdoc cref="waveTargetFor999"/>
    public ref SceneObject? StormTarget => ref waveTargetFor999;

    /// <summary>A copy that only warms the pool.</summary>
    public bool isUseLoad;

    protected override void Awake() => init();

    protected override void OnSpawned() => reset();

    protected override void Start()
    {
        if (specialType != 0)
            setMonsterObj(specialType, specialLevel, BossKey, actsAtOnce: false);
        FaceTarget();
        if (!isUseLoad)
            return;
        isUseLoad = false;
        UltimatePool.despawn(Object);
    }

    protected override void OnEnable()
    {
        if (!Registry.Monsters.Contains(this))
            Registry.Monsters.Add(this);
    }

    protected override void OnDisable() => Registry.Monsters.Remove(this);

    protected override void Update()
    {
        checkFlipX();
        CheckBuff();
        CheckStagger();
        CheckWeapons();
        TakeNudgeBack();
        TickAssault();
        TickLunge();
        ShowNudge();
        KeepSightLineOnTarget();
    }

    /// <summary>Gives a boss what its skills need. Runs each time a boss has got its stats.</summary>
    partial void EquipSkills();

    /// <summary>Ends what the skills of the last life have left: flags, counts and boxes.</summary>
    partial void ResetSkills();

    /// <summary>Plays a state from its start, at its own speed unless the monster can't move.</summary>
    private void Act(string state)
    {
        Figure.Speed = IsFrozenOrDizzy ? 0 : 1;
        Figure.Play(state, from: 0);
    }
}
