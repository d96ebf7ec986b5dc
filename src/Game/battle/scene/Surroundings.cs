namespace EmberWilds;

/// <summary>What one hears now and then in a place: one of some sounds, then seconds of rest.</summary>
public sealed record Surroundings(string[] Sounds, float ShortestRest = 15, float LongestRest = 25)
{
    private const string Crickets = "around_chong_zi",
        Flies = "around_cang_yin",
        Birds = "around_niao",
        Drops = "around_shui_di",
        Machines = "around_factroy";

    private static readonly Surroundings Quiet = new([]),
        FoundryYard = new(["around_chong_zi_map_1"], 12, 22),
        FoundryHall = new(["around_gong_chang"]),
        MoltenPit = new(["around_mao_pao"], 12, 22),
        Night = new([Crickets]),
        Sewer = new([Drops], 8, 20),
        Cave = new([Drops]),
        Grove = new([Birds]),
        Carrion = new([Flies]),
        Woods = new([Flies, Birds]),
        Wilds = new([Crickets, Flies, Birds]),
        Meadow = new([Crickets, Birds], 12, 20),
        Depths = new(["around_di_xia_cheng_1", "around_di_xia_cheng_2", "around_di_xia_cheng_3"]),
        UpperDepths = new(["around_di_xia_cheng_3"]),
        LowerDepths = new(["around_di_xia_cheng_1"]),
        War = new(["around_war"], 20, 35),
        FarWorks = new([Machines], 20, 35),
        NearWorks = new([Machines]);

    /// <summary>Null where nothing is heard, so that the next place is heard at once.</summary>
    public static Surroundings? Of(int map, Player_in_area_id area) =>
        (map, (int)area) switch
        {
            (1, 0 or 1) => FoundryYard,
            (1, 2 or 6) => FoundryHall,
            (1, 3) => MoltenPit,
            (2, 1) or (19, _) => Night,
            (3 or MapId.GuildMine or MapId.EventChapter, _) => Sewer,
            (4 or 18 or MapId.Camp, 0) => Grove,
            (4 or 18 or MapId.Camp, 1) => Carrion,
            (6, 0) => UpperDepths,
            (6, 1) => LowerDepths,
            (4 or 6 or 18 or MapId.Camp, _) => Quiet,
            (5 or (>= MapId.LumberCamp and <= 1604), _) => Woods,
            (7 or 510 or MapId.DeepHole or MapId.CoreBattle or MapId.Maze, _) => Depths,
            (12 or 13 or 504 or MapId.GuildChapter or MapId.MineEntrance or MapId.MineFloor, _) => Cave,
            (14 or 508 or 607, _) => Wilds,
            (15, 1) => null,
            (15 or 16 or MapId.Rescue, _) => War,
            (17 or 501 or 509, _) => FarWorks,
            (602 or 603, _) => NearWorks,
            (MapId.Rainbow or MapId.NewYear, _) => Meadow,
            _ => null,
        };
}
