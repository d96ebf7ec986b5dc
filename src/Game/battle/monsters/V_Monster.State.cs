namespace EmberWilds;

public partial class V_Monster
{
    public bool isOpenAi = true;
    public ref bool ActsByItself => ref isOpenAi;

    public bool IsAwake => IsSwitchedOn && !isDead && ActsByItself && !IsHeldOutsideRoom;

    /// <summary>Game time before which the monster doesn't attack.</summary>
    public float strikesFrom;
    public bool isHard = true;
    public ref bool Flinches => ref isHard;

    /// <summary>The <see cref="FighterId"/> of the fighter whom the monster attacks.</summary>
    public int isTargetToPlayer = FighterId.Player;
    public ref int TargetFighter => ref isTargetToPlayer;

    /// <summary>Whether the monster fights from near or from afar: <see cref="Melee"/> or <see cref="Ranged"/>.</summary>
    public int attackType = Melee;

    public bool isAttacking,
        isHurting,
        isDefIng,
        isDead;
    public ref bool IsStaggering => ref isHurting;

    /// <summary>True while hits do the monster no harm.</summary>
    public ref bool IsInvulnerable => ref isDefIng;

    /// <summary>True while the monster is held still because the player is in a building and the monster is outside.</summary>
    public bool isOuterRoomStoping;
    public ref bool IsHeldOutsideRoom => ref isOuterRoomStoping;

    /// <summary>Where the monster stood before the player went into a building.</summary>
    public System.Numerics.Vector2 savePos;

    /// <summary>True while the monster is in the air during a skill.</summary>
    public bool isJumping;
    public int isInPlayerSmoke;
    public ref int SmokeClouds => ref isInPlayerSmoke;

    public bool IsBusy => isAttacking || IsStaggering || IsInvulnerable;
}
