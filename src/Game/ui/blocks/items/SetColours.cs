/*
 * Maps a yes-or-no state to one of two fixed colours, green or grey.
 */
namespace EmberWilds;

public static class SetColours
{
    private static readonly Colour Earned = Colour.FromBytes(93, 255, 71),
        Waiting = Colour.FromBytes(146, 146, 146);

    public static Colour Of(bool isActive) => isActive ? Earned : Waiting;
}
