namespace EmberWilds;

/// <summary>The figure that a fighting pet has taken instead of its own: its <c>petChangeType</c>.</summary>
public static class PetForm
{
    public const int Unchanged = 0;

    /// <summary>Tavro, a guest of the adventure game.</summary>
    public const int Tavro = 1;

    /// <summary>Daskir, a guest of the archery challenge.</summary>
    public const int Daskir = 2;
    public const int Snowman = 3;
}
