namespace EmberWilds;

/// <summary>Raids on the shelter come round every eight hours and last for two, whether the player is there or not.</summary>
public static class RaidSchedule
{
    public const int BattleSeconds = Consts.const_monster_wave_battle_long;

    /// <summary>From the end of a raid to the beginning of the next.</summary>
    public const int RestSeconds = Consts.SecondsBetweenRaids;

    /// <summary>From the start of a raid to the start of the next.</summary>
    public const int PeriodSeconds = RestSeconds + BattleSeconds;

    public const int MostRewards = 10;

    /// <summary>When the raid begins that ends then.</summary>
    public static DateTime StartOf(DateTime end) => end.AddSeconds(-BattleSeconds);

    /// <summary>The guards have dealt with their share of the time that has passed.</summary>
    public static int MonstersLeft(int monsters, DateTime now, DateTime end)
    {
        int secondsLeft = Math.Abs((int)(now - end).TotalSeconds);
        return Math.Min(monsters, (int)MathF.Ceiling((float)secondsLeft * monsters / BattleSeconds));
    }

    /// <summary>
    /// Every raid that has ended counts as won, and the next keeps to the same hours.
    /// This brings the player up to ten at most; more, which he has fought for, stay his.
    /// </summary>
    public static (int Rewards, DateTime NextEnd) CatchUp(int rewards, DateTime now, DateTime end)
    {
        int ended = (int)((now - end).TotalSeconds / PeriodSeconds) + 1;
        int caughtUp = Math.Min(MostRewards, rewards + ended);
        return (Math.Max(rewards, caughtUp), end.AddSeconds((double)ended * PeriodSeconds));
    }
}
