namespace EmberWilds;

/// <summary>What the directory of features says about one feature of the game.</summary>
/// <param name="OpensAt">The player's level from which the feature is open.</param>
public sealed record Feature(string Name, string Description, int OpensAt = 0)
{
    /// <summary>A line about the present state of the feature; "" when there is nothing to tell.</summary>
    public string Status { get; init; } = "";

    public bool HasSomethingToDo { get; init; }
}
