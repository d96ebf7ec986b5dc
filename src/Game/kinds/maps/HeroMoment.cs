namespace EmberWilds;

/// <summary>Moments at which the hero says something: the numbers of his rows `player_say_…` in barks.csv.</summary>
public static class HeroMoment
{
    public const int EmptyDrawer = 1,
        GoodFind = 2,
        NoRounds = 3,
        Wounded = 4,
        NearDeath = 5,
        Revived = 6,
        InCar = 13,
        FoundMusicRecord = 14,
        FoundDiary = 15,
        Crafted = 17,
        FullBag = 18,
        DogFetches = 21,
        FellWithoutDodging = 22;
}
