namespace EmberWilds;

/// <summary>In which colour a card writes what a set gives.</summary>
public static class SetColours
{
    private static readonly Colour Earned = Colour.FromBytes(93, 255, 71),
        Waiting = Colour.FromBytes(146, 146, 146);

    /// <summary><paramref name="isActive"/>: he wears enough of the set.</summary>
    public static Colour Of(bool isActive) => isActive ? Earned : Waiting;
}
