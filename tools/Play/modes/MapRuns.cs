/*
 * Sends the player straight to a map, without the windows of its mode, and plays until the scene
 * changes. Travel sets the fields that the map needs and waits for the arrival; Play then hooks
 * Watch to each frame to gather figures and monsters that stand still. The figures become remarks
 * of the trial, while too many deaths make the run fail.
 */
using System.Numerics;
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Plays the map of a mode until it has led home.</summary>
internal static class MapRuns
{
    /// <summary>
    /// The fourth death ends the run, since the limit must be exceeded.
    /// </summary>
    private const int MostDeaths = 3;
    private const float StuckSeconds = 12,
        FarAway = 1.6f;

    public static IEnumerable<Run> Of(IEnumerable<int> maps, Account account) =>
        maps.Select(map => new Run(
            $"map_{map}_level_{account.Level}",
            new SessionSetup { Account = account },
            trial => Play(trial, map)
        ));

    public static void Travel(Trial trial, int map)
    {
        trial.Player.PlayUntil(() => Entrance.HasArrived && Registry.InControl != Guide.Scene);
        // Usually the windows of two modes set these fields
        Registry.EventStageInFight = 1;
        Registry.IsInSecretRealm = Registry.IsBreakingUpMeeting = MapId.IsSecretRealm(map);
        Registry.Hud.goToMap(map, Player_in_area_id.area0);
        trial.Session.RunUntil(() => trial.Session.Player.getCurMapId() == map && Entrance.HasArrived);
    }

    private static void Play(Trial trial, int map)
    {
        var player = trial.Player;
        Travel(trial, map);
        string scene = Registry.MapScene;
        // Both counters have been running since before the journey, so the remarks give
        // differences from these values.
        var (begun, healths) = (trial.Seconds, player.FullHealthsLost);
        var (felled, mostAtOnce) = (0, 0);
        HashSet<V_Monster> known = [];
        Dictionary<V_Monster, (Vector2 Place, float Since)> stands = [];
        HashSet<string> stuck = [];

        void Watch()
        {
            // Frames after the change of scene would mix another map's monsters into the figures.
            if (Registry.MapScene != scene)
                return;
            var living = TestPlayer.Living.ToList();
            mostAtOnce = Math.Max(mostAtOnce, living.Count);
            // Counts those known from the last frame that are dead now, so it must come before
            // known is replaced.
            felled += known.Count(monster => monster.isDead);
            known = [.. living];
            foreach (var monster in living)
            {
                bool waits = Vector2.Distance(monster.Position, Registry.Hero.Position) > FarAway;
                // The stand begins anew when the monster is near the player, is new, or is over
                // 0.1 from the noted place. That place stays as it was in between, so slow steps
                // add up and end the stand too.
                if (
                    !waits
                    || !stands.TryGetValue(monster, out var stand)
                    || Vector2.Distance(stand.Place, monster.Position) > 0.1f
                )
                    stands[monster] = (monster.Position, trial.Seconds);
                else if (trial.Seconds - stand.Since > StuckSeconds)
                    stuck.Add($"{monster.Kind} stands at {monster.Position.X:0.0} {monster.Position.Y:0.0}");
            }
        }

        player.Dodges = true;
        trial.Session.BeforeFrame += Watch;
        player.PlayUntil(() => Registry.MapScene != scene || player.Deaths > MostDeaths);
        trial.Session.BeforeFrame -= Watch;
        // Still the same scene means that the deaths ended the play, not the way out.
        if (Registry.MapScene == scene)
            throw player.Failure("the player dies again and again");
        trial.Remarks.Add(
            $"{scene}: {trial.Seconds - begun:0} s, {felled} felled, {mostAtOnce} at once, {player.FullHealthsLost - healths:0.0} healths lost"
        );
        trial.Remarks.AddRange(stuck);
        player.PlayUntil(() => Entrance.HasArrived && Registry.InControl != Guide.Scene);
    }
}
