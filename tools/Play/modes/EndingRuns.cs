using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>
/// Interrupts every mode in every way; the player's values, weapons and buttons must be the same afterwards.
/// </summary>
internal static class EndingRuns
{
    private const float InsideSeconds = 3,
        HomeSeconds = 6,
        MostSecondsOfBuff = 120;

    private static readonly (string Name, Action<Session> End)[] Endings =
    [
        ("death", Die),
        ("time", RunOutOfTime),
        ("leave", Leave),
        ("midnight", PassMidnight),
        ("kill", static session => session.Restart()),
    ];

    private sealed record Entry(string Name, SessionSetup Setup, Action<Trial> SetOut);

    private static IEnumerable<Entry> Entries =>
        [
            .. ModeList
                .All.DistinctBy(mode => mode.Name)
                .Select(mode => new Entry(mode.Name, mode.Setup, trial => mode.SetOut(trial.Session))),
            new("maze", MazeRun.FromShelter, MazeRun.SetOut),
            new("rescue", RescueRun.Once.Setup, RescueRun.SetOut),
        ];

    /// <param name="moment">
    /// The first of <see cref="Moments"/> whose name contains this text; empty = a few seconds into the mode.
    /// </param>
    public static IEnumerable<Run> All(string moment) =>
        from entry in Entries
        from ending in Endings
        select new Run(
            $"{entry.Name}-{ending.Name}",
            // Runs with the same setup object would share a game
            entry.Setup with
            { },
            trial => Play(trial, entry, moment, ending.End)
        );

    private static void Play(Trial trial, Entry entry, string moment, Action<Session> end)
    {
        var session = trial.Session;
        var home = new WayBack(session);
        bool isSameDay = end != PassMidnight;
        home.CloseEverything();
        int map = session.Player.getCurMapId();
        var before = Look();

        entry.SetOut(trial);
        trial.IsReported = ComesTo(moment, trial) && (end != RunOutOfTime || ModeTraits.HasCountdown);
        if (!trial.IsReported)
            return;
        end(session);
        var hero = new TestPlayer(session); // the old test player would still know the game that has ended
        hero.PlayUntil(() => Entrance.HasArrived && (IsAtHome() || IsWhereHeFell()));
        if (IsWhereHeFell())
            Leave(session);
        hero.PlayUntil(() => IsAtHome() && Entrance.HasArrived);
        hero.WalksOn = false;
        hero.PlayFor(HomeSeconds);
        if (session.Player.getCurMapId() != map)
            home.GoTo(map);
        home.CloseEverything();

        if (before.ChangesTo(Look()).ToArray() is [_, ..] changes)
            throw session.Failure(string.Join('\n', ["the run has left something behind:", .. changes]));

        // In chapters and in the abyss the player can go on after a death
        bool IsWhereHeFell() =>
            (MapId.IsChapter(session.Player.getCurMapId()) || session.Player.getCurMapId() == MapId.Abyss)
            && !Registry.IsPlayerDead;

        OwnState Look()
        {
            session.Press(Key.D1); // the player's values depend on the weapon in his hands
            session.RunUntil(
                () => session.Player is { Buffs.buffList.Count: 0, IsRaging: false },
                MostSecondsOfBuff,
                "the fight's buffs and rage are over"
            );
            return new(session, withKeysOnScreen: isSameDay);
        }
    }

    private static bool IsAtHome() => MapId.IsHub(Registry.Player.getCurMapId());

    private static bool ComesTo(string moment, Trial trial)
    {
        if (moment.Length == 0)
        {
            trial.Player.PlayFor(InsideSeconds);
            return true;
        }
        var moments = new Moments(trial.Session);
        bool hasCome = false;
        trial.Player.PlayUntil(() =>
            IsAtHome() || (hasCome = moments.Next()?.Contains(moment, StringComparison.Ordinal) == true)
        );
        return hasCome;
    }

    private static void Die(Session session)
    {
        var blow = new DamageObj(HitKind.Critical, 200 * session.Player.maxHp);
        // TimeIsUp kills the player even during a cutscene, and even if he could cheat death
        Registry.Hero.HitBody.hurt(attacker: null, HurtType.TimeIsUp, blow);
    }

    /// <summary>In some modes the time runs only from the beginning of the fight.</summary>
    private static void RunOutOfTime(Session session)
    {
        var hud = Registry.Hud;
        new TestPlayer(session).PlayUntil(() => hud.ModeSecondsLeft > 0);
        hud.ModeSecondsLeft = 1;
        session.Run(seconds: 2);
    }

    private static void Leave(Session session) => new WayBack(session).LeaveMap();

    private static void PassMidnight(Session session)
    {
        var now = session.Server.Now;
        session.Skip(now.Date.AddDays(1) - now);
        session.Run(seconds: 2);
        var way = new WayBack(session);
        way.CloseEverything();
        if (IsAtHome() || way.TryToLeaveMap()) // a mode that isn't open on the new day ends by itself
            return;
        way.CloseEverything();
        if (!IsAtHome())
            way.LeaveMap();
    }
}
