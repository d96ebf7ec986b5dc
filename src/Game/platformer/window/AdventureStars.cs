namespace EmberWilds;

public static class AdventureStars
{
    private const int Most = 3;
    private const float ForTwo = 0.75f;
    private const double ForOne = 0.35;

    /// <summary>How many stars a run earns. A player who didn't reach the exit gets one less.</summary>
    public static int Of(int got, int all, bool isPassed)
    {
        float share = got / (float)all;
        int stars =
            share >= 1 ? Most
            : share > ForTwo ? Most - 1
            : share > ForOne ? Most - 2
            : 0;
        return isPassed ? stars : Math.Max(0, stars - 1);
    }
}
