namespace EmberWilds;

/// <summary>How often a day the player may enter a mode or take a gift.</summary>
public static class DailyTries
{
    public const int Archery = 2,
        BrokenUpMeeting = 3,
        MechBattles = 3,
        Forest = 3,
        Graveyard = 2,
        Rainbow = 2,
        GuildChapters = 2,
        Dice = 2,
        Sleeps = 2,
        MutantFights = 3,
        LimitChallenges = 2,
        Rescues = 2,
        MapSupplies = 3,
        SpecialQuests = 3,
        TelevisionAdverts = 2,
        SweepsOfMine = 1,
        SweepsOfAbyss = 1;
}
