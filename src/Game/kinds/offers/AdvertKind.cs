namespace EmberWilds;

/// <summary>What the player watches an advert for.</summary>
public static class AdvertKind
{
    public const int Revival = 1,
        HurryDispatch = 2,
        ExtraSpecialQuest = 3,
        HurryShelter = 6,
        ExtraSweep = 7,
        Television = 8,
        SupplyDrop = 9,
        VisitedTelevision = 11,
        ExtraGraveyard = 12,
        ExtraCoreBattle = 13,
        MoreFromForest = 14,
        ExtraSalary = 15,
        HurryScience = 16;
}
