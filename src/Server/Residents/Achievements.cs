using EmberWilds.Server.Accounts;
using EmberWilds.Server.Social;

namespace EmberWilds.Server.Residents;

/// <summary>What a resident reports to the rankings each day: what its profile says, and results that follow from its level and the day.</summary>
internal sealed class Achievements
{
    private const int FirstRankedLevel = 4,
        HuntersLevel = 18;

    private readonly Neighbour _one;

    private Achievements(Neighbour one) => _one = one;

    private int Level => _one.Level;

    public static void Report(Neighbour one)
    {
        if (one.Level < FirstRankedLevel)
            return;
        var achievements = new Achievements(one);
        long regionOpened = Zones.FirstOpened(one);
        achievements.OfProfile(zoneDay: DayFrom(Zones.Opened(one, one.Zone), one));
        achievements.OfSeason(regionOpened);
        achievements.OfChallenges();
        achievements.OfContests(regionDay: DayFrom(regionOpened, one));
    }

    private static long DayFrom(long opened, Neighbour one) => one.Today - Calendar.Day(opened) + 1;

    private void OfProfile(long zoneDay)
    {
        var profile = _one.Profile;
        Enter($"power_rank_{PowerPeriod(zoneDay)}", profile.Power);
        Scores.Report(_one, "atk_def_hp_rank_val", profile.AttackDefenceHealth);
        if (profile.Chapter > 1)
            Scores.Report(_one, "chapter", $"{profile.Difficulty}_{profile.Chapter - 1}");
        Enter("base_city_level", profile.ShelterLevel);
        Enter("deep_hole", profile.AbyssFloor);
        Enter("deep_hole_2", profile.NightmareAbyssFloor);
        Enter("kuang_dong_floor", profile.MineFloor);
        Enter("kuang_dong_floor_2", profile.NightmareMineFloor);
        Enter("speed_battle_floor", profile.ArcheryFloor);
    }

    /// <summary>Three periods of ten days, then of fifteen.</summary>
    private static long PowerPeriod(long zoneDay) => zoneDay <= 30 ? (zoneDay + 9) / 10 : (zoneDay - 16) / 15 + 3;

    private void OfSeason(long regionOpened)
    {
        var (season, began) = Seasons.NumberAt(_one.Now, regionOpened);
        Enter($"b_floor_level_{season}", _one.Profile.HeadquartersFloor);
        Enter($"season_level_{season}", 1 + DayFrom(began, _one) * (40 + Level) / 100);
    }

    /// <summary>Each from the level at which the game opens it. Times are seconds.</summary>
    private void OfChallenges()
    {
        Play("jump", fromLevel: 10, usual: Level);
        Play("ji_xian_time", fromLevel: 24, usual: 330 - 2 * Level);
        Play("game_2048", fromLevel: 30, usual: 60 * Level);
        Play("boss_damage", fromLevel: 34, usual: _one.Profile.Power / 2_000);
        Play("ying_jiu_time", fromLevel: 36, usual: 360 - 2 * Level);
        Play("game_jewel_score", fromLevel: 50, usual: 80 * Level);
        Play("game_space", fromLevel: 55, usual: 100 * Level);
    }

    /// <summary>Two days of hunting, then one of fun; the first two days are both for fun.</summary>
    private void OfContests(long regionDay)
    {
        long round = regionDay / 3,
            dayOfRound = regionDay % 3;
        if (regionDay == 1 || dayOfRound == 2)
            Play($"fun_rank_{(regionDay == 1 ? 1 : round + 2)}", FirstRankedLevel, usual: 20 + 3 * Level);
        else
            Play($"hunting_rank_{round}_{dayOfRound + 1}", HuntersLevel, usual: 30 + Level);
    }

    /// <summary>One day in three it doesn't feel like it; on the others it ends within a fifth of its usual result.</summary>
    private void Play(string board, int fromLevel, long usual)
    {
        if (Level >= fromLevel && !_one.OneIn(3))
            Enter(board, usual * _one.Chance.Next(80, 121) / 100);
    }

    private void Enter(string board, long value)
    {
        if (value > 0)
            Scores.Report(_one, board, $"{value}");
    }
}
