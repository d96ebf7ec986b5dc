namespace EmberWilds;

/// <summary>
/// The text colours for the bonuses of a set of items: green for a bonus that the player has, grey for the others.
/// </summary>
public static class SetColours
{
    private static readonly Colour Earned = Colour.FromBytes(93, 255, 71),
        Waiting = Colour.FromBytes(146, 146, 146);

    /// <summary>The colour of a line. <paramref name="isActive"/> says whether enough of the set is worn.</summary>
    public static Colour Of(bool isActive) => isActive ? Earned : Waiting;
}
