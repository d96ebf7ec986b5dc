namespace EmberWilds;

/// <summary>The weapons for which a hunting contest is made.</summary>
public static class HuntingStyle
{
    public const int Free = 1;
    public const int Melee = 2;
    public const int Guns = 3;
}
