namespace EmberWilds;

/// <summary>The times of the raids on the shelter: one every eight hours, for two hours.</summary>
public static class RaidSchedule
{
    public const int BattleSeconds = Consts.const_monster_wave_battle_long;

    /// <summary>The seconds from the end of a raid to the start of the next one.</summary>
    public const int RestSeconds = Consts.SecondsBetweenRaids;

    /// <summary>The seconds from the start of a raid to the start of the next one.</summary>
    public const int PeriodSeconds = RestSeconds + BattleSeconds;

    public const int MostRewards = 10;

    public static DateTime StartOf(DateTime end) => end.AddSeconds(-BattleSeconds);

    /// <summary>How many monsters of a raid are left when the player comes.</summary>
    public static int MonstersLeft(int monsters, DateTime now, DateTime end)
    {
        int secondsLeft = Math.Abs((int)(now - end).TotalSeconds);
        return Math.Min(monsters, (int)MathF.Ceiling((float)secondsLeft * monsters / BattleSeconds));
    }

    /// <summary>
    /// Counts each raid that has ended since <paramref name="end"/> as won. The number of rewards rises to ten at most,
    /// but a player who already has more keeps them.
    /// </summary>
    public static (int Rewards, DateTime NextEnd) CatchUp(int rewards, DateTime now, DateTime end)
    {
        int ended = (int)((now - end).TotalSeconds / PeriodSeconds) + 1;
        int caughtUp = Math.Min(MostRewards, rewards + ended);
        return (Math.Max(rewards, caughtUp), end.AddSeconds((double)ended * PeriodSeconds));
    }
}
