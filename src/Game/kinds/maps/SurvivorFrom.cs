namespace EmberWilds;

public static class SurvivorFrom
{
    public const int Chapter = 1;

    /// <summary>The motorcycle has found the survivor in a chapter that was won earlier.</summary>
    public const int Sweep = 2;
}
