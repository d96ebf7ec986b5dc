namespace EmberWilds;

/// <summary>The two places where the player lives.</summary>
public enum Base_City_Type
{
    camp,

    baseCity,
}
