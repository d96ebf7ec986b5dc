namespace EmberWilds;

/// <summary>What a follower's talent does: the <c>type</c> of its record. Talents with numbers above 200 act from time to time, the others always.</summary>
public static class FollowerSkillKind
{
    // Talents that take the place of an attack
    public const int Heal = 201;
    public const int Stomp = 202;
    public const int Charge = 214;

    /// <summary>A meal that gives the followers more attack and defence for a while.</summary>
    public const int Meal = 217;

    public const int Combo = 220;

    // Talents that give a buff before an attack
    public const int CriticalUp = 203;
    public const int Taunt = 204;
    public const int SureStun = 205;
    public const int HalfDamageTaken = 206;
    public const int SureDodge = 209;

    // Talents that give a buff by chance
    /// <summary>More move speed and hit rate for a while.</summary>
    public const int Fleetness = 212;

    /// <summary>More attack speed and dodge for a while.</summary>
    public const int Haste = 213;

    // Talents that change the next shots
    public const int TripleDamageShot = 208;
    public const int FiveCriticalShots = 210;
    public const int CriticalShot = 218;
    public const int ArrowRain = 219;

    // Talents that always help the follower, and are never used as a skill
    public const int MoveSpeedAndHit = 11;
    public const int AttackSpeedAndDodge = 12;
    public const int PoisonProof = 13;
    public const int FreezeProof = 14;
    public const int BurnProof = 19;
    public const int SlowProof = 20;
    public const int CriticalRaisesDamage = 21;
    public const int CriticalRaisesDefence = 22;

    public const int CriticalRaisesHit = 23;
    public const int StunProof = 24;
}
