namespace EmberWilds;

/// <summary>A request that the game's server answers, such as "user.getRank".</summary>
public sealed class RequestNameAttribute : NameAttribute;
