namespace EmberWilds;

// One button attacks: he picks the nearest target himself, and shoots or swings
public partial class V_Player
{
    /// <summary>So long after a shot he keeps his gun up, and his face to the target.</summary>
    public const float ShootingStanceSeconds = 0.6f;

    private const float FightSeconds = 4,
        Idle = -1,
        EarlyTapSeconds = 0.3f,
        SoundVolume = 0.55f;

    /// <summary>Game time before which no attack begins.</summary>
    public float timeCanFire;

    /// <inheritdoc cref="timeCanFire"/>
    public ref float NextAttackAt => ref timeCanFire;

    /// <summary>He has attacked in the last four seconds.</summary>
    public bool isFighting;

    /// <summary>He has pulled the trigger just now: wherever he walks, he keeps his face to the target.</summary>
    public bool isShootFighting;

    /// <summary>Real seconds that are left of <see cref="isFighting"/>. He begins as if he had just fought.</summary>
    public float checkFightingTip = FightSeconds;

    /// <summary>Real seconds that are left of <see cref="KeepsFacingTarget"/>. It runs out for the first time without a shot, two seconds after he has come.</summary>
    public float checkShootFightingTip = 2;

    /// <summary>The limit and the archery challenge: no hunger, no ammunition, but volleys.</summary>
    public static bool IsInLimitOrArchery => Registry.IsInLimitChallenge || Registry.IsInArchery;

    /// <summary>The challenges and the rescue: he chooses buffs for the run, shoots in volleys, and monsters come in crowds.</summary>
    public static bool IsInModeWithRunBuffs => IsInLimitOrArchery || Registry.IsInRescue;

    private bool _isNewPress;

    /// <summary>Why he doesn't attack, as it stands on the screen; null when he does.</summary>
    private string? _refusal;

    /// <summary>Game time until which he still answers a tap that came before the last attack was over.</summary>
    private float _answersTapUntil = Idle;

    /// <summary>The <see cref="WeaponFamily"/> of the weapon in his hand.</summary>
    private static int FamilyInHand => HitProcs.FamilyInHand;

    /// <summary>The fire key is held, or was tapped a moment too early.</summary>
    public bool WantsAttack => Registry.IsAttackHeld || Clock.Now < _answersTapUntil;

    private bool IsBusyAttacking => isShooting || IsSwinging || Clock.Now <= NextAttackAt;

    /// <summary>The fire key goes down. Only now he is told that nobody is near: while it stays down, he waits for a target.</summary>
    public void BeginAttack()
    {
        _isNewPress = true;
        if (!CheckAttack() && IsBusyAttacking)
            _answersTapUntil = Clock.Now + EarlyTapSeconds;
        _isNewPress = false;
    }

    /// <summary>A tap of the attack button that he hasn't answered yet counts no more.</summary>
    public void ForgetTap() => _answersTapUntil = Idle;

    /// <summary>Asks for the next attack; true when one has begun.</summary>
    public bool CheckAttack()
    {
        try
        {
            if (Registry.IsChangingWeapon || !checkCanAttackMain())
                return false;
            bool hasBegun =
                IsMech || Registry.Player.Weapons.SlotInHand == EquipType.Melee
                    ? CheckNearAtk()
                    : CheckShootNow();
            if (hasBegun)
            {
                ForgetTap();
                TakeBackRefusal();
            }
            return hasBegun;
        }
        catch (Exception error)
        {
            Log.Error("the attack fails", error);
            return false;
        }
    }

    public bool checkCanAttackMain()
    {
        var hud = Registry.Hud;
        bool isAway = Registry.IsPlayerDead || Registry.InControl == Guide.Scene || Registry.IsDriving;
        if (isAway || hud is { IsAsideForWindow: true } || !WantsAttack)
            return false;
        if (Hindrance() is not { } reason)
            return true;
        hud?.showAlertTxt(LangUtil.getStr(reason));
        return false;
    }

    private static string? Hindrance() =>
        Registry.IsFrozen ? "冰冻中，无法攻击"
        : Registry.IsStunned ? "昏迷中，无法攻击"
        : Registry.IsInWeb ? "蜘蛛网缠住了手臂，无法攻击"
        : null;

    /// <summary>Any monster goes before any crate, also one that only a bullet reaches.</summary>
    public SortLiveUtil? findNearTarget() =>
        findNearTagertNow(Registry.MonstersInReach)
        ?? TargetInSight()
        ?? findNearTagertNow(Registry.PropsInReach);

    /// <summary>The camera looks ahead of one who runs, and stops at the edge of a map: then enemies are on the screen, and not near him.</summary>
    private SortLiveUtil? TargetInSight()
    {
        const float ShortOfBulletsEnd = 5.1f;
        if (IsMech || Registry.Player.Weapons.SlotInHand == EquipType.Melee || !GunInHand.ShootsFar)
            return null;
        SortLiveUtil? nearest = null;
        float least = ShortOfBulletsEnd;
        foreach (var enemy in Registry.Monsters)
        {
            if (!enemy.IsAwake || !enemy.IsOnScreen)
                continue;
            float distance = Util.DistanceToPlayer(enemy.Feet.Position);
            if (distance < least)
                (nearest, least) = (enemy.Sorting, distance);
        }
        return nearest;
    }

    public SortLiveUtil? findNearTagertNow(List<SortLiveUtil>? targets)
    {
        if (targets == null)
            return null;
        targets.RemoveAll(static target => !target.Exists);
        SortLiveUtil? nearest = null;
        float least = float.MaxValue;
        foreach (var target in targets)
        {
            float distance = Util.DistanceToPlayer(target.Feet!.Position);
            if (distance < least)
                (nearest, least) = (target, distance);
        }
        return nearest;
    }

    public bool checkHasNearTarget() => findNearTarget() != null;

    /// <summary>The view from which he is seen now.</summary>
    public HeroView getDirStr() => Facing.ViewOf(Movement.playerDir);

    /// <summary>Ends a shot or swing whose clip is about to be replaced, and so would never call its end.</summary>
    public void BreakOffAttack()
    {
        isShooting = IsSwinging = MayDash = false;
        GripHand?.Play("idle", from: 0);
        BarrelHand?.Play("idle", from: 0);
        Movement.LowerGun();
        Movement.ForgetWeaponAskedFor();
    }

    /// <summary>Ends the fight, and the combo with it, four seconds after his last attack.</summary>
    public void checkFightingChange()
    {
        if (!HasRunOut(ref checkFightingTip))
            return;
        isFighting = IsSwinging = false;
        ComboStep = FirstComboStep;
    }

    /// <summary>Lets him look where he walks again, some time after his last shot.</summary>
    public void checkShootFightingChange()
    {
        if (HasRunOut(ref checkShootFightingTip))
            CeaseFire();
    }

    /// <summary>True once: the timer rests then.</summary>
    private bool HasRunOut(ref float secondsLeft) =>
        secondsLeft != Idle && IsDue(ref secondsLeft, interval: Idle);

    private void CeaseFire()
    {
        KeepsFacingTarget = false;
        SaveRounds();
    }

    /// <summary>He fights, for at least four seconds more.</summary>
    private void EnterFight()
    {
        isFighting = true;
        checkFightingTip = FightSeconds;
    }

    /// <summary>Says why there is no attack, if the button has just been pressed. Always false.</summary>
    private bool RefuseForTarget(string reason)
    {
        if (_isNewPress)
            // a warning waits until any other line has been read
            Registry.Hud?.ShowWarning(_refusal = LangUtil.getStr(reason), seconds: 1);
        return false;
    }

    /// <summary>Tells the player why nothing happens.</summary>
    private bool Refuse(string reason, float seconds)
    {
        Registry.Hud?.showErrTxt(_refusal = LangUtil.getStr(reason), seconds);
        return false;
    }

    /// <summary>That one gun is empty is no news while the other one fires.</summary>
    private void TakeBackRefusal()
    {
        if (_refusal != null && Registry.Hud is { } hud && hud.ErrorText.Text == _refusal)
            hud.HideErrTxt();
        _refusal = null;
    }

    /// <summary>A sound from where he is.</summary>
    private void Sound(string name)
    {
        if (name.Length > 0)
            Audio_Util.Play(name, Object, SoundVolume);
    }
}
