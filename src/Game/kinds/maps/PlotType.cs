namespace EmberWilds;

/// <summary>What the plots of the camp yield: the <c>food_type</c> of its scene.</summary>
public static class PlotType
{
    public const int Tomatoes = 1;
    public const int Rain = 2;
    public const int Apples = 3;
    public const int Wood = 4;
}
