namespace EmberWilds;

/// <summary>What the directory says about a feature of the game.</summary>
/// <param name="Name">With what it is good for.</param>
/// <param name="OpensAt">Below this level the row tells it.</param>
public sealed record Feature(string Name, string Description, int OpensAt = 0)
{
    /// <summary>How it stands there just now; "" for nothing to tell.</summary>
    public string Status { get; init; } = "";

    /// <summary>Something can be done there.</summary>
    public bool HasSomethingToDo { get; init; }
}
