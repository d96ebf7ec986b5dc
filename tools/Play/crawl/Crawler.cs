/*
 * Explores the interface by pressing the keys that have been pressed least, and throws as soon as
 * a rule is broken or the game logs an error. Press(int) chooses one move at a time: a key, else a
 * step back, else a talk, else a new round. _pressed counts places, meanings and talk points in
 * one dictionary, and _round sets how often each may come up. When a press leads away for too
 * long, Return goes home and begins the stage again.
 */
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>
/// Presses the buttons that can be found at one stage of a player's life, and checks each <see cref="ICrawlRule"/> after
/// every press.
/// </summary>
internal sealed class Crawler(Session session, Stage stage, IReadOnlyList<ICrawlRule> rules)
{
    private const int MostMovesAway = 15,
        MovesForAKey = 4,
        Copies = 4,
        Rounds = 3,
        MostTurns = 9;
    private const float ScrollRate = 0.1f,
        SettlesSeconds = 1.2f;

    private readonly Random _random = new(session.Setup.Seed);
    private readonly Dictionary<string, int> _pressed = [];
    private readonly LastDeeds _deeds = new(session);
    /// <summary>
    /// Taken at construction, before Begin runs, so a stage whose Begin travels to another scene
    /// counts as away from its first move.
    /// </summary>
    private readonly int _home = session.Player.getCurMapId();
    private readonly string _homeScene = Registry.MapScene;
    private readonly WayBack _way = new(session);
    private int _movesAway,
        _round = 1;

    private SceneObject Root => session.World.Interface.Root;

    private bool IsAway => Registry.MapScene != _homeScene;

    public int Press(int most)
    {
        stage.Begin?.Invoke(session);
        int pressed = 0;
        // Moves without a press, such as going back or talking, count too, so the loop ends after
        // four moves for each wanted key even if few keys are found.
        for (int moves = 0; pressed < most && moves < most * MovesForAKey; moves++)
        {
            if (_random.NextDouble() < ScrollRate)
                Scroll();
            // _round++ compares before it adds: at home with nothing left to do, rounds 1 and 2
            // lead to the next one, and round 3 ends the loop.
            if (NextKey() is { } key)
            {
                Press(key);
                pressed++;
            }
            else if (!_way.IsAtRest)
                GoBack();
            else if (NextTalk() is { } point)
                TalkTo(point);
            else if (!IsAway && _round++ == Rounds)
                break;
            // The sixteenth move away leads home. This is the way out when keys and talks have run
            // dry there, since _round only grows at home.
            if (IsAway && ++_movesAway > MostMovesAway)
                Return();
        }
        return pressed;
    }

    private void Press(SceneObject key)
    {
        _deeds.Note($"presses {Front.MeaningOf(key)}");
        // ToArray runs each Watch now; left lazy, the rules would take their snapshots after the
        // tap.
        var (world, watches) = (session.World, rules.Select(rule => rule.Watch(session, key)).ToArray());
        session.TapAt(Front.PixelOf(key));
        session.Run(SettlesSeconds);
        session.RunUntil(() => !Entrance.IsOnTheWay);
        if (session.Errors.Count > 0)
            throw _deeds.Failure("the game has logged an error");
        foreach (var isBroken in watches)
            if (isBroken() is { } fault)
                throw _deeds.Failure(fault);
        // A rule may have restarted the session, so the stage has to be set up again.
        if (session.World != world)
            Return();
    }

    /// <summary>
    /// Returns the next button to press; null if no button is new. Buttons that leave a page come last.
    /// </summary>
    private SceneObject? NextKey()
    {
        // Equal keys at different pixels are different places but share one meaning: of ten alike
        // in a list, four are pressed in the first round.
        var fresh = Front
            .Keys(Root)
            .Where(key =>
                Front.IsHarmless(key)
                && IsFresh(PlaceOf(key))
                && Pressed(Front.MeaningOf(key)) < Copies * _round
            )
            .ToList();
        if (fresh.Count == 0)
            return null;
        // The random part stays below 1, so it only breaks ties between keys pressed equally
        // often: counts of 2, 2 and 3 leave the choice to the first two.
        var next = fresh.MinBy(key => (Leaving(key), Pressed(Front.MeaningOf(key)) + _random.NextDouble()))!;
        Count(PlaceOf(next));
        Count(Front.MeaningOf(next));
        return next;
    }

    private static string PlaceOf(SceneObject key) => $"{Front.MeaningOf(key)} at {Front.PixelOf(key)}";

    /// <summary>0 = the page stays open, 1 = another page opens, 2 = the window closes.</summary>
    private static int Leaving(SceneObject key) =>
        key.Name.Contains("close", StringComparison.OrdinalIgnoreCase) ? 2
        : Front.IsTab(key) || key.Name.StartsWith("day_btn", StringComparison.Ordinal) ? 1
        : 0;

    /// <summary>Each button is pressed once in each round.</summary>
    private bool IsFresh(string place) => Pressed(place) < _round;

    private int Pressed(string what) => _pressed.GetValueOrDefault(what);

    private void Count(string what) => _pressed[what] = Pressed(what) + 1;

    private M_Can_Talk? NextTalk() =>
        session.TalkPoints().FirstOrDefault(point => point.box is { Enabled: true } && IsFresh(NameOf(point)));

    private static string NameOf(M_Can_Talk point) => $"{point.Facility} {point.story_id}";

    private void TalkTo(M_Can_Talk point)
    {
        _deeds.Note($"goes to {NameOf(point)}");
        Count(NameOf(point));
        Registry.Hero.setPlayerPos(session.World.Paths.Nearest(point.box!.Middle), WhoComesAlong.All);
        session.Run(Session.GlanceSeconds);
        session.Press(Key.E);
        session.Run(Session.GlanceSeconds);
    }

    private void Scroll()
    {
        if (Front.Lists(Root) is not [_, ..] lists)
            return;
        session.World.Input.Point(Front.PixelOf(lists[_random.Next(lists.Count)].Object));
        session.World.Input.Turn(-_random.Next(1, MostTurns));
        session.Run(Session.GlanceSeconds);
    }

    /// <summary>If the back key closes nothing, a question is open, which needs an answer.</summary>
    private void GoBack()
    {
        int windows = OpenWindows.curOpenWinList.Count;
        _deeds.Note("goes back");
        session.Back();
        session.Run(Session.GlanceSeconds);
        if (OpenWindows.curOpenWinList.Count >= windows)
            _way.CloseEverything();
    }

    private void Return()
    {
        _deeds.Note("returns");
        _movesAway = 0;
        _way.CloseEverything();
        if (IsAway)
            _way.GoTo(_home);
        stage.Begin?.Invoke(session);
    }
}
