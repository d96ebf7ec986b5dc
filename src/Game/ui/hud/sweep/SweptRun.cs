namespace EmberWilds;

/// <summary>Everything that the hero would have met on a swept run.</summary>
public sealed record SweptRun
{
    /// <summary>Each floor beyond these counts as a fifth of a floor.</summary>
    public const int FullAbyssFloors = 130;
    private const int FullMineFloors = 150,
        DeepFloorsInOne = 5;

    /// <summary>From this floor on, each floor that was won adds one elite monster.</summary>
    private const int AbyssElitesFrom = 131,
        MineElitesFrom = 201;
    private const int RealmMonsters = 250;

    /// <summary>Up to this chapter, only every second chapter has a boss.</summary>
    private const int LastChapterWithoutBoss = 24;

    public static SweptRun BrokenUpMeeting =>
        new()
        {
            Monsters = RealmMonsters,
            Elites = 9,
            Extras = [Encounter.MeetingBox],
        };
    public static SweptRun Headquarters =>
        new()
        {
            Monsters = RealmMonsters,
            Elites = 12,
            Extras = [Encounter.HeadquartersBox],
        };
    public static SweptRun SpecialQuest =>
        new() { Extras = [.. Many(Encounter.QuestMonster, 25), .. Many(Encounter.QuestHaul, 2)] };
    public static SweptRun Graveyard =>
        new() { Extras = [.. Many(Encounter.QuestMonster, 20), Encounter.GraveyardHaul] };

    public int Crates { get; init; }
    public int Cars { get; init; }
    public int SalvagePiles { get; init; }
    public int Jars { get; init; }
    public int Monsters { get; init; }
    public int Elites { get; init; }
    public int SearchSpots { get; init; }

    /// <summary>The encounters that come last, such as a boss or the loot.</summary>
    public int[] Extras { get; init; } = [];

    public IEnumerable<int> Encounters =>
        [
            .. Many(Encounter.Crate, Crates),
            .. Many(Encounter.Car, Cars),
            .. Many(Encounter.SalvagePile, SalvagePiles),
            .. Many(Encounter.Jar, Jars),
            .. Many(Encounter.Monster, Monsters),
            .. Many(Encounter.Elite, Elites),
            .. Many(Encounter.SearchSpot, SearchSpots),
            .. Extras,
        ];

    public static SweptRun Chapter(GDEChapterRootData chapter)
    {
        bool hasBoss = chapter.chapter_id % 2 == 1 || chapter.chapter_id > LastChapterWithoutBoss;
        return Floors(chapter, count: 1) with
        {
            Cars = chapter.car_count,
            SalvagePiles = chapter.boom_car_count,
            Extras = hasBoss ? [Encounter.Boss] : [],
        };
    }

    /// <param name="nextFloorOnNormal">The next floor on the normal difficulty, which decides the number of extra elites.</param>
    public static SweptRun Abyss(GDEChapterRootData floor, int nextFloor, int nextFloorOnNormal) =>
        Floors(floor, Counted(nextFloor, FullAbyssFloors)) with
        {
            Extras = [.. Many(Encounter.Elite, nextFloorOnNormal - AbyssElitesFrom)],
        };

    public static SweptRun Mine(GDEChapterRootData floor, int nextFloor, int nextFloorOnNormal) =>
        Floors(floor, Counted(nextFloor, FullMineFloors)) with
        {
            Crates = 0,
            SearchSpots = 0,
            Extras = [.. Many(Encounter.Elite, nextFloorOnNormal - MineElitesFrom)],
        };

    private static SweptRun Floors(GDEChapterRootData floor, int count) =>
        new()
        {
            Crates = count * floor.box_count,
            Jars = count * floor.cup_count,
            Monsters = count * floor.monster_count,
            Elites = count * floor.s_monster_count,
            SearchSpots = count * floor.search_count,
        };

    private static int Counted(int nextFloor, int fullFloors)
    {
        int cleared = nextFloor - 1;
        return cleared <= fullFloors ? cleared : fullFloors + (cleared - fullFloors) / DeepFloorsInOne;
    }

    private static IEnumerable<int> Many(int encounter, int count) =>
        Enumerable.Repeat(encounter, Math.Max(0, count));
}
