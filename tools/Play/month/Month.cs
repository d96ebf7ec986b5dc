/*
 * Walks one session through 28 server days and sends the same Visitor through the windows that are
 * open on each. Visit notes the open days, the gains and the last taps of an occasion; Report then
 * holds these notes against the days and gains that the table All leads one to expect. Faults are
 * gathered and thrown together at the end, while a visit that fails ends the run at once. What was
 * bought is judged over the whole month, so the Visitor must not be replaced between days.
 */
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Plays the first four weeks of a server: the player comes every day, and uses everything that is open.</summary>
/// <param name="only">None = all windows.</param>
internal sealed class Month(Trial trial, string[] only)
{
    public const int Days = 28;
    private const float SecondsToWake = 6;

    /// <summary>
    /// An entry without First must be open from day 1, and one without Last until day 28; Report
    /// checks both ends. The order here is also the order of the visits on a day.
    /// </summary>
    private static readonly Occasion[] All =
    [
        new("charge"),
        new("first_charge", Last: 1),
        new("pet_pack", Last: 1),
        new("sale", Last: 1) { Key = "sp_sell_main_btn" },
        new("bodo"),
        new("weekend", First: 6, Last: 8),
        new("first_days", Last: 7),
        new("free_supplies"),
        new("sign_in"),
        new("seven_days", Last: 14),
        new("relief", Last: 8),
        new("pass"),
        new("vending", First: 4, Last: 10),
        new("themed_day", First: 8),
        new("holiday", First: 11, Last: 17),
        new("blessing", First: 18, Last: 24),
        new("new_year", First: 20) { Guide = System_Name_All.new_year_npc },
        new("new_year.offers", First: 20) { Guide = System_Name_All.new_year_npc },
        new("stages", First: 8, Last: 17),
        new("hunting", First: 3),
        new("fun_contest", Last: 26) { IsOnlyToRead = true },
        new("power_rank"),
        new("idle"),
        new("daily_quests"),
        new("gold_quests"),
        new("dispatch"),
        new("achievements"),
    ];

    private readonly Occasion[] _occasions =
    [
        .. All.Where(one => only.Length == 0 || only.Contains(one.Window)),
    ];
    private readonly Session _session = trial.Session;
    private readonly Visitor _visitor = new(trial);
    /// <summary>
    /// Has a list for each entry of All, so Visit and Report can index it without a check.
    /// Occasions are records and compare by value: two equal entries would make ToDictionary throw.
    /// </summary>
    private readonly Dictionary<Occasion, List<int>> _openOn = All.ToDictionary(
        one => one,
        _ => new List<int>()
    );
    private readonly Dictionary<Occasion, long> _gained = [];
    private readonly Dictionary<Occasion, string> _tapped = [];
    /// <summary>
    /// A set, so a flaw that shows on many days is reported once.
    /// </summary>
    private readonly HashSet<string> _faults = [];

    /// <summary>A grown player, to whom a special sale is offered.</summary>
    public static SessionSetup Setup { get; } =
        new()
        {
            Account = Account.Late with { HasFullBag = false, PlayerName = "守夜人" },
            FramesASecond = SessionSetup.FewestFramesASecond,
            Prepare = _ => Registry.Account.OfferSale(SaleKind.RedPet),
        };

    public void Play()
    {
        for (int day = 1; day <= Days; day++)
        {
            // Counts from the opening, not from the last start, so the time spent on visits
            // doesn't add up. If day 2 ended two hours after its usual hour, the player stays away
            // for 22 hours before day 3.
            if (day > 1)
                _session.Restart(away: SessionSetup.UsualOpening.AddDays(day - 1) - _session.Server.Now);
            _session.Run(SecondsToWake);
            _visitor.CloseEverything();
            // The filter is lazy: whether a window is open is asked just before its turn, after
            // the visits before it have changed the game.
            foreach (var occasion in _occasions.Where(one => one.IsOpen(_session)))
                Visit(occasion, day);
            trial.TakePicture($"day {day}");
        }
        Report();
    }

    private void Visit(Occasion occasion, int day)
    {
        _openOn[occasion].Add(day);
        try
        {
            var (gained, faults) = _visitor.Visit(occasion.Way);
            // Joined to a string at once, because the next visit clears the visitor's taps. A
            // later day replaces it, while the gains below add up.
            _tapped[occasion] = string.Join(", ", _visitor.Tapped);
            _gained[occasion] = _gained.GetValueOrDefault(occasion) + gained;
            _faults.UnionWith(faults.Select(fault => $"{occasion.Window}: {fault}"));
        }
        catch (RehearsalException failure)
        {
            // Adds the day and the window, which the inner failure doesn't know.
            throw _session.Failure($"day {day}, {occasion.Window}: {failure.Message}");
        }
    }

    private void Report()
    {
        foreach (var occasion in _occasions)
        {
            var days = _openOn[occasion];
            long gained = _gained.GetValueOrDefault(occasion);
            trial.Remarks.Add($"{occasion.Window, -20} days {string.Join(' ', days)}: {gained} things");
            // Looks at the two end days alone. For an occasion from day 6 to 8, the days 6 and 8
            // are enough, and further open days are no fault.
            if (!days.Contains(occasion.First) || !days.Contains(occasion.Last))
                _faults.Add($"{occasion.Window} isn't open from day {occasion.First} to {occasion.Last}");
            if (gained == 0 && !occasion.IsOnlyToRead)
                _faults.Add(
                    $"{occasion.Window} gives nothing; on the last visit he tapped {_tapped.GetValueOrDefault(occasion)}"
                );
        }
        // All kinds: they count from 1, and TimePass is the last
        int[] never = [.. Enumerable.Range(PurchaseKind.Gold, PurchaseKind.TimePass).Except(_visitor.Bought)];
        // With a choice of windows, kinds sold elsewhere can't be expected.
        if (never.Length > 0 && only.Length == 0)
            _faults.Add($"never bought: kinds {string.Join(' ', never)}");
        if (_faults.Count > 0)
            throw _session.Failure(string.Join('\n', [.. trial.Remarks, .. _faults]));
    }
}
