/*
 * Tells the adventure window which of a level's two records applies.
 */
namespace EmberWilds;

public enum Game_Adventure_Type
{
    none,
    simple,
    difficult,
}
