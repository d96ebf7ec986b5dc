namespace EmberWilds;

/// <summary>Leads a run to its next map. Five maps take turns in a drawn order, and none follows itself.</summary>
public static class RunStages
{
    private const int Maps = 5;

    public static void EnterFirstStreet()
    {
        Registry.cur_jiXian_floor = 1;
        Registry.cur_jiXian_floor_arr = [.. Enumerable.Range(1, Maps)];
        Enter(MapId.FirstLimitChallenge, Registry.cur_jiXian_floor_arr);
    }

    public static void EnterNextStreet()
    {
        Registry.cur_jiXian_floor++;
        EventQuests.Count(EventQuestKind.LimitChallengeFloor, Registry.cur_jiXian_floor);
        Enter(MapId.FirstLimitChallenge, Registry.cur_jiXian_floor_arr ??= []);
    }

    /// <param name="skipped">So many floors of the archery challenge are left out.</param>
    public static void EnterFirstFloor(int skipped)
    {
        (Registry.cur_SpeedBattle_floor, Registry.cur_SpeedBattle_skip_floor) = (skipped + 1, skipped);
        Registry.cur_battleSpeed_floor_arr = [.. Enumerable.Range(1, Maps)];
        Enter(MapId.FirstSpeedBattle, Registry.cur_battleSpeed_floor_arr);
    }

    public static void EnterNextFloor()
    {
        Registry.cur_SpeedBattle_floor++;
        if (Registry.sysObj!.curSpeedBattleMaxFloor < Registry.cur_SpeedBattle_floor)
        {
            Registry.sysObj.curSpeedBattleMaxFloor = Registry.cur_SpeedBattle_floor;
            SaveUtil.saveSpeedBattleAbout();
        }
        MyHttpUtil.updateSpeedBattleForRank(Registry.cur_SpeedBattle_floor);
        Enter(MapId.FirstSpeedBattle, Registry.cur_battleSpeed_floor_arr);
        EventQuests.Count(EventQuestKind.SpeedBattleFloor, Registry.cur_SpeedBattle_floor);
    }

    /// <param name="current">The map just played, from 1.</param>
    public static int Draw(List<int> left, int current)
    {
        if (left.Count == 0)
            left.AddRange(Enumerable.Range(1, Maps).Where(map => map != current));
        int next = World.Current.Chance.Pick(left);
        left.Remove(next);
        return next;
    }

    private static void Enter(int first, List<int> left)
    {
        int current = Registry.playerObj!.getCurMapId() - first + 1;
        Registry.vGameingUIRoot!.goToMap(first - 1 + Draw(left, current), Player_in_area_id.area0);
    }
}
