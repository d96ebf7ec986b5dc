/*
 * Moves a run of either challenge from map to map. Each challenge keeps its stage number and its
 * list of undrawn maps in Registry; the Begin or First method resets them, and the Next method
 * raises the number before entering. Enter draws a map from the list and sends the player there,
 * so all five maps come up before one is repeated.
 */
namespace EmberWilds;

/// <summary>Chooses the next map in a run of the limit challenge or the archery challenge.</summary>
public static class RunStages
{
    private const int Maps = 5;

    public static void EnterFirstStreet()
    {
        Registry.LimitChallengeStreet = 1;
        Registry.StreetMapsLeft = [.. Enumerable.Range(1, Maps)];
        Enter(MapId.FirstLimitChallenge, Registry.StreetMapsLeft);
    }

    public static void EnterNextStreet()
    {
        Registry.LimitChallengeStreet++;
        EventQuests.Count(EventQuestKind.LimitChallengeFloor, Registry.LimitChallengeStreet);
        Enter(MapId.FirstLimitChallenge, Registry.StreetMapsLeft ??= []);
    }

    /// <summary>
    /// Skipping 20 floors starts the run at floor 21; with 0 it starts at floor 1.
    /// </summary>
    public static void BeginArchery(int skipped)
    {
        (Registry.ArcheryFloor, Registry.ArcheryFloorsSkipped) = (skipped + 1, skipped);
        Registry.ArcheryMapsLeft = [.. Enumerable.Range(1, Maps)];
        Enter(MapId.FirstArchery, Registry.ArcheryMapsLeft);
    }

    public static void EnterNextFloor()
    {
        Registry.ArcheryFloor++;
        // The record only rises, and is saved only when this run beats it.
        if (Registry.Account.BestArcheryFloor < Registry.ArcheryFloor)
        {
            Registry.Account.BestArcheryFloor = Registry.ArcheryFloor;
            SaveUtil.SaveArchery();
        }
        MyHttpUtil.updateSpeedBattleForRank(Registry.ArcheryFloor);
        Enter(MapId.FirstArchery, Registry.ArcheryMapsLeft);
        EventQuests.Count(EventQuestKind.ArcheryFloor, Registry.ArcheryFloor);
    }

    /// <param name="current">The map that was just played, counted from 1.</param>
    public static int Draw(List<int> left, int current)
    {
        // An empty list is refilled without the map just played: after map 3 it holds 1, 2, 4 and
        // 5. Otherwise the same map could come twice in a row.
        if (left.Count == 0)
            left.AddRange(Enumerable.Range(1, Maps).Where(map => map != current));
        int next = World.Current.Chance.Pick(left);
        left.Remove(next);
        return next;
    }

    private static void Enter(int first, List<int> left)
    {
        // Turns the map's id into a number from 1 within its challenge, the form that Draw
        // compares; the next line turns the drawn number back into an id.
        int current = Registry.Player.getCurMapId() - first + 1;
        Registry.Hud.goToMap(first - 1 + Draw(left, current), Player_in_area_id.area0);
    }
}
