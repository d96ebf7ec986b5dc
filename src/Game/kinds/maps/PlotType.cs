namespace EmberWilds;

/// <summary>What a group of the camp's plots yields: its <see cref="Map_998_food.food_type"/>.</summary>
public static class PlotType
{
    public const int Tomatoes = 1;
    public const int Rain = 2;
    public const int Apples = 3;
    public const int Wood = 4;
}
