/*
 * Lets a test player live through the planned days, and fails the run if he stalls or falls too
 * far behind. Each day he wakes, sees to his morning habits, fights chapters while time and
 * stamina last, sees to the evening, and is then reported on and judged. A run can begin on a
 * later day, either from a folder that an earlier run has kept or from an account made up from the
 * plan. The test player and the household are replaced each day, while the session, the tallies
 * and the counts of deaths last for the whole run.
 */
using System.Text.RegularExpressions;
using Balance;
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Plays a new account by input alone, an hour and a half a day, as the plan says.</summary>
internal sealed class LifeRun(Trial trial, Plan curves, PlannedDay[] plan, PlayOptions options)
{
    private const float SecondsADay = 5400;

    /// <summary>
    /// A chapter that takes longer than 900 seconds counts as one that he doesn't get through.
    /// </summary>
    private const float SecondsToWake = 6,
        LongestChapter = 900;
    /// <summary>
    /// The fifth death ends a chapter, the second idle day in a row ends the run, and the level is
    /// held against the plan from day 3 on.
    /// </summary>
    private const int MostDeaths = 4,
        MostIdleDays = 2, // one day without progress is usual
        DaysOfGrace = 2,
        ChaptersToRecover = 3;
    /// <summary>
    /// With level 30 planned, level 19 ends the run and level 21 doesn't.
    /// </summary>
    private const double FurthestBehind = 1 / 3.0;

    private readonly Session _session = trial.Session;
    private TestPlayer _player = trial.Player;
    private readonly Gains _gains = new(trial.Session);
    private readonly Routine _routine = new();
    private Homebody _home = null!;
    private ChapterGear _gear = null!;
    private float _dayBegan;

    /// <summary>
    /// Estimates for the first day; each chapter and each evening then replaces them with the time
    /// that it has taken.
    /// </summary>
    private float _chapterSeconds = 360,
        _eveningSeconds = 600;

    /// <summary>
    /// Deaths of the earlier test players, since each new one counts from 0.
    /// </summary>
    private int _deathsBefore;

    /// <summary>Modes don't count.</summary>
    private int _deathsInChapters;

    /// <summary>What each of the day's fights has cost the player; 1 is his full health.</summary>
    private readonly List<string> _healthsLost = [];

    /// <summary>Rises each time the player doesn't get through a chapter, and is 0 again once he has reached a new level or chapter.</summary>
    private int _stepsBack;
    /// <summary>
    /// Where he stood when the steps back were last set to 0.
    /// </summary>
    private (int Difficulty, int Chapter, int Level) _stoodAt;

    private PlayerObj Player => _session.Player;
    private float SecondsToday => _session.World.Clock.RealNow - _dayBegan;
    /// <summary>
    /// Half a chapter is enough, so a day may run over by about the other half. With 360 and 600
    /// seconds, he sets out at 4600 (5380 in all) but not at 4620 (5400).
    /// </summary>
    private bool HasTimeToFight => SecondsToday + _chapterSeconds / 2 + _eveningSeconds < SecondsADay;
    private bool IsHome => MapId.IsHub(Player.getCurMapId()) && Entrance.HasArrived;
    private (int Difficulty, int Chapter) Next => (Player.Reached.Difficulty, Player.Reached.Chapter);

    public static Run Of(PlayOptions options)
    {
        var curves = new Plan();
        // Reaches at least to the first day played, so that this day has an entry even if fewer
        // days are asked for.
        var plan = PlannedDay.First(curves, Math.Max(options.Days, options.From));
        var setup = new SessionSetup { Account = Account.First };
        // A kept morning goes before the planned account, as it holds what a player has really
        // earned.
        if (options.From > 1 && IsKept(options))
            setup = MorningKept(options);
        else if (options.From > 1)
            setup = setup with
            {
                Account = plan[options.From - 2].Account,
                Day = options.From,
                Prepare = player =>
                {
                    OpenMechBattles();
                    EarlierRewards.MarkAsTaken(player);
                },
            };
        setup = setup with { FramesASecond = SessionSetup.FewestFramesASecond };
        return new("life", setup, trial => new LifeRun(trial, curves, plan, options).Tell())
        {
            AsksForPictures = true,
        };
    }

    /// <summary>Goes on with the account that an earlier run has kept on the morning of day <see cref="PlayOptions.From"/>.</summary>
    public static SessionSetup MorningKept(PlayOptions options) =>
        IsKept(options)
            ? new()
            {
                Account = Account.First,
                ContinuesFrom = KeptOn(options.From, options),
                Date = MorningOf(options.From),
            }
            : throw new FormatException($"{options.KeepFolder} holds no morning of day {options.From}");

    private static bool IsKept(PlayOptions options) =>
        options.KeepFolder != null && Directory.Exists(KeptOn(options.From, options));

    /// <summary>Opens the mech battles.</summary>
    private static void OpenMechBattles()
    {
        const int DayOfFirstMech = 8;
        Registry.MechBattleFirstOpenedOn = ClacUtil.timeToStr(MorningOf(DayOfFirstMech));
        SaveUtil.SaveMechBattleFirstOpenedOn();
    }

    /// <summary>
    /// Adds to a failure what the player was doing and what mishaps he has had that day.
    /// </summary>
    private void Tell()
    {
        try
        {
            Play();
        }
        catch (RehearsalException failure)
        {
            throw new RehearsalException(
                string.Join('\n', [$"{_gains.Doing ?? "waking up"}: {failure.Message}", .. _player.Mishaps])
            );
        }
    }

    private void Play()
    {
        int idleDays = 0;
        if (options.From > 1)
            trial.Tell(IsKept(options) ? "goes on from the kept morning" : "goes on from the planned account");
        for (int day = options.From; day <= plan.Length; day++)
        {
            if (day == 1)
            {
                // On day 1 there is nothing to wake up from: the player that came with the trial
                // plays the first chapters.
                StartRun.ReachShelter(trial);
                _deathsInChapters = _player.Deaths;
                _healthsLost.Add($"the first chapters {_player.FullHealthsLost:0.0}");
            }
            else
                WakeUp(day);
            _home = new(_session, _player, _gains);
            // Taken before the morning habits, so that their gains count as the day's progress.
            var (level, next, power) = (Player.curLevel, Next, Player.PowerRating);
            _home.BeginDay();
            _gear = new(Player);
            while (HasTimeToFight && Registry.Stamina >= Stamina.ChapterCost)
            {
                // The clock starts before the preparations, so that the estimate for the next
                // chapter includes them.
                float setsOutAt = SecondsToday;
                _home.GetReady();
                _gear.Look();
                Fight();
                _gear.Look();
                _chapterSeconds = SecondsToday - setsOutAt;
            }
            float eveningBegan = SecondsToday;
            _home.EndDay();
            _gear.Look();
            _eveningSeconds = SecondsToday - eveningBegan;
            Report(day);
            // Judged after the report, so that the day's figures are already told if this throws.
            if (_routine.Neglected(day, Player.curLevel, _gains.Fruitful).ToList() is [_, ..] neglected)
                throw _player.Failure($"nothing has come of {string.Join(", ", neglected)}");
            _gains.Fruitful.Clear();
            // A rise in level, chapter or power is enough to make the day count.
            bool isIdle = Player.curLevel <= level && Next.CompareTo(next) <= 0 && Player.PowerRating <= power;
            idleDays = isIdle ? idleDays + 1 : 0;
            if (idleDays == MostIdleDays)
                throw _player.Failure($"nothing has come of days {day - idleDays + 1} to {day}");
            if (day > DaysOfGrace && Player.curLevel < plan[day - 1].Level * (1 - FurthestBehind))
                throw _player.Failure(
                    $"on day {day} he is at level {Player.curLevel} instead of {plan[day - 1].Level}"
                );
        }
    }

    private static DateTime MorningOf(int day) => SessionSetup.UsualOpening.AddDays(day - 1);

    private static string KeptOn(int day, PlayOptions options) =>
        Path.Combine(options.KeepFolder!, $"day-{day}");

    private void WakeUp(int day)
    {
        // Closes the last activity, and keeps what changes during the restart out of the tallies.
        _gains.Doing = null;
        // The first day played needs no restart, since the session was set up for that morning.
        if (day > options.From)
        {
            // Kept before the restart: the folder for day 5 holds the game as day 4 left it, and
            // the setup supplies the date.
            if (options.KeepFolder != null)
                _session.Keep(KeptOn(day, options));
            _session.Restart(away: MorningOf(day) - _session.Server.Now);
        }
        _dayBegan = _session.World.Clock.RealNow;
        // Must come before the player is replaced, or his deaths are lost from the total.
        _deathsBefore += _player.Deaths;
        _player = new TestPlayer(_session)
        {
            Dodges = true,
            WearsFinds = true,
            DeathsBeforeRevival = 2,
        };
        _session.Run(SecondsToWake);
    }

    /// <summary>Plays the next chapter, or an earlier one while the next is too hard.</summary>
    private void Fight()
    {
        var (difficulty, chapter) = WithinReach();
        _gains.Doing = $"chapter {difficulty}-{chapter}";
        // The player's counters run on through the day, so the chapter's share is the difference.
        var (deaths, healths) = (_player.Deaths, _player.FullHealthsLost);
        float end = SecondsToday + LongestChapter;
        _player.GoToGate();
        _home.DoAllInWindow();
        _player.SetOutFor(chapter, difficulty);
        _player.PlayUntil(() => IsHome || _player.Deaths - deaths > MostDeaths || SecondsToday > end);
        _deathsInChapters += _player.Deaths - deaths;
        _healthsLost.Add($"{difficulty}-{chapter} {_player.FullHealthsLost - healths:0.0}");
        if (IsHome)
            return;
        // He is still out, so he has died too often or run out of time. The next fight is three
        // chapters easier, unless he has risen in the meantime.
        _stepsBack += ChaptersToRecover;
        _home.GoHome();
    }

    /// <summary>
    /// Goes back from the next chapter by the steps counted, at most to the first on normal. From
    /// chapter 2, three steps lead to chapter 1, then to the last chapter of the difficulty below,
    /// then to the one before that.
    /// </summary>
    private (int Difficulty, int Chapter) WithinReach()
    {
        var (difficulty, chapter) = Next;
        if (_stoodAt != (difficulty, chapter, Player.curLevel))
            (_stoodAt, _stepsBack) = ((difficulty, chapter, Player.curLevel), 0);
        for (int steps = 0; steps < _stepsBack && (difficulty, chapter) != (Difficulty.Normal, 1); steps++)
            (difficulty, chapter) =
                chapter > 1 ? (difficulty, chapter - 1) : (difficulty - 1, Util.ChaptersOn(difficulty - 1));
        return (difficulty, chapter);
    }

    /// <summary>
    /// Lets mishaps that differ only in place be counted as one: "Crate(Clone) stuck at 3.5 -2"
    /// becomes "Crate stuck".
    /// </summary>
    private static string WithoutPlace(string mishap) => Regex.Replace(mishap, @" at [-\d. ]+|\(Clone\)", "");

    private string Strength()
    {
        (string Name, long Has)[] all =
        [
            ("attack", Player.Attack),
            ("defence", Player.Defence),
            ("health", Player.maxHp),
        ];
        // The label is also part of the curve's name, as in hero_attack, so the two must change
        // together.
        return string.Join(
            ", ",
            all.Select(one => $"{one.Name} {one.Has} of {curves.At($"hero_{one.Name}", Player.curLevel):0}")
        );
    }

    /// <summary>
    /// Three of a kind are worth a line, but a death is told even if it happened once.
    /// </summary>
    private static bool IsWorthTelling(KeyValuePair<string, int> mishap) =>
        mishap.Value > 2 || mishap.Key.StartsWith("died", StringComparison.Ordinal);

    /// <summary>
    /// Empties the list of healths and the tallies as it tells them, so it must run exactly once a
    /// day.
    /// </summary>
    private void Report(int day)
    {
        var planned = plan[day - 1];
        var (difficulty, chapter) = Next;
        trial.Tell(
            $"day {day, 2}: level {Player.curLevel, 3} of {planned.Level, 3}, power {Player.PowerRating, 8} of {planned.Power, 8:0},"
                + $" next chapter {difficulty}-{chapter} of {planned.Difficulty}-{planned.Chapter}, {SecondsToday / 60:0} minutes, {_deathsBefore + _player.Deaths} deaths, {_deathsInChapters} of them in chapters"
        );
        trial.Tell($"  fights with {Strength()}");
        trial.Tell($"  healths lost: {string.Join(", ", _healthsLost)}");
        _healthsLost.Clear();
        trial.Tell($"  {_gear}");
        trial.Tell($"  owns: {Holdings.Of(Player)}");
        trial.Tell($"  left: {Holdings.Left(Player)}");
        foreach (var mishap in _player.Mishaps.CountBy(WithoutPlace).Where(IsWorthTelling))
            trial.Tell($"  {mishap.Value} times {mishap.Key}");
        foreach (string line in _gains.Report())
            trial.Tell(line);
        trial.TakePicture($"day {day}");
    }
}
