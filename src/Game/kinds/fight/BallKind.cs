namespace EmberWilds;

/// <summary>What a volley throws. The swords have the numbers of the weapon families that throw them.</summary>
public static class BallKind
{
    public const int Lightning = 1;
    public const int Fire = 2;
    public const int Ice = 3;
    public const int WhiteSword = 5;
    public const int YellowSword = 6;
    public const int RedSword = 7;

    public static bool IsSword(int kind) => kind is WhiteSword or YellowSword or RedSword;
}
