namespace EmberWilds;

/// <summary>A request to the game's server, such as "user.getRank".</summary>
public sealed class RequestNameAttribute : NameAttribute;
