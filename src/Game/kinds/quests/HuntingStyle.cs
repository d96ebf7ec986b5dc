namespace EmberWilds;

/// <summary>How one fights in a hunting contest.</summary>
public static class HuntingStyle
{
    public const int Free = 1;
    public const int Melee = 2;
    public const int Guns = 3;
}
