namespace EmberWilds;

/// <summary>What a socketed stone does: the <c>type</c> of its record and the <c>subType</c> of its item.</summary>
public static class StoneKind
{
    /// <summary>The next four numbers do the same for one skill each, up to the shield.</summary>
    public const int ResetAllSkills = 4001;
    public const int ResetShield = 4005;

    public const int LayMine = 4006;
    public const int StickyBomb = 4008;
    public const int Smoke = 4010;
    public const int WiderFury = 4011;
    public const int Attack = 4012;
    public const int Defence = 4013;
    public const int Health = 4014;
    public const int FireBalls = 4015;
    public const int LightningBalls = 4016;
    public const int IceBalls = 4017;
    public const int DropCoin = 4018;
    public const int InstantSearch = 4019;
}
