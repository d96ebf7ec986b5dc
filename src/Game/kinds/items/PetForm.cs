namespace EmberWilds;

/// <summary>The figure that a fighting pet has taken instead of its own: its <c>petChangeType</c>.</summary>
public static class PetForm
{
    public const int Unchanged = 0;

    /// <summary>
    /// A guest of the adventure. A pet can look like him when the player has enough stars there. In the same way, floors of
    /// the archery challenge bring the look of <see cref="Daskir"/>.
    /// </summary>
    public const int Tavro = 1;

    public const int Daskir = 2;
    public const int Snowman = 3;
}
