namespace EmberWilds;

/// <summary>What a socketed accessory does: the <c>type</c> of its record and the <c>subType</c> of its item.</summary>
public static class StoneKind
{
    /// <summary>
    /// An attack sometimes makes all four skills ready. The numbers 4002 to 4005 do so for one skill each.
    /// </summary>
    public const int ResetAllSkills = 4001;

    public const int ResetShield = 4005;

    public const int LayMine = 4006;

    /// <summary>An attack sometimes fixes a bomb to the monster.</summary>
    public const int StickyBomb = 4008;

    /// <summary>An attack sometimes throws a smoke bomb: see <see cref="AllyBox.Smoke"/>.</summary>
    public const int Smoke = 4010;

    public const int WiderFury = 4011;

    /// <summary>
    /// This kind and the next two raise the attack, defence or health of the gear in which the accessory sits. A pink
    /// accessory also raises that of the gear's bearer.
    /// </summary>
    public const int Attack = 4012;

    public const int Defence = 4013;

    public const int Health = 4014;

    public const int FireBalls = 4015;

    public const int LightningBalls = 4016;

    public const int IceBalls = 4017;

    public const int DropCoin = 4018;

    public const int InstantSearch = 4019;
}
