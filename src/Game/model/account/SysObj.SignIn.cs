/*
 * Keeps two series of timed gifts: a sign-in reward that runs through 30 days again and again, and
 * nine newcomer's gifts that are taken once. Each series has a position and a time from which the
 * next gift can be claimed. The init methods load both; CountSignIn and CountNewcomerGift move the
 * position on, save it and then set and save the next time. The times come from the server's
 * clock, passed in by the caller or taken from Registry.LastServerTime.
 */
namespace EmberWilds;

public partial class SysObj
{
    private const int NewcomerSteps = 9,
        DaysOfCycle = 30;

    /// <summary>
    /// In the record of a newcomer's gift, this value of the field <c>rule</c> means that the gift opens after some
    /// seconds.
    /// </summary>
    private const int WaitsForSeconds = 1;

    public int curLoginRewardGetDay;

    public ref int NextLoginRewardDay => ref curLoginRewardGetDay;

    public int curLoginRewardGetTotalDay;

    public ref int LoginRewardsTaken => ref curLoginRewardGetTotalDay;

    public DateTime cur_Login_RewardClaimTime;

    public ref DateTime NextLoginReward => ref cur_Login_RewardClaimTime;

    /// <summary>The newcomer's gift that is next, from 1 to 9; 10 once all are taken.</summary>
    public int curNewBieRewardIdx;

    /// <inheritdoc cref="curNewBieRewardIdx"/>
    public ref int NewcomerStep => ref curNewBieRewardIdx;

    /// <summary>Null once all gifts are taken.</summary>
    public GDEDayRewardRootData? curNewBieRrwardRoot;

    public DateTime curNewBieRewardCanClaimTime;

    public ref DateTime NextNewcomerReward => ref curNewBieRewardCanClaimTime;

    public void initLoginRward()
    {
        var saved = new SavedRecord("sign-in", SaveUtil.getLoginRewardAbout());
        NextLoginRewardDay = Math.Clamp(saved.Amount(0), 1, DaysOfCycle); // a save with any other day could never claim again
        LoginRewardsTaken = saved.Amount(1);
        string next = SaveUtil.getNextLoginRewardGetTime();
        // No saved time means that none was set yet, so the first reward opens at once.
        if (next.Length == 0)
            genNextLoginRewardGetTime(Registry.LastServerTime, isFirstReward: true);
        else
            NextLoginReward = new SavedRecord("next sign-in", next).Time(0, Registry.LastServerTime);
    }

    public void genNextLoginRewardGetTime(DateTime serverTime, bool isFirstReward)
    {
        // After a claim the wait ends at a midnight and not after 24 hours, so a claim late in the
        // evening does not delay the next day's reward.
        NextLoginReward = isFirstReward ? serverTime : ClacUtil.NextMidnight(serverTime);
        SaveUtil.saveNextLoginRewardGetTime(NextLoginReward);
    }

    public void CountSignIn(DateTime serverTime)
    {
        // Day 29 gives 29 % 30 + 1 = 30, and day 30 gives 0 + 1 = 1. The total below does not
        // wrap.
        NextLoginRewardDay = NextLoginRewardDay % DaysOfCycle + 1;
        LoginRewardsTaken++;
        SaveUtil.saveLoginRewardAbout();
        genNextLoginRewardGetTime(serverTime, isFirstReward: false);
    }

    public void initNewBieRward()
    {
        // Lifts 0 to 1 but sets no upper limit: a saved 10 says that all nine gifts are taken. The
        // method then returns and leaves the record null.
        NewcomerStep = Math.Max(
            1,
            new SavedRecord("newcomer's rewards", SaveUtil.getNewBieRewardAbout()).Amount(0)
        );
        if (NewcomerStep > NewcomerSteps)
            return;
        curNewBieRrwardRoot = GdeRootUtil.getRootData<GDEDayRewardRootData>("time_reward_" + NewcomerStep);
        string next = SaveUtil.getNextNewBieRewardGetTime();
        if (next.Length == 0)
            genNextNewBieRewardGetTime(Registry.LastServerTime);
        else
            NextNewcomerReward = new SavedRecord("next newcomer's reward", next).Time(
                0,
                Registry.LastServerTime
            );
    }

    public void CountNewcomerGift(DateTime serverTime)
    {
        NewcomerStep++;
        // Saved before the check below, so that the step 10 reaches the save too and the next load
        // also stops there.
        SaveUtil.saveNewBieRewardAbout();
        if (NewcomerStep > NewcomerSteps)
        {
            (curNewBieRrwardRoot, NextNewcomerReward) = (null, default);
            return;
        }
        // Load the record of the new step before the next line, which reads the wait from it.
        curNewBieRrwardRoot = GdeRootUtil.getRootData<GDEDayRewardRootData>("time_reward_" + NewcomerStep);
        genNextNewBieRewardGetTime(serverTime);
    }

    public void genNextNewBieRewardGetTime(DateTime serverTime)
    {
        // With rule 1 and a rule_val of 600, a gift counted at 12:00 makes the next one open at
        // 12:10. Another rule, or a missing record, waits until midnight.
        NextNewcomerReward = curNewBieRrwardRoot is { rule: WaitsForSeconds } step
            ? serverTime.AddSeconds(step.rule_val)
            : ClacUtil.NextMidnight(serverTime);
        SaveUtil.saveNextNewBieRewardGetTime(NextNewcomerReward);
    }
}
