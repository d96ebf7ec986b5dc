using static EmberWilds.m_can_talk_type;

namespace EmberWilds.Rehearsal;

/// <summary>Finds the places to which the test player goes when nothing is left to fight: the way out comes last.</summary>
internal sealed class Waypoints(Session session, Pathfinder pathfinder)
{
    public const string ZoneLayer = "zone";
    private const float Reach = 0.7f;

    /// <summary>After a drive the player doesn't walk back all the way for a talk or a note.</summary>
    private const float FurthestTalk = 50;

    private readonly HashSet<Collider> _visited = [],
        _triedAgain = [];

    public bool WantsTalks { get; set; }

    public void Forget()
    {
        _visited.Clear();
        _triedAgain.Clear();
    }

    public void MarkVisited(Collider zone) => _visited.Add(zone);

    public bool DeservesAnotherTry(Collider zone) =>
        (
            IsCarToDrive(zone.Object)
            || zone.Object.Components.Any(component =>
                component
                    is V_Go_Next_Map
                        or M_goto_map_point
                        or go_to_boss
                        or Map_5_subway_train_go_next_room
                        or M_Mi_Jing_Reward_Box { isOpen: false }
                        or M_Ji_Xian_Reward_Box { isOpen: false }
                        // a spirit that the player hasn't touched yet
                        or Map_Ghost_One { IsTouched: false }
            )
        ) && _triedAgain.Add(zone);

    /// <summary>Marks the zone of a door, or of stairs that lead up, as visited.</summary>
    public void MarkIfDoor(Collider zone)
    {
        bool leadsUp = zone.Object.Find<ChangeRoomLevel>() is { } stairs && stairs.goToLevel > stairs.curLevel;
        if (leadsUp || zone.Object.Find<EnterRoom>() != null)
            MarkVisited(zone);
    }

    /// <summary>The nearest of the zones with the lowest rank; null if none is left.</summary>
    public Collider? Next() =>
        Registry
            .CurrentMap?.Object.AllBelow<Collider>()
            .Where(zone => zone is { IsSwitchedOn: true, Layer: ZoneLayer } && !_visited.Contains(zone))
            .Select(zone => (Zone: zone, Rank: RankOf(zone.Object)))
            .Where(found => found.Rank != null)
            .Select(found => (found.Zone, found.Rank, Way: pathfinder.WayTo(MiddleOf(found.Zone), Reach)))
            .Where(found => found.Way != null)
            .OrderBy(found => (found.Rank, found.Way))
            .FirstOrDefault()
            .Zone;

    public Vector2 MiddleOf(Collider zone) => session.World.Paths.Nearest(zone.Middle);

    private static bool IsAtHome => MapId.IsHub(Registry.Player.getCurMapId());
    private static Vector2 Feet => Registry.Hero.getFootPos();

    /// <summary>Whether a save point lies before the last one that the player has reached.</summary>
    private bool IsBehind(SavePoint point)
    {
        if (point.Object.Parent != Registry.AreaEnteredLast)
            return false;
        var area = Registry.AreaEnteredLast!.Get<EnterAreaSetNormal>();
        int saved = Registry.Player.getCurAreaSavePointId();
        return saved != SavePoint.StartOfArea
            && Way(point).CompareTo(Way(area.curAreaSavePointArr[saved - 1].Get<SavePoint>())) < 0;

        // The save points aren't always numbered in the order of the way
        (float FromLanding, int Number) Way(SavePoint to) =>
            (
                pathfinder.WayBetween(area.relivePoint!.Position, to.Position, Reach) ?? float.MaxValue,
                to.save_point_id
            );
    }

    private static bool IsCarToDrive(SceneObject door) =>
        door.FindInParents<playerDriveCar>() is { } car && !TestPlayer.HasArrived(car);

    /// <summary>Lower ranks come first; null for a zone to which the player needn't go.</summary>
    private int? RankOf(SceneObject zone) =>
        zone
            .Components.Select(component =>
                component switch
                {
                    SavePoint point when IsBehind(point) => null,
                    SpawnArea or SavePoint or V_Search or Map_Ghost_One { IsTouched: false } => 0,
                    // GameOverCheck is an ambush
                    GameOverCheck or Map_14_flower_spawn_point => 0,
                    ChangeRoomLevel stairs => stairs.goToLevel > stairs.curLevel ? 0 : 5,
                    EnterRoom or V_Guild_Kuang => 1,
                    EnterAreaSetNormal => 1,
                    Map_Area_Boss_Service or Normal_Boss_Service => 2,
                    M_goto_map_point or M_Ji_Xian_Reward_Box or M_Mi_Jing_Reward_Box => 3,
                    M_Can_Talk when IsCarToDrive(zone) => 3,
                    // LuZhang is a road block
                    Map_2_LuZhang or M_Camera_View { isBlcakChangePos: true } => 3,
                    Map_5_subway_train_in => 0,
                    Map_5_subway_train_go_next_room or Map_5_area2_jump_event { goToPos: not null } => 3,
                    // Map_5_area1_hill_event is the roof that comes down at the end of a chapter
                    V_Go_Next_Map or Ending or Map_5_area1_hill_event => 4,
                    // fly_monster_event_1 brings monsters on flying platforms, go_to_boss is a goods lift
                    fly_monster_event_1 or M_Can_Talk { story_id: StoryId.Policeman } => 0,
                    go_to_boss { waitsForFight: true } => 3,
                    M_bigPit_floor_fly_1 or FloorFailure or go_to_boss => 1,
                    M_Can_Talk { Facility: System_Name_All.end_car_exit or System_Name_All.camp_exit } => 4,
                    M_Can_Talk { talkType: story_talk or msg_paper or get_diary_book }
                        when WantsTalks && Vector2.Distance(Feet, zone.Position) < FurthestTalk => IsAtHome
                        ? 1
                        : 0,
                    _ => (int?)null,
                }
            )
            .Min();
}
