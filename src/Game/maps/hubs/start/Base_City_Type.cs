namespace EmberWilds;

/// <summary>The two hubs.</summary>
public enum Base_City_Type
{
    camp,

    /// <summary>The shelter.</summary>
    baseCity,
}
