namespace EmberWilds;

/// <summary>What a socketed accessory does: the <c>type</c> of its record and the <c>subType</c> of its item.</summary>
public static class StoneKind
{
    /// <summary>An attack may make all four skills ready. Each of the next four numbers does so for one skill.</summary>
    public const int ResetAllSkills = 4001;

    /// <summary>An attack may make the shield ready at once.</summary>
    public const int ResetShield = 4005;

    /// <summary>An attack may lay a mine.</summary>
    public const int LayMine = 4006;

    /// <summary>An attack may fix a bomb to the monster.</summary>
    public const int StickyBomb = 4008;

    /// <summary>An attack may throw a smoke bomb: see <see cref="AllyBox.Smoke"/>.</summary>
    public const int Smoke = 4010;

    /// <summary>The rage burst reaches further.</summary>
    public const int WiderFury = 4011;

    /// <summary>More attack for the piece in which the accessory sits.</summary>
    public const int Attack = 4012;

    /// <summary>More defence for the piece in which the accessory sits.</summary>
    public const int Defence = 4013;

    /// <summary>More health for the piece in which the accessory sits.</summary>
    public const int Health = 4014;

    /// <summary>An attack may throw balls of fire.</summary>
    public const int FireBalls = 4015;

    /// <summary>An attack may throw balls of lightning.</summary>
    public const int LightningBalls = 4016;

    /// <summary>An attack may throw balls of ice.</summary>
    public const int IceBalls = 4017;

    /// <summary>A kill may bring a coin.</summary>
    public const int DropCoin = 4018;

    /// <summary>The chance that a hiding place is searched as soon as the hero comes near it.</summary>
    public const int InstantSearch = 4019;
}
