/*
 * Maps a map and an area to what is heard there: AirOf names the constant background, and Of picks
 * the occasional sounds with their rests. In Of the first matching arm wins, so arms for single
 * areas must stay above those that take any area: area 0 of MillTown is Grove, area 1 is Carrion,
 * and its other areas fall through to Quiet. The arm from LumberCamp to ReedBank is a range of
 * numbers, so a new map id inside it becomes Woods unless an earlier arm catches it.
 */
namespace EmberWilds;

/// <summary>
/// The sounds that are heard from time to time in a place, and the shortest and the longest rest between two of them,
/// in seconds.
/// </summary>
public sealed record Surroundings(string[] Sounds, float ShortestRest = 15, float LongestRest = 25)
{
    /// <summary>
    /// Each of these names serves at least two of the records below, so changing one changes
    /// several places: Drops is heard in both Sewer and Cave.
    /// </summary>
    private const string Crickets = "around_chong_zi",
        Flies = "around_cang_yin",
        Birds = "around_niao",
        Drops = "around_shui_di",
        Machines = "around_factroy";

    /// <summary>
    /// Of hands out these same instances each time. That matters because KeepAir compares records,
    /// and record equality compares the Sounds arrays by reference: a record built anew on each
    /// call would look like a change of place in every frame. Quiet is not the same as null: with
    /// Quiet the old sound is stopped and a new rest begins, while null makes playerMapAroundSound
    /// return before doing either.
    /// </summary>
    private static readonly Surroundings Quiet = new([]),
        FoundryYard = new(["around_chong_zi_map_1"], ShortestRest: 12, LongestRest: 22),
        FoundryHall = new(["around_gong_chang"]),
        MoltenPit = new(["around_mao_pao"], ShortestRest: 12, LongestRest: 22),
        Night = new([Crickets]),
        Sewer = new([Drops], ShortestRest: 8, LongestRest: 20),
        Cave = new([Drops]),
        Grove = new([Birds]),
        Carrion = new([Flies]),
        Woods = new([Flies, Birds]),
        Wilds = new([Crickets, Flies, Birds]),
        Meadow = new([Crickets, Birds], ShortestRest: 12, LongestRest: 20),
        Depths = new(["around_di_xia_cheng_1", "around_di_xia_cheng_2", "around_di_xia_cheng_3"]),
        UpperDepths = new(["around_di_xia_cheng_3"]),
        LowerDepths = new(["around_di_xia_cheng_1"]),
        War = new(["around_war"], ShortestRest: 20, LongestRest: 35),
        FarWorks = new([Machines], ShortestRest: 20, LongestRest: 35),
        NearWorks = new([Machines]);

    /// <summary>The beginning of the names of background sounds, which a place has all the time.</summary>
    public const string Air = "air_";

    /// <summary>
    /// Each result must begin with Air, since KeepAir replaces only a background that has this
    /// prefix or none at all; with another name it would take its own sound for a foreign one and
    /// leave it playing. Secret realms are recognised by a test, after the listed maps, and maps
    /// not named here sound like the open air.
    /// </summary>
    public static string AirOf(int map) =>
        map switch
        {
            MapId.Shelter or MapId.DispatchRoom or MapId.GameRoom => "air_home",
            MapId.MinePit
            or MapId.BoneGallery
            or MapId.DarkMaze
            or MapId.AirRaidShelter
            or MapId.HighWater
            or MapId.WaterWorks
            or MapId.MineEntrance
            or MapId.MineFloor
            or MapId.GuildMine
            or MapId.SecondMaze
            or MapId.Abyss
            or MapId.CoreBattle => "air_below",
            MapId.Foundry
            or MapId.LastSubway
            or MapId.Carrier
            or MapId.Laboratory
            or MapId.SpaceStation
            or MapId.StageChallenge
            or MapId.BreadFactory
            or MapId.FireworksStore => "air_hall",
            _ when MapId.IsSecretRealm(map) => "air_hall",
            _ => "air_outside",
        };

    /// <summary>The sounds of an area; null, or a record without sounds, for a silent area.</summary>
    public static Surroundings? Of(int map, Player_in_area_id area) =>
        (map, (int)area) switch
        {
            (MapId.Foundry, 0 or 1) => FoundryYard,
            (MapId.Foundry, 2 or 6) => FoundryHall,
            (MapId.Foundry, 3) => MoltenPit,
            (MapId.BrokenBridge, 1) or (MapId.Prison, _) => Night,
            (MapId.MinePit or MapId.GuildMine or MapId.StageChallenge, _) => Sewer,
            (MapId.MillTown or MapId.PrisonTrain or MapId.Camp, 0) => Grove,
            (MapId.MillTown or MapId.PrisonTrain or MapId.Camp, 1) => Carrion,
            (MapId.BoneGallery, 0) => UpperDepths,
            (MapId.BoneGallery, 1) => LowerDepths,
            (MapId.MillTown or MapId.BoneGallery or MapId.PrisonTrain or MapId.Camp, _) => Quiet,
            (MapId.ClockStreet or (>= MapId.LumberCamp and <= MapId.ReedBank), _) => Woods,
            (MapId.DarkMaze or MapId.HeadOffice or MapId.Abyss or MapId.CoreBattle or MapId.SecondMaze, _) =>
                Depths,
            (
                MapId.HighWater
                    or MapId.WaterWorks
                    or MapId.InsuranceHouse
                    or MapId.GuildChapter
                    or MapId.MineEntrance
                    or MapId.MineFloor,
                _
            ) => Cave,
            (MapId.LongRoad or MapId.TradingHall or MapId.PostStation, _) => Wilds,
            (MapId.NorthWall, 1) => null,
            (MapId.NorthWall or MapId.Carrier or MapId.Rescue, _) => War,
            (MapId.Laboratory or MapId.CityHall or MapId.BanquetHall, _) => FarWorks,
            (MapId.BreadFactory or MapId.FireworksStore, _) => NearWorks,
            (MapId.Rainbow or MapId.NewYear, _) => Meadow,
            _ => null,
        };
}
