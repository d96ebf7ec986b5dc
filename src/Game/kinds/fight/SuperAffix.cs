namespace EmberWilds;

/// <summary>What a super affix does: the <c>type</c> of its record.</summary>
public static class SuperAffix
{
    public const int Lightning = 1001;
    public const int Stun = 1002;
    public const int Freeze = 1003;
    public const int AttackDown = 1004;
    public const int Bleeding = 1005;

    /// <summary>The hit does several times its damage.</summary>
    public const int BoneBreaker = 1006;

    public const int GainRage = 1007;
    public const int BlockNextHits = 1008;
    public const int BlockUp = 1009;
    public const int AttackSpeedUp = 1010;
    public const int AttackUp = 1011;
    public const int DefenceUp = 1012;
    public const int HitRateUp = 1013;

    public const int Cleanse = 1014;

    /// <summary>The hit takes a share of the target's full health.</summary>
    public const int HealthEater = 1015;

    public const int MoveSpeedUp = 1016;
    public const int DodgeUp = 1017;
    public const int Invincible = 1018;
    public const int Regeneration = 1019;

    /// <summary>A prop that is hit breaks at once.</summary>
    public const int Wrecker = 1020;
}
