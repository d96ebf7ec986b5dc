namespace EmberWilds;

/// <summary>How much of a gear set is worn, in three tiers. Each tier keeps the bonuses of the one before it; 0 = none.</summary>
public static class SetStep
{
    public const int TwoPieces = 1;

    public const int ThreePieces = 2;

    public const int AllFivePieces = 3;
}
