namespace EmberWilds;

// What it does and suffers at the moment, and whom it is after
public partial class V_Monster
{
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

    /// <inheritdoc cref="isHurting"/>
    public ref bool IsStaggering => ref isHurting;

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

    /// <summary>It attacks, staggers or guards.</summary>
    public bool IsBusy => isAttacking || IsStaggering || IsInvulnerable;
}
