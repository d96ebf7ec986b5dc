/*
 * Plays the opening of the game and checks that each map leads to the right next one. Play waits
 * at the title, enters, calls ReachShelter and then tries the gate. ReachShelter follows Road map
 * by map and can be used by other runs that have already entered the game.
 */
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>
/// Plays a new account from the title through the tutorial and three chapters into the shelter, and out by its gate.
/// </summary>
internal static class StartRun
{
    /// <summary>
    /// The deaths are compared as one total for the whole road, not for each map; the sixteenth
    /// ends the run.
    /// </summary>
    private const int MostDeaths = 15,
        WalksBackTimes = 2;

    /// <summary>How long the player waits at the title, so that recordings have its music.</summary>
    private const float TitleSeconds = 30;

    /// <summary>
    /// The order matters, as each map must lead straight to the one after it.
    /// </summary>
    private static readonly int[] Road =
    [
        MapId.FirstChapter,
        MapId.DispatchRoom,
        MapId.BrokenBridge,
        MapId.Camp,
        MapId.MinePit,
        MapId.Shelter,
    ];

    public static Run Of() =>
        new("start", new SessionSetup { Account = Account.First, StaysAtTitle = true }, Play);

    private static void Play(Trial trial)
    {
        // The setup keeps the game at the title, so the music plays until Enter is called.
        trial.Session.Run(TitleSeconds);
        trial.Session.Enter();
        ReachShelter(trial);
        var player = trial.Player;
        player.SetOutFor(MapId.MillTown);
        if (!MapScenes.IsOn(MapId.MillTown))
            throw player.Failure("the shelter's gate doesn't lead to chapter 4");
    }

    public static void ReachShelter(Trial trial)
    {
        var player = trial.Player;
        (player.Dodges, player.WearsFinds, player.DeathsBeforeRevival) = (true, true, WalksBackTimes);
        // Pairs each map with its successor, so six maps make five steps.
        foreach (var (map, next) in Road.Zip(Road.Skip(1)))
        {
            // Ends when the map is left or the deaths are too many; the check below tells which.
            player.PlayUntil(() => !MapScenes.IsOn(map) || player.Deaths > MostDeaths);
            if (!MapScenes.IsOn(next))
                throw player.Failure(
                    MapScenes.IsOn(map)
                        ? "the player dies again and again"
                        : $"map {map} doesn't lead to {next}"
                );
        }
        // Being on the last map isn't enough: the entrance and any scene must be over before the
        // record is read.
        player.PlayUntil(() => Entrance.HasArrived && Registry.InControl != Guide.Scene);
        var record = trial.Session.Player;
        if (!record.OwnsShelter || record.Reached.Chapter != MapId.MillTown)
            throw player.Failure("the shelter isn't his, or chapter 4 isn't the next");
    }
}
