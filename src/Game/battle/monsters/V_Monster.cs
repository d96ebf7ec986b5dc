namespace EmberWilds;

/// <summary>A monster, elite or boss on a battle map. This file has its state, its parts and the beginning of each life.</summary>
public partial class V_Monster : Component
{
    /// <summary>Boss keys that leave the choice of the record to the monster.</summary>
    public const string AnyLittleBoss = "little_boss",
        AnyBigBoss = "big_boss";

    /// <summary>The kinds of <see cref="attackType"/>.</summary>
    public const int Melee = 1,
        Ranged = 2;

    private const float ShownAfterSeconds = 0.6f,
        LatestCrySeconds = 1.5f;

    /// <summary>Its kind, which names its template.</summary>
    public Monster_All_Pb prefab_Name;

    /// <summary>Its health, attack and other values in this life.</summary>
    public MonsterObj monsterObj;

    /// <inheritdoc cref="KindProfile"/>
    public GDEMonsterSpRootData? monsterSpRoot;

    /// <summary>What sets its kind apart from others: range, speed, special ways.</summary>
    public ref GDEMonsterSpRootData? KindProfile => ref monsterSpRoot;
    public int curLevel;

    /// <summary>0 leaves the experience of the kill to the rules.</summary>
    public int giveExp;

    /// <summary>The key of its record if it is a boss; <see cref="Noted.Null"/> for an ordinary one.</summary>
    public string boss_key = Noted.Null;

    /// <summary>A monster that a map places by itself gets its stats from this <see cref="MonsterType"/>.</summary>
    public int specialType;

    /// <summary>The level of a monster that a map places by itself.</summary>
    public int specialLevel;

    /// <summary>It belongs to a room of a building, and stays in there.</summary>
    public bool isInRoom;

    /// <summary>Made by another monster or a skill: its kill gives nothing.</summary>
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

    /// <summary>It thinks and walks whenever it is free to.</summary>
    public bool isOpenAi = true;

    /// <inheritdoc cref="isOpenAi"/>
    public ref bool ActsByItself => ref isOpenAi;

    /// <summary>It lives, and may come for somebody at any moment.</summary>
    public bool IsAwake => IsSwitchedOn && !isDead && ActsByItself && !IsHeldOutsideRoom;

    /// <summary>Game time of its first attack at the earliest.</summary>
    public float strikesFrom;

    /// <summary>Hits stagger it and knock it back.</summary>
    public bool isHard = true;

    /// <inheritdoc cref="isHard"/>
    public ref bool Flinches => ref isHard;

    /// <summary>The <see cref="FighterId"/> of whom it is after.</summary>
    public int isTargetToPlayer = FighterId.Player;

    /// <inheritdoc cref="isTargetToPlayer"/>
    public ref int TargetFighter => ref isTargetToPlayer;

    /// <summary><see cref="Melee"/> or <see cref="Ranged"/>.</summary>
    public int attackType = Melee;

    /// <summary>What it does now. It guards (<see cref="isDefIng"/>) also while it is curled up or lays a mine.</summary>
    public bool isAttacking,
        isHurting,
        isDefIng,
        isDead;

    /// <summary>Hits do it no harm: it holds its guard up, lays a mine, or is in the middle of a skill such as its rolling run.</summary>
    public ref bool IsInvulnerable => ref isDefIng;

    /// <summary>Held still outside its room.</summary>
    public bool isOuterRoomStoping;

    /// <inheritdoc cref="isOuterRoomStoping"/>
    public ref bool IsHeldOutsideRoom => ref isOuterRoomStoping;

    /// <summary>Where it stood before it was parked.</summary>
    public System.Numerics.Vector2 savePos;

    /// <summary>In the air during a skill: every hit misses.</summary>
    public bool isJumping;

    /// <summary>How many clouds of the player's smoke it stands in.</summary>
    public int isInPlayerSmoke;

    /// <inheritdoc cref="isInPlayerSmoke"/>
    public ref int SmokeClouds => ref isInPlayerSmoke;

    public Figure sp;
    public ref Figure Figure => ref sp;

    /// <summary>The middle of its body.</summary>
    public SceneObject blood;

    /// <inheritdoc cref="blood"/>
    public ref SceneObject Middle => ref blood;

    /// <summary>Its feet.</summary>
    public SceneObject box;

    /// <inheritdoc cref="box"/>
    public ref SceneObject Feet => ref box;

    /// <summary>What is hit.</summary>
    public Collider hurtBox;

    /// <summary>What the player aims at.</summary>
    public Collider aimBox;

    /// <summary>What stands in smoke or behind a building.</summary>
    public Collider footBox;

    /// <summary>Its mind; null for a kind that has none.</summary>
    public BehaviourTree? ai;
    public PathAgent pathAgent;

    /// <summary>Its place in the drawing order, and as a target.</summary>
    public SortLiveUtil mySortLiveUtil;

    /// <summary>Carries the points and boxes of a boss's skills.</summary>
    public SceneObject? skill_about;

    /// <summary>As the template has them; each new life begins with them.</summary>
    public Colour initColor;

    /// <summary>The size of its template; it is mirrored and resized from there.</summary>
    public float initScale;

    public float initAvoidRadius;

    private int _ownExp,
        _ownDeadSpawnCount;

    /// <summary>The figure is both its picture and its animator.</summary>
    public Figure anim => Figure;

    /// <summary>It attacks, staggers or guards.</summary>
    public bool IsBusy => isAttacking || IsStaggering || IsInvulnerable;

    /// <summary>A boss of any size.</summary>
    public bool isBoss() => BossKey != Noted.Null;

    /// <summary>An elite.</summary>
    public bool isLittleBoss() => IsBossOrElite() && BossKey.Contains(AnyLittleBoss);

    /// <summary>A chapter's or a mode's boss.</summary>
    public bool isBigBoss() => IsBossOrElite() && !IsElite;

    public Vector2 getFootPos() => Feet.Position;

    /// <summary>It thinks and walks again, and whatever it was doing is over.</summary>
    public void enableAi()
    {
        isAttacking = IsStaggering = false;
        SwitchMind(true);
    }

    /// <summary>A monster that was put there asleep thinks from now on, and goes on after it has been frozen or stunned.</summary>
    public void Rouse()
    {
        ActsByItself = true;
        enableAi();
    }

    /// <summary>The monster acts no more by itself.</summary>
    public void disableAi() => SwitchMind(false);

    /// <summary>Remembers what the template says. It runs as the copy is made, so that nothing of what its spawner sets is lost.</summary>
    public void init()
    {
        initColor = Figure.Tint;
        Figure.Dust = "step_dust";
        initScale = MathF.Abs(Object.LocalScale.X);
        initAvoidRadius = pathAgent.AvoidRadius;
        if (nearWeaponBox is { Shape: ColliderShape.Circle })
            Warnings.FlattenRoundBlow(nearWeaponBox, initScale);
        (_ownExp, _ownDeadSpawnCount) = (OwnExperience, deadSpawnCount);
        initHpBar();
        reset();
    }

    /// <summary>Begins a new life.</summary>
    public void reset()
    {
        isAttacking =
            IsStaggering =
            IsInvulnerable =
            isDead =
            isJumping =
            IsHeldOutsideRoom =
            _isHopping =
                false;
        TargetFighter = FighterId.Player;
        SmokeClouds = 0;
        StormTarget = null;
        (OwnExperience, deadSpawnCount) = (_ownExp, _ownDeadSpawnCount);
        World.Tweens.Kill(Object);
        clearBuff();
        ResetBody();
        ResetHurts();
        ResetAttacks();
        ResetSkills();
        if (Registry.InControl == Guide.Scene)
            return;
        ai?.End();
        SwitchMind(ActsByItself);
        After(Util.rndFloat(0, LatestCrySeconds), CryOut);
    }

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
        TickLeap();
        TickLunge();
        KeepSightLineOnTarget();
    }

    /// <summary>Gives a boss what its skills need. Runs each time a boss has got its stats.</summary>
    partial void EquipSkills();

    /// <summary>Ends what the skills of the last life have left: flags, counts and boxes.</summary>
    partial void ResetSkills();

    /// <summary>Lets it think and walk, or stops both.</summary>
    private void SwitchMind(bool isOn)
    {
        pathAgent.Enabled = isOn;
        if (ai == null)
            return;
        ai.Enabled = isOn;
        if (isOn)
            ai.Begin();
        else
            ai.End();
    }

    private void ResetBody()
    {
        (Figure.Tint, Figure.Flash, Figure.Paused) = (initColor, 0, false);
        if (Figure.Layer == GameWorld.CorpseLayer)
            Figure.Layer = GameWorld.StandingLayer;
        // An ambush hides its monsters on another layer until then
        After(ShownAfterSeconds, ShowBody);
        Act(MonsterState.Idle);
        isDeadAnimPlayOver = _isBurrowing = _wasCorpseTimeUp = false;
        (checkFlipTimeTip, lastX) = (FirstFacingCheckSeconds, NoLastPlace);
        (pathAgent.Suspended, pathAgent.AvoidRadius) = (false, initAvoidRadius);
        SetCanBeHit(true);
        HideBars();
        _hasGlow = false;
        Glow(false);
        ShieldEffect?.Object.Active = false;
    }

    private void ShowBody()
    {
        if (!isDead)
            Figure.Layer = GameWorld.StandingLayer;
    }

    /// <summary>Whether it can be hit, aimed at and wrapped in smoke.</summary>
    private void SetCanBeHit(bool isOn) => hurtBox.Enabled = aimBox.Enabled = footBox.Enabled = isOn;

    /// <summary>Plays a state from its start, at its own speed unless the monster can't move.</summary>
    private void Act(string state)
    {
        Figure.Speed = IsFrozenOrDizzy ? 0 : 1;
        Figure.Play(state, from: 0);
    }

    private void CryOut()
    {
        const float heardWhileDriving = 0.1f;
        if (IsSwitchedOn && !isDead && (!Registry.IsDriving || World.Chance.Next() < heardWhileDriving))
            EventSounds.monsterCallPlay(Kind, Object);
    }
}
