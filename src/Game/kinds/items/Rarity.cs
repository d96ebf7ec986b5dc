namespace EmberWilds;

/// <summary>The qualities of items, monsters and quests, named by their colours.</summary>
public static class Rarity
{
    public const int White = 1;
    public const int Green = 2;
    public const int Blue = 3;
    public const int Purple = 4;
    public const int Gold = 5;
    public const int Orange = 6;
    public const int Red = 7;

    public const int Pink = 8;
}
