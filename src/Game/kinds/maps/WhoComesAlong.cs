/*
 * Tells nobody from all by 1 and 2; 0, an int's default, is neither.
 */
namespace EmberWilds;

public static class WhoComesAlong
{
    public const int Nobody = 1;
    public const int All = 2;
}
