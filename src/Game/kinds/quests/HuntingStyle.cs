namespace EmberWilds;

/// <summary>The weapons that a hunting contest allows.</summary>
public static class HuntingStyle
{
    public const int Free = 1;
    public const int Melee = 2;
    public const int Guns = 3;
}
