/*
 * Plays through a door in DarkMaze into another map and back again. GoThroughDoor waits for the
 * first area, finds the door and walks until the map has changed; Play then goes on to the return
 * and checks the area where the player comes out. SetOut travels to the maze first and stops
 * behind the door, for runs that take over from there.
 */
using System.Numerics;
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Plays the second maze.</summary>
internal static class MazeRun
{
    private const int DifficultyWithDoor = Difficulty.Hard;

    /// <summary>
    /// Single throws unless ChapterRuns yields exactly one run for this map; its setup is used, its
    /// play is not.
    /// </summary>
    public static Run Once =>
        new("maze", ChapterRuns.Of([MapId.DarkMaze], DifficultyWithDoor).Single().Setup, Play);

    public static SessionSetup FromShelter =>
        Once.Setup with
        {
            Account = Once.Setup.Account with { Map = MapId.Shelter },
        };

    public static void SetOut(Trial trial)
    {
        trial.Player.SetOutFor(MapId.DarkMaze);
        GoThroughDoor(trial);
    }

    private static void GoThroughDoor(Trial trial)
    {
        var (record, player) = (trial.Session.Player, trial.Player);
        player.Dodges = true;
        player.PlayUntil(() => record.getCurAreaId() == Player_in_area_id.area1);
        var door = Registry.CurrentMap.Object.AllBelow<Map_Mi_Gong_Check>().Single().Position;
        // GoOn returns after each fight, so the walk is taken up again until the door has led out.
        while (record.getCurMapId() == MapId.DarkMaze)
            GoOn(player, door, () => record.getCurMapId() != MapId.DarkMaze);
    }

    private static void Play(Trial trial)
    {
        GoThroughDoor(trial);
        var (record, player) = (trial.Session.Player, trial.Player);
        // Taken behind the door, so the remark times the second maze alone.
        float begun = trial.Seconds;
        player.PlayUntil(() => record.getCurMapId() == MapId.DarkMaze && Entrance.HasArrived);
        if (record.getCurAreaId() != Player_in_area_id.area2)
            throw player.Failure("the second maze doesn't lead to the last part of the first");
        trial.Remarks.Add($"through it in {trial.Seconds - begun:0} s");
    }

    /// <summary>Walks towards the place, and beats monsters that attack on the way.</summary>
    private static void GoOn(TestPlayer player, Vector2 place, Func<bool> isThere)
    {
        player.WalkTo(place, until: () => TestPlayer.Living.Any() || isThere());
        player.PlayUntil(() => !TestPlayer.Living.Any() || isThere());
    }
}
