/*
 * Compares the lasting state and the red dots of the account before and after a restart. The
 * function from Watch counts its calls in _keys, and once the count has reached fifty and the
 * player is at home, it resets the count and restarts; away from home the count just runs on.
 * Marks opens the bar of keys itself, so both lists come from the same view.
 */
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Restarts the game after every fifty buttons.</summary>
internal sealed class ARestartChangesNothing : ICrawlRule
{
    private const int KeysBetween = 50;
    private const float SettlesSeconds = 4;

    private int _keys;

    public Func<string?> Watch(Session session, SceneObject key) =>
        () =>
        {
            if (++_keys < KeysBetween || !IsAtHome(session.Player))
                return null;
            _keys = 0;
            return Restart(session);
        };

    /// <summary>Whether the player is in the hub where the game begins after a restart.</summary>
    private static bool IsAtHome(PlayerObj player) =>
        MapScenes.IsAtHome && MapScenes.IsOn(player.Reached.Home);

    private static string? Restart(Session session)
    {
        new WayBack(session).CloseEverything();
        new QuietRestart(session).Await();
        session.Run(SettlesSeconds);
        var (state, marks) = (Tallies.Lasting(session.Player), Marks(session));
        session.Restart();
        string changes = string.Join('\n', state.Changes(Tallies.Lasting(session.Player)));
        if (changes.Length > 0)
            return $"a restart changes the account:\n{changes}";
        session.Run(SettlesSeconds);
        // Only marks that have gone are reported: with A and B before and B and C after, Except
        // leaves A, and the new C is ignored.
        string lost = string.Join(", ", marks.Except(Marks(session)));
        return lost.Length > 0 ? $"a restart has forgotten the marks of {lost}" : null;
    }

    /// <summary>Returns the buttons with a red dot.</summary>
    private static List<string> Marks(Session session)
    {
        var hud = Registry.Hud;
        if (!hud.KeyBar.Active)
            session.Tap(hud.KeyBarOpener);
        session.Run(seconds: 1);
        SceneObject[] rows = [hud.KeyBar, hud.RewardWindows.NewsKeys.Object];
        return [.. rows.SelectMany(Front.Dotted).Select(Front.NameOf)];
    }
}
