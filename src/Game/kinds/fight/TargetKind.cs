namespace EmberWilds;

/// <summary>A monster's nature, for bonuses and quests: the <c>target_type</c> of its profile.</summary>
public static class TargetKind
{
    public const int Human = 1;
    public const int Animal = 2;
}
