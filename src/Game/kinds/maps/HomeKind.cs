/*
 * Tells the two homes apart by 1 and 2, not by their map numbers 999 and 998 in MapId.
 */
namespace EmberWilds;

public static class HomeKind
{
    public const int Shelter = 1;
    public const int Camp = 2;
}
