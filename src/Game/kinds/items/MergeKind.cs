namespace EmberWilds;

/// <summary>What is merged or drawn in one of three windows.</summary>
public static class MergeKind
{
    public const int Pets = 2;
    public const int Stones = 3;
    public const int Cores = 4;
}
