namespace EmberWilds;

/// <summary>A monster, elite or boss on a battle map.</summary>
public partial class V_Monster : Component
{
    public const int Melee = 1,
        Ranged = 2;

    public Monster_All_Pb prefab_Name;

    public ref Monster_All_Pb Kind => ref prefab_Name;

    public MonsterObj monsterObj;
    public ref MonsterObj Stats => ref monsterObj;

    public GDEMonsterSpRootData? monsterSpRoot;

    public ref GDEMonsterSpRootData? KindProfile => ref monsterSpRoot;
    public int curLevel;

    /// <summary>The experience for the kill, before bonuses and levels change it; 0 = the usual amount.</summary>
    public int giveExp;
    public ref int OwnExperience => ref giveExp;

    /// <summary>Whether the monster belongs to a room of a building.</summary>
    public bool isInRoom;

    /// <summary>Whether the monster was made by another monster or a skill. The player gets no experience for killing it then.</summary>
    public bool isSpawnMonster;

    public bool IsOffspring => isSpawnMonster;

    public bool is999WaveMonster;
    public ref bool StormsShelter => ref is999WaveMonster;

    public SceneObject? waveTargetFor999;
    public ref SceneObject? StormTarget => ref waveTargetFor999;

    /// <summary>Whether this copy was made only to fill the pool in advance.</summary>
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

    protected override void OnDisable()
    {
        Registry.Monsters.Remove(this);
        if (_lastToCome == this)
            _lastToCome = null;
    }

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

    partial void EquipSkills();

    partial void ResetSkills();

    private void Act(string state)
    {
        Figure.Speed = IsFrozenOrDizzy ? 0 : 1;
        Figure.Play(state, from: 0);
    }
}
