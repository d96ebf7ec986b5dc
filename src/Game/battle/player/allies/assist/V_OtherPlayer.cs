namespace EmberWilds;

/// <summary>Another player's avatar, who fights at the player's side with a rifle or a bow.</summary>
public partial class V_OtherPlayer : FightingAlly
{
    /// <summary>How many figures there are for other players; their numbers begin at 1.</summary>
    public const int LookCount = 4;

    /// <summary>How many coats the helper in the tutorial has; their numbers begin at 1.</summary>
    public const int CoatCount = 6;
    private const int LevelOfProcs = 16,
        LookOfTutorialHelper = 4;
    private const float LiesSeconds = 3,
        GreetingSeconds = 4;

    public OtherPlayerObj otherPlayerObj = null!;
    public ref OtherPlayerObj Fighter => ref otherPlayerObj;

    /// <summary>
    /// Whether the avatar stays where he is while he has no target, instead of going back to the player.
    /// </summary>
    public bool isAi;
    public ref bool FightsOnHisOwn => ref isAi;

    private bool _hasGreeted;

    public AvatarWeapon Weapon { get; private set; } = AvatarWeapon.Rifle;
    public override int Id => FighterId.OtherPlayer;
    protected override Companion Stats => Fighter;
    protected override float ShockWaveSize => 0.3f;

    /// <summary>Whether the avatar stands in the rock, where he may land when the player enters the mine.</summary>
    private bool IsInTheRock =>
        !World.Paths.IsWalkable(Feet.Position) && World.Paths.IsWalkable(Registry.Hero.getFootPos());

    [TemplateName]
    public static string TemplateOf([CheckedWith("1..4")] int look) =>
        $"LoadPrefab/OhterPlayer/Other_Player_{look}";

    public static int DrawLook() =>
        Registry.IsWithTutorialHelper ? LookOfTutorialHelper : Util.rndInt(1, LookCount + 1);

    public static string FigureOf(int look, int coat) =>
        look == LookOfTutorialHelper ? HelperIn(coat) : FigureOf(look);

    [FigureName]
    private static string FigureOf([CheckedWith("1..4")] int look) => $"Other_Player_{look}";

    [FigureName]
    private static string HelperIn([CheckedWith("1..6")] int coat) =>
        $"Other_Player_{LookOfTutorialHelper}_{coat}";

    public void enableOtherPlayerAi() => Think();

    public void disableOtherPlayerAi() => StopThinking();

    public void Greet()
    {
        if (_hasGreeted || !ModeTraits.HasPartner)
            return;
        _hasGreeted = true;
        string line = LangUtil.getStr("我们一同前往，小心那些烦人的怪物");
        Registry.Hud?.ShowSpeech($"[87C3FF]{Markup.Quoted(Fighter.playerName)}: {line}[-]", GreetingSeconds);
    }

    public override void playIdleAnimForAi() => Stand(Weapon.Idle);

    public override void playMoveAnimForAi() => Stride(Weapon.Move);

    public override void FlipX()
    {
        base.FlipX();
        (hpBarSp.Object.Active, hpBarFlipSp.Object.Active) = (!isFlip, isFlip);
        hpBarSp.Width = hpBarFlipSp.Width = baseHpBarWidth * Stats.curHp / Stats.maxHp;
    }

    public void reCheckDir()
    {
        if (Target != null)
            Face(AimPoint.X <= Middle.Position.X ? V_Monster.Left : V_Monster.Right);
    }

    public void FaceTarget() => reCheckDir();

    public void playDead()
    {
        isDead = true;
        StopThinking();
        Perform(Dead);
        After(LiesSeconds, destroyNow);
    }

    /// <summary>
    /// Removes the avatar. His record stays in the registry, since his last shots may still be on their way.
    /// </summary>
    public override void destroyNow()
    {
        if (!Exists)
            return;
        if (Registry.OtherPlayerActor == this)
            (Registry.OtherPlayerObject, Registry.OtherPlayerActor) = (null, null);
        Fighter.v_OtherPlayer = null;
        Object.Destroy();
    }

    protected override void Start()
    {
        ForgetFight();
        Weapon = AvatarWeapon.Draw(World.Chance);
        HoldGun();
        playIdleAnimForAi();
    }

    protected override void Update()
    {
        if (isDead)
            return;
        if (!isAttacking)
            checkFlipX();
        MakeRoom();
        if (
            CountDown(ref checkFarFromTip, period: 1)
            && !isAttacking
            && !Registry.IsInWorldBossFight
            && (IsLeftBehind || IsInTheRock)
        )
            Registry.Hero.FetchOtherPlayer();
        HitBody.CheckBuff();
    }

    protected override void RollGearEffects(Vector2 hitAt, V_Monster? monster)
    {
        if (Fighter.curLevel >= LevelOfProcs)
            base.RollGearEffects(hitAt, monster);
    }
}
