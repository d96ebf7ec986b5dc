/*
 * Makes up a day's results for one resident and reports them to the ranking boards. Report is the
 * way in and runs one method for each group of boards. Values that follow from the profile or the
 * season go to Enter as they are, results of play get some chance in Play, and Gather adds points
 * to a score that is already on the board. All three end in Enter, which keeps values within
 * BoardBounds. A second call on the same day would draw again and add the gathered points once
 * more.
 */
using EmberWilds.Server.Accounts;
using EmberWilds.Server.Events;
using EmberWilds.Server.Social;

namespace EmberWilds.Server.Residents;

/// <summary>Reports the results of a resident (a survivor whom the server plays) to the rankings each day.</summary>
internal sealed class Achievements
{
    private const int FirstRankedLevel = 4,
        HuntersLevel = 20,
        PointsOfDraw = 100,
        PointsOfErrand = 10,
        PointsOfCandy = 20,
        ChaptersADay = 3,
        StarsOfADay = 5;

    /// <summary>The game itself reports only scores above this one.</summary>
    private const int LeastNumberScore = 5_000;

    /// <summary>
    /// Contests.FunKind is the index into this array, so the order of the entries matters. A usual
    /// result is Hour plus Level times the skill, and Play rounds it down to a multiple of Step.
    /// </summary>
    private static readonly (int Hour, double Level, int Step)[] FunResults =
    [
        // things picked up
        (600, 8, 30),
        // combos
        (25, 0.5, 1),
        // searches
        (60, 0.5, 20),
        // kills
        (400, 6, 50),
    ];

    private readonly ResidentInZone _one;

    private Achievements(ResidentInZone one) => _one = one;

    private int Level => _one.Level;

    /// <summary>
    /// Skill stops rising at HighestAtFirst while Level goes on, so results based on it level off.
    /// </summary>
    private int Skill => Math.Min(Level, Roster.HighestAtFirst);

    public static void Report(ResidentInZone one)
    {
        if (one.Level < FirstRankedLevel)
            return;
        var achievements = new Achievements(one);
        long zoneDay = Zones.DayOfZone(one);
        achievements.OfProfile();
        achievements.OfSeason();
        achievements.OfChallenges(zoneDay);
        achievements.OfContests();
        achievements.OfEvents();
        achievements.OfRaces();
    }

    private void OfProfile()
    {
        var profile = _one.Profile;
        Enter($"power_rank_{Contests.PowerPeriod(_one)}", profile.Power);
        Scores.Report(_one, "atk_def_hp_rank_val", profile.AttackDefenceHealth);
        // The current chapter isn't finished yet, so the one before it is reported: chapter 5 of
        // difficulty 2 gives "2_4". In chapter 1 there is nothing to report. This value is text,
        // so it goes past Enter, which takes numbers.
        if (profile.Chapter > 1)
            Scores.Report(_one, "chapter", $"{profile.Difficulty}_{profile.Chapter - 1}");
        Enter("base_city_level", profile.ShelterLevel);
        Enter("deep_hole", profile.AbyssFloorsPassed);
        Enter("deep_hole_2", profile.NightmareAbyssFloorsPassed);
        Enter("kuang_dong_floor", profile.NextMineFloor);
        Enter("kuang_dong_floor_2", profile.NextNightmareMineFloor);
        Enter("speed_battle_floor", profile.BestArcheryFloor);
    }

    private void OfSeason()
    {
        var (season, began) = Seasons.NumberAt(_one.Now, Zones.FirstOpened(_one));
        // The day on which the season began counts as day 1.
        long days = _one.Today - Calendar.Day(began) + 1;
        Enter($"b_floor_level_{season}", _one.Profile.HeadquartersFloorsPassed);
        // The pace grows with the level: at level 20 it is 60 levels in 100 days, so day 10 gives
        // 1 + 10 * 60 / 100 = 7.
        int levelsIn100Days = 40 + Level;
        Enter($"season_level_{season}", 1 + days * levelsIn100Days / 100);
    }

    /// <summary>Times are in seconds.</summary>
    private void OfChallenges(long zoneDay)
    {
        // A young zone holds the stars down: on zone day 3 a resident of level 40 usually gets 15.
        Play("jump", fromLevel: 10, usual: Math.Min(Level, StarsOfADay * zoneDay));
        // For times a smaller value is better, so skill is subtracted: a skill of 30 gives 810
        // seconds.
        Play("ji_xian_time", fromLevel: 24, usual: 900 - 3 * Skill);
        // At skill 30 the usual score is 6800, and even the lowest draw of 80 percent gives 5440,
        // still above LeastNumberScore.
        Play("game_2048", fromLevel: 30, usual: LeastNumberScore + 60 * Skill, step: 4);
        Play("boss_damage", fromLevel: 34, usual: _one.Profile.Power / 2_000);
        Play("ying_jiu_time", fromLevel: 36, usual: 100 - Skill / 2);
        Play("game_jewel_score", fromLevel: 50, usual: 18 * Skill, step: 5);
        Play("game_space", fromLevel: 55, usual: 25 * Skill);
    }

    private void OfContests()
    {
        if (Contests.FunContestOfToday(_one) is > 0 and var fun)
        {
            // For the first kind and a skill of 20 this is 600 + 8 * 20 = 760.
            var result = FunResults[Contests.FunKind(fun)];
            long usual = result.Hour + (long)(result.Level * Skill);
            Play($"fun_rank_{fun}", FirstRankedLevel, usual, result.Step);
        }
        if (Contests.HuntOfToday(_one) is > 0 and var hunt)
            Play(Hunts.DayBoards(hunt)[Contests.DayOfHunt(_one)], HuntersLevel, usual: 30 + Skill);
    }

    private void OfEvents()
    {
        if (Contests.RankingOfNewZone(_one) is { } firstWeeks)
            Gather(firstWeeks, PointsOfErrand);
        foreach (string board in EventRounds.OpenBoards(_one))
            Gather(
                board,
                board.StartsWith(EventRounds.BlessingBoard, StringComparison.Ordinal)
                    ? PointsOfDraw
                    : PointsOfCandy
            );
    }

    private void OfRaces()
    {
        var cleared = _one.Profile.ClearedChapters;
        for (int run = 0; run < ChaptersADay && cleared.Count > 0; run++)
        {
            // The same chapter can be drawn more than once a day; each run is reported separately.
            var (difficulty, chapter) = cleared[_one.Chance.Next(cleared.Count)];
            Play($"instance_time_{difficulty}_{chapter}", FirstRankedLevel, usual: 230);
        }
        // The upper bound of Next is exclusive, hence the + 1 to include the last chapter.
        int mechChapter = _one.Chance.Next(1, BoardBounds.MechChapters + 1);
        Play($"instance_time_{BoardBounds.HardMechDifficulty}_{mechChapter}", fromLevel: 48, usual: 170);
        Play("live_boss_time", fromLevel: 42, usual: 240 - 2 * Skill);
    }

    private void Gather(string board, int points)
    {
        long before = _one.Store.Number(
            $"SELECT value FROM scores WHERE board = {board} AND player = {_one.Player}"
        );
        // The number of finds runs from 0 to 1 + Skill / 20: at skill 40 that is 0 to 3, so
        // errands add 0 to 30 points.
        Enter(board, before + points * _one.Chance.Next(2 + Skill / 20));
    }

    /// <summary>On one day in three the resident doesn't play.</summary>
    private void Play(string board, int fromLevel, long usual, int step = 1)
    {
        // The result is 80 to 120 percent of the usual one, cut to whole steps. With 760, a draw
        // of 95 and a step of 30, it is 722 and then 720. The order of the integer divisions
        // matters: dividing by 100 first would lose most of the spread.
        if (Level >= fromLevel && !_one.OneIn(3))
            Enter(board, usual * _one.Chance.Next(80, 121) / 100 / step * step);
    }

    /// <summary>Reports a value to a ranking, but never more than a player can reach.</summary>
    private void Enter(string board, long value)
    {
        // Values of 0 or less are dropped before Clamp could lift them to the least value. If
        // BoardBounds gives null for a board, the pattern doesn't match and nothing is reported.
        if (value > 0 && BoardBounds.Of(board) is var (least, most))
            Scores.Report(_one, board, $"{Math.Clamp(value, least, most)}");
    }
}
