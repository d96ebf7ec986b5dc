namespace EmberWilds;

/// <summary>A stat that an item, a badge or a title raises: the <c>effect_type</c> of titles and of the growth guide.</summary>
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
