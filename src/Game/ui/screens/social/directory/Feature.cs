namespace EmberWilds;

/// <summary>What the directory of features says about one feature of the game.</summary>
/// <param name="OpensAt">The player's level from which the feature is open. Until then the feature's row names this level.</param>
public sealed record Feature(string Name, string Description, int OpensAt = 0)
{
    /// <summary>A line about the present state of the feature; "" when there is nothing to tell.</summary>
    public string Status { get; init; } = "";

    /// <summary>Whether the player can do something there at the moment.</summary>
    public bool HasSomethingToDo { get; init; }
}
