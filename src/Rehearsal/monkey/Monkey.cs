/*
 * Plays the game at random for a number of steps and throws as soon as a rule of the account is
 * broken. Each step acts, lets time run and then calls Watch. Now and then the monkey goes home
 * instead of wandering on, or restarts the game and compares the account with what it was before.
 * What it does is noted in _deeds, which also makes the exceptions, and _wayBack closes windows
 * and travels between maps.
 */
namespace EmberWilds.Rehearsal;

/// <summary>
/// Taps at random whatever is in front. Meanwhile days may pass, and the server may be slow or refuse requests. The
/// game must go on without an error.
/// </summary>
public sealed class Monkey
{
    private const int StepsBetweenRests = 70,
        StepsBetweenRestarts = 1400,
        StepsAbroad = 12;
    private const float StepSeconds = 0.2f;

    /// <summary>Scores that are set back when their event or season ends.</summary>
    private static readonly string[] ScoresOfEvents =
    [
        ItemKey.FirstWeekScore,
        ItemKey.HalfMonthScore,
        Ledger.SeasonPoints,
    ];

    private readonly Session _session;
    private readonly Random _random;
    /// <summary>
    /// The map on which the monkey was made; GoHome returns to it.
    /// </summary>
    private readonly int _home;
    /// <summary>
    /// Counts choices by meaning, for keys and people alike; the "talk/" prefix keeps the two
    /// apart.
    /// </summary>
    private readonly Dictionary<string, int> _taps = [];
    /// <summary>
    /// Holds names without captions, unlike _taps, so that NeverMet can compare them with the
    /// buttons in the tree.
    /// </summary>
    private readonly HashSet<string> _met = [];
    private readonly LastDeeds _deeds;
    private readonly (int Weight, Action Do)[] _habits;
    private readonly WayBack _wayBack;
    private int _stepsAbroad;
    /// <summary>
    /// Set by PassMidnight and cleared by CompareWithSave, which is more lenient while it is set.
    /// </summary>
    private bool _hasSeenMidnight;

    public Monkey(Session session)
    {
        _session = session;
        _deeds = new(session);
        // Seeded from the setup, so the same seed gives the same sequence of draws.
        _random = new(session.Setup.Seed);
        _home = session.Player.getCurMapId();
        _wayBack = new(session)
        {
            Watch = Watch,
            GoBack = Back,
            TapAnything = () => TapAKey(times: 1),
            Failure = _deeds.Failure,
        };
        // The weights add up to 2010, so a single tap comes up about 78 times in 100 and midnight
        // once in 2010 draws. An answering server is drawn more often than both troubles together,
        // 69 against 30.
        _habits =
        [
            (1560, () => TapAKey(times: 1)),
            (140, () => TapAKey(times: 2)),
            (100, Scroll),
            (100, Back),
            (20, () => Trouble("holds replies back", () => session.Server.HoldBack())),
            (10, () => Trouble("refuses requests", () => session.Server.Refuse())),
            (69, () => Trouble("answers again", session.Server.Resume)),
            (1, PassMidnight),
            (10, Tire),
        ];
    }

    /// <summary>
    /// Names such as "shop/buy" and "shop/sell" are split at the first slash and joined as "shop:
    /// buy sell".
    /// </summary>
    public IEnumerable<string> NeverMet =>
        Root.AllBelow<Button>()
            .Where(key => key.HasListener)
            .Select(key => Front.NameOf(key.Object))
            .Distinct()
            .Where(name => !_met.Contains(name))
            .GroupBy(name => name[..name.IndexOf('/')], name => name[(name.IndexOf('/') + 1)..])
            .Select(window => $"{window.Key}: {string.Join(' ', window)}");

    public int KeysMet => _met.Count;

    private SceneObject Root => _session.World.Interface.Root;

    public void Play(int steps)
    {
        for (int step = 1; step <= steps; step++)
        {
            Act();
            _session.Run(StepSeconds);
            Watch();
            // Tested first, because step 1400 is also a multiple of 70. The last step always ends
            // with a comparison, however short the run.
            if (step % StepsBetweenRestarts == 0 || step == steps)
                CompareWithSave();
            else if (
                step % StepsBetweenRests == 0
                || (_session.Player.getCurMapId() != _home && ++_stepsAbroad > StepsAbroad)
            )
                GoHome();
        }
    }

    private void Act()
    {
        // With no window open and the way back at rest, it tries to talk two times in three. If
        // there is nobody to talk to, a habit is drawn instead.
        if (OpenWindows.curOpenWinList.Count == 0 && _random.Next(3) > 0 && _wayBack.IsAtRest && Talk())
            return;
        // The lot is lowered by each weight in turn until it falls below zero. A lot of 1600
        // becomes 40 after the first habit and -100 after the second, so the double tap is chosen.
        int lot = _random.Next(_habits.Sum(habit => habit.Weight));
        _habits.First(habit => (lot -= habit.Weight) < 0).Do();
    }

    private void TapAKey(int times)
    {
        var keys = Front.Keys(Root).FindAll(Front.IsHarmless);
        if (Rarest(keys, Front.MeaningOf) is not { } key)
            return;
        _met.Add(Front.NameOf(key));
        _deeds.Note($"taps {Front.NameOf(key)}{(times > 1 ? " twice" : "")}");
        // Fixed before the first tap: the second one lands on the same spot, even if something
        // else has appeared there.
        var pixel = Front.PixelOf(key);
        for (int i = 0; i < times; i++)
            _session.TapAt(pixel);
    }

    private bool Talk()
    {
        var points = _session
            .World.Scenes.Loaded.SelectMany(scene => scene.Roots)
            .SelectMany(Front.Shown<M_Can_Talk>)
            .Where(point => point is { IsSwitchedOn: true, box.Enabled: true });
        // Rarest gives null for an empty list, so false means that nothing was done.
        if (Rarest([.. points], point => $"talk/{point.Facility} {point.story_id}") is not { } chosen)
            return false;
        _deeds.Note($"goes to {chosen.Facility} {chosen.story_id}");
        Registry.Hero.setPlayerPos(_session.World.Paths.Nearest(chosen.box!.Middle), WhoComesAlong.All);
        _session.Run(StepSeconds);
        _session.Press(Key.E);
        return true;
    }

    private T? Rarest<T>(List<T> choices, Func<T, string> nameOf)
        where T : class
    {
        // Each choice draws a number that grows with the root of its count, and the lowest wins. A
        // new key draws from 0 to 1, one chosen 99 times from 0 to 10, so new things are favoured
        // but old ones still get their turn.
        var chosen = choices.MinBy(choice =>
            _random.NextDouble() * Math.Sqrt(1 + _taps.GetValueOrDefault(nameOf(choice)))
        );
        if (chosen != null)
            _taps[nameOf(chosen)] = _taps.GetValueOrDefault(nameOf(chosen)) + 1;
        return chosen;
    }

    private void Scroll()
    {
        if (Front.Lists(Root) is not [_, ..] lists)
            return;
        var list = lists[_random.Next(lists.Count)].Object;
        _deeds.Note($"scrolls {Front.NameOf(list)}");
        _session.World.Input.Point(Front.PixelOf(list));
        _session.World.Input.Turn(_random.Next(-8, 4)); // mostly down the list
    }

    private void Back()
    {
        _deeds.Note("goes back");
        _session.Press(Key.Escape);
    }

    private void Trouble(string what, Action begin)
    {
        _deeds.Note("the server " + what);
        begin();
    }

    /// <summary>Uses up the player's stamina.</summary>
    private void Tire()
    {
        _deeds.Note("has no stamina left");
        Stamina.Spend(Registry.Stamina);
    }

    private void PassMidnight()
    {
        _deeds.Note("midnight passes");
        _hasSeenMidnight = true;
        var now = _session.Server.Now;
        // At 21:30 this skips two and a half hours, to the start of the next day.
        _session.Skip(now.Date.AddDays(1) - now);
    }

    private void CloseEverything()
    {
        // Comes first, so that the windows aren't closed while the server still holds back or
        // refuses.
        _session.Server.Resume();
        _wayBack.CloseEverything();
    }

    private void GoHome() => GoTo(_home);

    private void GoTo(int map)
    {
        // Done even if the player is already on the map, so GoHome also serves to clear the screen
        // and end any trouble with the server.
        CloseEverything();
        _stepsAbroad = 0;
        if (_session.Player.getCurMapId() == map)
            return;
        _deeds.Note($"goes to map {map}");
        _wayBack.GoTo(map);
    }

    /// <summary>
    /// Called after each step and also handed to _wayBack. The first broken rule throws, which ends
    /// the run.
    /// </summary>
    private void Watch()
    {
        if (_session.Errors.Count > 0)
            throw _deeds.Failure("the game has logged an error");
        if (_session.Player.Bag.Items.Find(item => item.count < 0) is { } debt)
            throw _deeds.Failure($"he has {debt.count} of {debt.Key}");
        if (Tallies.WornGhost(_session.Player) is { } ghost)
            throw _deeds.Failure($"{ghost.Key} is worn and no longer in the bag");
        if (Tallies.Miscounted(_session.Player) is { } miscount)
            throw _deeds.Failure(miscount);
        if (Registry.Stamina < 0)
            throw _deeds.Failure($"he has {Registry.Stamina} stamina");
        if (Tallies.Negative(Registry.Account) is { } tally)
            throw _deeds.Failure($"{tally} is below nothing");
    }

    /// <summary>A restart must change nothing. After a midnight or outside the hubs the account may gain something, but not lose anything.</summary>
    private void CompareWithSave()
    {
        // The game begins in a hub as soon as the player has a shelter
        GoTo(MapId.IsHub(_home) || !_session.Player.OwnsShelter ? _home : MapId.Shelter);
        // Must come before the account is read, so that the values compared are those right before
        // the restart.
        new QuietRestart(_session).Await();
        var (state, owned) = (Tallies.Lasting(_session.Player), Ledger.Of(_session.Player));
        _deeds.Note("restarts");
        _session.Restart();
        // In a hub and without a midnight every lasting change is a fault. Otherwise only losses
        // are, save for the scores of events: 50 coins may become 60 but not 40.
        string changes =
            _hasSeenMidnight || !MapId.IsHub(_session.Player.getCurMapId())
                ? string.Join(
                    '\n',
                    Ledger
                        .Of(_session.Player)
                        .Since(owned)
                        .Losses.Where(loss => !ScoresOfEvents.Contains(loss.Key))
                )
                : string.Join('\n', state.Changes(Tallies.Lasting(_session.Player)));
        _hasSeenMidnight = false;
        if (changes.Length > 0)
            throw _deeds.Failure($"a restart changes the account:\n{changes}");
        Restock();
    }

    private void Restock()
    {
        // Without a Prepare the account goes on as it is. Otherwise it is prepared anew and the
        // game restarted once more, this time without a comparison.
        if (_session.Setup.Prepare is not { } prepare)
            return;
        prepare(_session.Player);
        _session.Restart();
    }
}
