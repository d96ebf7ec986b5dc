/*
 * Numbers the reasons for watching an advert from 1 to 16, with 4, 5 and 10 left out, so a loop
 * over the range also meets numbers that have no name here.
 */
namespace EmberWilds;

/// <summary>What the player watches an advert for.</summary>
public static class AdvertKind
{
    public const int Revival = 1;

    public const int HurryDispatch = 2;
    public const int ExtraSpecialQuest = 3;
    public const int HurryShelter = 6;

    public const int ExtraSweep = 7;

    public const int Television = 8;

    public const int SupplyDrop = 9;

    public const int VisitedTelevision = 11;
    public const int ExtraGraveyard = 12;
    public const int ExtraCoreBattle = 13;

    public const int MoreFromForest = 14;

    public const int ExtraSalary = 15;
    public const int HurryScience = 16;
}
