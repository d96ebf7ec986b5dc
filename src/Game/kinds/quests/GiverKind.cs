namespace EmberWilds;

/// <summary>The person to whose milestones a <see cref="NpcQuestObj"/> belongs.</summary>
public static class GiverKind
{
    public const int Adventure = 1;
    public const int AdventureStars = 2;
    public const int Archery = 3;
    public const int Forest = 4;
    public const int Headquarters = 5;
    public const int Mine = 6;
    public const int Survival = 7;
}
