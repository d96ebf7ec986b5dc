namespace EmberWilds;

/// <summary>Marks a text that is the name of a request to the game's server, such as "user.getRank".</summary>
public sealed class RequestNameAttribute : NameAttribute;
