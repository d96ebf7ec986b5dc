namespace EmberWilds;

// Plain names for the state that the hero is in
public static partial class MyGameGolbal
{
    /// <summary>The player can't move for ice.</summary>
    public static ref bool IsFrozen => ref gb_is_freeze_ing;

    /// <inheritdoc cref="gb_is_dizzy_ing"/>
    public static ref bool IsStunned => ref gb_is_dizzy_ing;

    /// <inheritdoc cref="gb_is_web_ing"/>
    public static ref bool IsInWeb => ref gb_is_web_ing;

    /// <inheritdoc cref="gb_is_move_slowing"/>
    public static ref bool IsSlowed => ref gb_is_move_slowing;

    /// <summary>No new shake may begin yet: the last was just now.</summary>
    public static ref bool MustShakeWait => ref gb_nearBoxAttackShanking;

    /// <summary>Game time from which the affix that makes invincible works again.</summary>
    public static ref float InvincibleAgainAt => ref gb_wu_di_cd;

    /// <summary>Seconds that the affix of invincibility rests.</summary>
    public static ref float InvincibleRest => ref gb_wu_di_cd_tip;

    /// <summary>Game time from which the player can eat and drink again.</summary>
    public static ref float EatsAgainAt => ref canEatItemCdTime;

    /// <summary>Game time from which the player can use a healing thing again.</summary>
    public static ref float HealsAgainAt => ref canEatHealingCdTime;

    /// <inheritdoc cref="gb_is_change_weapon_ing"/>
    public static ref bool IsChangingWeapon => ref gb_is_change_weapon_ing;

    /// <inheritdoc cref="isGameOver"/>
    public static ref bool IsPlayerDead => ref isGameOver;

    /// <summary>The player drives a car.</summary>
    public static ref bool IsDriving => ref isDrive;

    /// <inheritdoc cref="curDrive"/>
    public static ref playerDriveCar? DrivenCar => ref curDrive;
}
