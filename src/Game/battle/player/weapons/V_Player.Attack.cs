namespace EmberWilds;

public partial class V_Player
{
    private const float FightSeconds = 4,
        Idle = -1,
        EarlyTapSeconds = 0.3f,
        SoundVolume = 0.55f;

    public float timeCanFire;
    public ref float NextAttackAt => ref timeCanFire;

    public static bool IsInLimitOrArchery => Registry.IsInLimitChallenge || Registry.IsInArchery;
    public static bool IsInModeWithRunBuffs => IsInLimitOrArchery || Registry.IsInRescue;

    /// <summary>A tap that comes before the last attack is over still counts until this game time.</summary>
    private float _answersTapUntil = Idle;

    private static int FamilyInHand => HitProcs.FamilyInHand;

    public bool WantsAttack => Registry.IsAttackHeld || Clock.Now < _answersTapUntil;

    public bool IsStriking => isShooting || IsSwinging;

    private bool IsBusyAttacking => IsStriking || Clock.Now <= NextAttackAt;

    /// <summary>Called as the attack button goes down.</summary>
    public void BeginAttack()
    {
        _isNewPress = true;
        if (!CheckAttack() && IsBusyAttacking)
            _answersTapUntil = Clock.Now + EarlyTapSeconds;
        _isNewPress = false;
    }

    public void ForgetTap() => _answersTapUntil = Idle;

    /// <summary>Attacks with the weapon in hand, if that is possible now.</summary>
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

    public HeroView getDirStr() => Facing.ViewOf(Movement.playerDir);

    /// <summary>
    /// Ends a shot or swing whose animation is about to be replaced. A replaced animation never calls the end.
    /// </summary>
    public void BreakOffAttack()
    {
        isShooting = IsSwinging = MayDash = false;
        GripHand?.Play("idle", from: 0);
        BarrelHand?.Play("idle", from: 0);
        Movement.LowerGun();
        Movement.ForgetWeaponAskedFor();
    }

    private void Sound(string name)
    {
        if (name.Length > 0)
            Audio_Util.Play(name, Object, SoundVolume);
    }
}
