namespace EmberWilds;

/// <summary>The stats that items, titles and ranks can raise.</summary>
public static class StatKind
{
    public const int Attack = 1;
    public const int Defence = 2;
    public const int Health = 3;

    public const int Critical = 4;
    public const int CriticalDamage = 5;

    public const int Hit = 6;
    public const int Dodge = 7;
}
