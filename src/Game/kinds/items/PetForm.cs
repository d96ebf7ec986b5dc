namespace EmberWilds;

/// <summary>The figure that a fighting pet has taken instead of its own: its <c>petChangeType</c>.</summary>
public static class PetForm
{
    public const int Unchanged = 0;

    /// <summary>A guest of the adventure, as Daskir is one of the archery challenge: with enough stars or floors there a pet can look like him.</summary>
    public const int Tavro = 1;

    public const int Daskir = 2;
    public const int Snowman = 3;
}
