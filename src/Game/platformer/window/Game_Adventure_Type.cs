namespace EmberWilds;

/// <summary>How hard an adventure level is.</summary>
public enum Game_Adventure_Type
{
    none,
    simple,
    difficult,
}
