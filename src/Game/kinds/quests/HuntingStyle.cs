namespace EmberWilds;

/// <summary>
/// The weapons for which a hunting contest is made. In the contest for melee weapons the monsters have shields that
/// stop shots.
/// </summary>
public static class HuntingStyle
{
    public const int Free = 1;
    public const int Melee = 2;
    public const int Guns = 3;
}
